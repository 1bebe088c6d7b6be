using System.Buffers.Binary;
using System.IO.Compression;
using System.Text;

namespace Engine;

/// <summary>Writes pixels as a PNG file, with a text that readers of the picture may look for.</summary>
internal static class PngWriter
{
    private static ReadOnlySpan<byte> Signature => [0x89, (byte)'P', (byte)'N', (byte)'G', 0x0D, 0x0A, 0x1A, 0x0A];

    /// <summary>The rows of the pixels go from the bottom up, those of the file from the top down.</summary>
    public static byte[] Write(int width, int height, Color32[] pixels, string key, string text)
    {
        MemoryStream file = new();
        file.Write(Signature);
        byte[] header = new byte[13];
        BinaryPrimitives.WriteInt32BigEndian(header, width);
        BinaryPrimitives.WriteInt32BigEndian(header.AsSpan(4), height);
        header[8] = 8;    // bits
        header[9] = 6;    // red, green, blue, alpha
        WriteChunk(file, "IHDR", header);
        WriteChunk(file, "iTXt", [.. Encoding.ASCII.GetBytes(key), 0, 0, 0, 0, 0, .. Encoding.UTF8.GetBytes(text)]);
        WriteChunk(file, "IDAT", Compress(width, height, pixels));
        WriteChunk(file, "IEND", []);
        return file.ToArray();
    }

    /// <summary>The text that a file has under a key, or null.</summary>
    public static string? FindText(ReadOnlySpan<byte> file, string key)
    {
        if (!file.StartsWith(Signature)) return null;
        byte[] start = [.. Encoding.ASCII.GetBytes(key), 0, 0, 0, 0, 0];
        for (int at = Signature.Length; at + 12 <= file.Length;)
        {
            int length = BinaryPrimitives.ReadInt32BigEndian(file[at..]);
            if (length < 0 || length > file.Length - at - 12) return null;
            ReadOnlySpan<byte> data = file.Slice(at + 8, length);
            if (file.Slice(at + 4, 4).SequenceEqual("iTXt"u8) && data.StartsWith(start))
                return Encoding.UTF8.GetString(data[start.Length..]);
            at += length + 12;
        }
        return null;
    }

    /// <summary>Each row is stored as what differs from the one above it: flat areas then take no room.</summary>
    private static byte[] Compress(int width, int height, Color32[] pixels)
    {
        byte[] rows = new byte[height * (width * 4 + 1)];
        int at = 0;
        for (int y = height - 1; y >= 0; y--)
        {
            rows[at++] = 2;
            for (int x = 0; x < width; x++)
            {
                Color32 pixel = pixels[y * width + x], above = y == height - 1 ? default : pixels[(y + 1) * width + x];
                rows[at++] = (byte)(pixel.R - above.R);
                rows[at++] = (byte)(pixel.G - above.G);
                rows[at++] = (byte)(pixel.B - above.B);
                rows[at++] = (byte)(pixel.A - above.A);
            }
        }
        MemoryStream compressed = new();
        using (ZLibStream zip = new(compressed, CompressionLevel.SmallestSize)) zip.Write(rows);
        return compressed.ToArray();
    }

    private static void WriteChunk(MemoryStream file, string kind, ReadOnlySpan<byte> data)
    {
        byte[] chunk = new byte[data.Length + 12];
        BinaryPrimitives.WriteInt32BigEndian(chunk, data.Length);
        Encoding.ASCII.GetBytes(kind, chunk.AsSpan(4));
        data.CopyTo(chunk.AsSpan(8));
        BinaryPrimitives.WriteUInt32BigEndian(chunk.AsSpan(data.Length + 8), Check(chunk.AsSpan(4, data.Length + 4)));
        file.Write(chunk);
    }

    private static uint Check(ReadOnlySpan<byte> data)
    {
        uint check = uint.MaxValue;
        foreach (byte b in data)
        {
            check ^= b;
            for (int bit = 0; bit < 8; bit++) check = (check & 1) != 0 ? (check >> 1) ^ 0xEDB88320 : check >> 1;
        }
        return ~check;
    }
}
