using System.Security.Cryptography;

namespace Varnel.Base;

/// <summary>Small help with bytes and with numbers as text.</summary>
public static class ByteOrderUtil
{
    private const string Alphanumeric = "ABCDEFGHIJKLMNOPQRSTUVWXYZabcdefghijklmnopqrstuvwxyz0123456789";

    public static string IntToText(int value) => value.ToString(CultureInfo.InvariantCulture);

    /// <summary>Exactly so many decimals; what lies beyond them is cut off, not rounded.</summary>
    public static string FloatToFixed(float value, int decimals)
    {
        CultureInfo invariant = CultureInfo.InvariantCulture;
        if (!float.IsFinite(value)) return value.ToString(invariant);
        decimals = Math.Max(decimals, 0);
        string format = "F" + IntToText(decimals), sign = value < 0 ? "-" : "";
        float size = MathF.Abs(value);
        // From here on a float has no fraction.
        if (size >= 1 << 23) return sign + ((double)size).ToString(format, invariant);
        // The shortest text that means this number: 2.3 is kept as 2.29999995 and must not become 2.2.
        decimal meant = decimal.Parse(size.ToString(invariant), NumberStyles.Float, invariant);
        return sign + decimal.Round(meant, decimals, MidpointRounding.ToZero).ToString(format, invariant);
    }

    /// <summary>Letters and digits, drawn well enough for passwords.</summary>
    public static string randomAlphanumeric(int length) => RandomNumberGenerator.GetString(Alphanumeric, length);

    /// <summary>Each byte XOR the key's, which begins anew when it ends.</summary>
    public static byte[] xorRepeat(byte[] data, byte[] key)
    {
        byte[] result = new byte[data.Length];
        for (int i = 0; i < data.Length; i++) result[i] = (byte)(data[i] ^ key[i % key.Length]);
        return result;
    }

    // Nothing in the game calls these yet.
    public static bool bytesEqual(byte[] a, byte[] b) => a.AsSpan().SequenceEqual(b);

    /// <summary>Turns that stretch round in place.</summary>
    public static void reverseBytes(ref byte[] array, int offset, int count)
    {
        if (count >= 2) Array.Reverse(array, offset, count);
    }

    /// <summary>Moves bytes to the start of the array and leaves zeros where they came from.</summary>
    public static void shiftDown(ref byte[] array, int from, int count)
    {
        if (from == 0) return;
        Array.Copy(array, from, array, 0, count);
        int empty = Math.Max(from, count);
        Array.Clear(array, empty, from + count - empty);
    }
}
