using System.Buffers.Binary;

namespace Game;

/// <summary>
/// Turns values into bytes and back, for the server's protocol and for saves. Numbers are big-endian, texts little-endian
/// UTF-16 without their length. This half writes.
/// </summary>
public sealed partial class PacketSerializer
{
    private const int LongestVarInt = 10;

    /// <summary>Where writing appends to; its owner sets it.</summary>
    public ByteBuffer m_data { get; set; } = null!;

    public void writeByte(int value) => m_data.appendByte(value);

    public void writeInt16(short value)
    {
        Span<byte> bytes = stackalloc byte[sizeof(short)];
        BinaryPrimitives.WriteInt16BigEndian(bytes, value);
        m_data.append(bytes);
    }

    public void writeInt32(int value)
    {
        Span<byte> bytes = stackalloc byte[sizeof(int)];
        BinaryPrimitives.WriteInt32BigEndian(bytes, value);
        m_data.append(bytes);
    }

    public void writeInt64(long value)
    {
        Span<byte> bytes = stackalloc byte[sizeof(long)];
        BinaryPrimitives.WriteInt64BigEndian(bytes, value);
        m_data.append(bytes);
    }

    public void writeFloat(float value) => writeInt32(BitConverter.SingleToInt32Bits(value));
    public void writeDouble(double value) => writeInt64(BitConverter.DoubleToInt64Bits(value));
    public void writeBytes(byte[] value) => m_data.append(value);

    public void writeStringBytes(string value)
    {
        foreach (char unit in value)
        {
            m_data.appendByte(unit);
            m_data.appendByte(unit >> 8);
        }
    }

    /// <summary>Small numbers of either sign take few bytes: 7 bits each, the lowest first.</summary>
    public void writeVarInt(long value)
    {
        Span<byte> bytes = stackalloc byte[LongestVarInt];
        int length = 0;
        ulong rest = (ulong)(value << 1 ^ value >> 63);
        for (; rest > 0x7F; rest >>= 7) bytes[length++] = (byte)(rest | 0x80);
        bytes[length++] = (byte)rest;
        m_data.append(bytes[..length]);
    }

    /// <summary>Writes over bytes that are already there.</summary>
    public void patchInt32(int value, int position) =>
        BinaryPrimitives.WriteInt32BigEndian(m_data.arr.AsSpan(position, sizeof(int)), value);
}
