using System.Buffers.Binary;

namespace Game;

// This half reads. What the bytes do not hold reads as nothing and clears m_valid, so that a whole record can be read first and judged
// afterwards.
public sealed partial class PacketSerializer
{
    public byte[] m_readData { get; set; } = [];
    public int m_pos { get; set; }
    /// <summary>Where the readable bytes end.</summary>
    public int m_length { get; set; }
    public bool m_valid { get; set; } = true;

    public byte readByte() => Take(1) is [var value] ? value : (byte)0;
    public short readInt16() => Take(sizeof(short)) is { Length: > 0 } bytes ? BinaryPrimitives.ReadInt16BigEndian(bytes) : (short)0;
    public int readInt32() => Take(sizeof(int)) is { Length: > 0 } bytes ? BinaryPrimitives.ReadInt32BigEndian(bytes) : 0;
    public long readInt64() => Take(sizeof(long)) is { Length: > 0 } bytes ? BinaryPrimitives.ReadInt64BigEndian(bytes) : 0;
    public float readFloat() => BitConverter.Int32BitsToSingle(readInt32());
    public double readDouble() => BitConverter.Int64BitsToDouble(readInt64());
    public byte[] readBytes(int count) => Take(count).ToArray();
    public string readStringBytes(int count) => System.Text.Encoding.Unicode.GetString(Take(count));

    public long readVarInt()
    {
        ulong value = 0;
        // Bytes beyond the longest number that is written fold back into its low bits.
        for (int at = m_pos, shift = 0; at < m_length; shift += 7)
        {
            m_pos = at;
            byte next = m_readData[at++];
            value |= (ulong)(next & 0x7F) << shift;
            if (next > 0x7F) continue;
            m_pos = at;
            return (long)(value >> 1) ^ -(long)(value & 1);
        }
        m_valid = false;
        return 0;
    }

    public int readVarInt32() => (int)readVarInt();

    private ReadOnlySpan<byte> Take(int count)
    {
        if (count < 0 || count > m_length - m_pos)
        {
            m_valid = false;
            return default;
        }
        ReadOnlySpan<byte> taken = m_readData.AsSpan(m_pos, count);
        m_pos += count;
        return taken;
    }
}
