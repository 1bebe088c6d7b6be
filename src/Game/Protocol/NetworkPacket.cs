namespace Game;

/// <summary>
/// A message of the game's protocol: its whole length (int32), its id (int16), then the fields of its class. A class reads its
/// fields in the constructor that takes a serializer and ends with <see cref="m_len"/> = the position it reached: a message
/// whose fields do not fill it exactly is dropped.
/// </summary>
public abstract partial class NetworkPacket
{
    /// <summary>The header, and so the smallest message.</summary>
    public const short minLen = 6;

    protected NetworkPacket(PacketId id) => m_id = (short)id;

    protected NetworkPacket(PacketId id, PacketSerializer received) : this(id)
    {
        m_bd = received;
        m_valid = true;
        received.m_pos = minLen;
    }

    /// <summary>What the message was last read from or written to.</summary>
    public PacketSerializer? m_bd { get; private set; }
    public short m_id { get; }
    public int m_len { get; protected set; }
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

    protected virtual void writeFields(PacketSerializer serializer) => NotYet.Say();

    /// <summary>In units of UTF-16; texts are sent behind twice this number.</summary>
    protected static short stringLength(string? text) => (short)(text?.Length ?? 0);
}
