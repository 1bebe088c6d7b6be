namespace Game;

/// <summary>Puts small values into one number, for compact keys and for sorting, and takes them out again.</summary>
public static class BytePacking
{
    /// <summary>The range that fits above a byte: clamp to it before packing.</summary>
    public const int Int24Min = -0x800000, Int24Max = 0x7FFFFF;

    public static uint packUInt24(byte b0, byte b1, byte b2) => (uint)(b0 | b1 << 8 | b2 << 16);
    public static uint packUInt32(byte b0, byte b1, byte b2, byte b3) => packUInt24(b0, b1, b2) | (uint)b3 << 24;
    public static int packIntByte(int high, byte low) => high << 8 | low;

    public static byte unpackInt16(short value, out byte high)
    {
        high = (byte)(value >> 8);
        return (byte)value;
    }

    public static void unpackUInt24(uint value, out byte b0, out byte b1, out byte b2)
    {
        b0 = (byte)value;
        b1 = (byte)(value >> 8);
        b2 = (byte)(value >> 16);
    }

    public static void unpackIntByte(int value, out int high, out byte low)
    {
        high = value >> 8;
        low = (byte)value;
    }

    // Nothing in the game calls these yet.
    public static short packInt16(byte low, byte high) => (short)(high << 8 | low);

    public static void unpackUInt32(uint value, out byte b0, out byte b1, out byte b2, out byte b3)
    {
        unpackUInt24(value, out b0, out b1, out b2);
        b3 = (byte)(value >> 24);
    }
}
