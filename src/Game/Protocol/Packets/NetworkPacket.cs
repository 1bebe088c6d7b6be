namespace Game;

/// <summary>
/// A message of the game's protocol: its whole length (int32), its id (int16), then the fields of its class. A class writes
/// and reads its fields in the same order. A message whose fields do not fill it exactly is dropped.
/// </summary>
public abstract partial class NetworkPacket
{
    /// <summary>The header, and so the smallest message.</summary>
    public const short minLen = 6;
    public const int LongestText = short.MaxValue / 2;

    protected NetworkPacket(PacketId id) => m_id = (short)id;

    /// <summary>What the message was last read from or written to.</summary>
    public PacketSerializer? m_bd { get; private set; }
    public short m_id { get; }
    public int m_len { get; private set; }
    /// <summary>The message was received, and nothing in it was impossible.</summary>
    public bool m_valid { get; protected set; }

    /// <summary>Appends the whole message; several may follow each other in one buffer.</summary>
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

    protected virtual void writeFields(PacketSerializer serializer) => NotYet.Say();

    /// <summary>Clears <see cref="m_valid"/> and stops at a count or length that cannot be.</summary>
    protected virtual void readFields(PacketSerializer received) => NotYet.Say();

    /// <summary>A text behind its length in bytes. Whoever sends a player's text refuses one above <see cref="LongestText"/>.</summary>
    protected static void writeText(PacketSerializer serializer, string text)
    {
        serializer.writeInt16(checked((short)(2 * text.Length)));
        serializer.writeStringBytes(text);
    }

    protected string readText(PacketSerializer received)
    {
        short length = received.readInt16();
        if (length >= 0) return received.readStringBytes(length);
        m_valid = false;
        return "";
    }
}
