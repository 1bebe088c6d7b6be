using System.Runtime.InteropServices;

namespace Engine;

/// <summary>Copies of a picture at half its size, a quarter and so on, for where it is shown smaller than it is.</summary>
internal static class SmallerCopies
{
    /// <summary>The picture and its copies, down to a single pixel.</summary>
    public static Color32[][] With(Color32[] pixels, int width, int height)
    {
        List<Color32[]> all = [pixels];
        while (width > 1 || height > 1)
        {
            int halfWidth = Math.Max(width / 2, 1), halfHeight = Math.Max(height / 2, 1);
            Color32[] half = new Color32[halfWidth * halfHeight];
            Halve(MemoryMarshal.Cast<Color32, uint>(all[^1]), width, height, MemoryMarshal.Cast<Color32, uint>(half.AsSpan()), halfWidth, halfHeight);
            all.Add(half);
            (width, height) = (halfWidth, halfHeight);
        }
        return [.. all];
    }

    private static void Halve(ReadOnlySpan<uint> from, int width, int height, Span<uint> to, int halfWidth, int halfHeight)
    {
        for (int y = 0, i = 0; y < halfHeight; y++)
        {
            (int low, int high) = Pair(y, halfHeight, height);
            ReadOnlySpan<uint> lower = from.Slice(low * width, width), upper = from.Slice(high * width, width);
            for (int x = 0; x < halfWidth; x++, i++)
            {
                (int left, int right) = Pair(x, halfWidth, width);
                to[i] = Mean(lower[left], lower[right], upper[left], upper[right]);
            }
        }
    }

    /// <summary>The two places that become one. An odd side has one too many, and it is left out in the middle, not at the end.</summary>
    private static (int First, int Second) Pair(int place, int half, int whole)
    {
        int first = place * 2 + (place * 2 >= half ? whole & 1 : 0);
        return whole == 1 ? (0, 0) : (first, first + 1);
    }

    /// <summary>The mean of four colours, two of their parts at a time.</summary>
    private static uint Mean(uint a, uint b, uint c, uint d)
    {
        const uint Parts = 0x00FF00FF, Half = 0x00020002;
        uint even = (a & Parts) + (b & Parts) + (c & Parts) + (d & Parts) + Half;
        uint odd = (a >> 8 & Parts) + (b >> 8 & Parts) + (c >> 8 & Parts) + (d >> 8 & Parts) + Half;
        return even >> 2 & Parts | (odd >> 2 & Parts) << 8;
    }
}
