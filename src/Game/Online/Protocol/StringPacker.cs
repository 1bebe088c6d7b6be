using System.Buffers.Binary;
using System.Text;

namespace Game;

/// <summary>Puts up to 8 ASCII characters into one number, the first one lowest.</summary>
public static class StringPacker
{
    public static string unpackString(long value)
    {
        Span<byte> bytes = stackalloc byte[sizeof(long)];
        BinaryPrimitives.WriteInt64LittleEndian(bytes, value);
        int end = bytes.IndexOf((byte)0);
        return Encoding.ASCII.GetString(end < 0 ? bytes : bytes[..end]);
    }

    // Nothing in the game calls this yet.

    /// <summary>A longer text is cut off.</summary>
    public static long packString(string? text)
    {
        Span<byte> bytes = stackalloc byte[sizeof(long)];
        Encoding.ASCII.GetBytes((text ?? "").AsSpan(0, Math.Min(text?.Length ?? 0, sizeof(long))), bytes);
        return BinaryPrimitives.ReadInt64LittleEndian(bytes);
    }
}
