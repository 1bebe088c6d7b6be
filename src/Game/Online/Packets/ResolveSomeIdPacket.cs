/*
 * Sends account references together with one shared block of id bytes; a reference points into
 * that block by offset and length instead of holding its own text.
 */
namespace Game;

/// <summary>Asks which users of the server have these accounts of another network, and brings the answer.</summary>
public sealed class ResolveSomeIdPacket() : NetworkPacket(PacketId.ResolveSomeId)
{
    public SomeNetwork someNetwork { get; set; }
    public RequestStatus status { get; set; }
    public SomeIdRef[] accounts { get; set; } = [];
    /// <summary>The ids of all accounts in one piece, in UTF-8.</summary>
    public byte[] someIds { get; set; } = [];

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeByte((int)someNetwork);
        serializer.writeByte((int)status);
        // More than 127 accounts throw here, when the header and the first two fields are already
        // in the buffer.
        serializer.writeByte(checked((sbyte)accounts.Length));
        foreach (SomeIdRef account in accounts)
        {
            serializer.writeInt64(account.userId);
            serializer.writeInt16(account.offsetSomeId);
            serializer.writeByte(account.someIdLen);
        }
        writeBlock(serializer, someIds);
    }

    protected override void readFields(PacketSerializer received)
    {
        someNetwork = (SomeNetwork)received.readByte();
        status = (RequestStatus)received.readByte();
        // The count is a signed byte: 200 arrives as -56, passes the size test in makeEntries, and
        // is then turned to 0 by Checked, which clears m_valid.
        accounts = makeEntries<SomeIdRef>(received, (sbyte)received.readByte(), SomeIdRef.Size);
        foreach (ref SomeIdRef account in accounts.AsSpan())
            account = new SomeIdRef
            {
                userId = received.readInt64(), offsetSomeId = received.readInt16(), someIdLen = (sbyte)received.readByte(),
            };
        someIds = readBlock(received);
    }
}
