namespace Game;

/// <summary>
/// A message of the game's protocol: its whole length (int32), its id (int16), then the fields of its class. A class writes
/// and reads its fields in the same order. A message whose fields do not fill it exactly is dropped.
/// </summary>
public abstract class NetworkPacket
{
    /// <summary>The header, and so the smallest message.</summary>
    public const short minLen = 6;

    protected NetworkPacket(PacketId id) => m_id = (short)id;

    /// <summary>What the message was last read from or written to.</summary>
    public PacketSerializer? m_bd { get; private set; }
    public short m_id { get; }
    public int m_len { get; private set; }
    /// <summary>The message was received, and nothing in it was impossible.</summary>
    public bool m_valid { get; protected set; }

    /// <summary>
    /// Appends the whole message; several may follow each other in one buffer. Throws at a text or list that is longer than the message
    /// can tell.
    /// </summary>
    public void writePacket(PacketSerializer serializer)
    {
        m_bd = serializer;
        int start = serializer.m_pos = serializer.m_data.count;
        serializer.writeInt32(0);
        serializer.writeInt16(m_id);
        writeFields(serializer);
        m_len = serializer.m_data.count - start;
        serializer.patchInt32(m_len, start);
    }

    /// <summary>Reads the whole message that begins where the serializer stands.</summary>
    public void readPacket(PacketSerializer received)
    {
        m_bd = received;
        m_valid = true;
        int start = received.m_pos;
        received.m_pos += minLen;
        readFields(received);
        m_len = received.m_pos - start;
    }

    protected abstract void writeFields(PacketSerializer serializer);

    /// <summary>Clears <see cref="m_valid"/> at a count or length that cannot be; what is read behind it does not matter.</summary>
    protected abstract void readFields(PacketSerializer received);

    // Texts and blocks of bytes stand behind their length in bytes.

    protected static void writeText(PacketSerializer serializer, string text)
    {
        serializer.writeInt16(checked((short)(2 * text.Length)));
        serializer.writeStringBytes(text);
    }

    protected static void writeBlock(PacketSerializer serializer, byte[] block)
    {
        serializer.writeInt16(checked((short)block.Length));
        serializer.writeBytes(block);
    }

    protected static void writeLongBlock(PacketSerializer serializer, byte[] block)
    {
        serializer.writeInt32(block.Length);
        serializer.writeBytes(block);
    }

    protected string readText(PacketSerializer received) => received.readStringBytes(Checked(received.readInt16()));
    protected byte[] readBlock(PacketSerializer received) => received.readBytes(Checked(received.readInt16()));
    protected byte[] readLongBlock(PacketSerializer received) => received.readBytes(Checked(received.readInt32()));

    /// <summary>An array for so many entries, if the rest of the message can hold them.</summary>
    protected T[] makeEntries<T>(PacketSerializer received, int count, int entrySize)
    {
        if (count <= (received.m_length - received.m_pos) / entrySize) return new T[Checked(count)];
        m_valid = false;
        return [];
    }

    protected int Checked(int length)
    {
        if (length >= 0) return length;
        m_valid = false;
        return 0;
    }
}
