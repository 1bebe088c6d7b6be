/*
 * Carries a request about personal data and its answer in one shape: kind, status, user, a text
 * and a list of raw fields. The list is sent as a count followed by its entries, each a type and a
 * block of bytes. Both methods must keep the same order.
 */
namespace Game;

/// <summary>A request about somebody's personal data, or the answer to it.</summary>
public sealed class GdprRequestPacket() : NetworkPacket(PacketId.GDPRRequest)
{
    // A request, and the answers to it.
    public const int DeleteData = 1, DeleteDataOk = 1, DeleteDataError = 2;

    /// <summary>The fewest bytes that a field takes.</summary>
    private const int unpackedSizeof_DataField = 8;

    /// <summary>
    /// Read together with responseStatus: 1 here is DeleteData, while 1 there is DeleteDataOk.
    /// </summary>
    public int requestType { get; set; }
    public int responseStatus { get; set; }
    public long userId { get; set; }
    public string text { get; set; } = "";
    public GdprDataField[] dataFields { get; set; } = [];

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt32(requestType);
        serializer.writeInt32(responseStatus);
        serializer.writeInt64(userId);
        writeText(serializer, text);
        // With more than 32767 fields this throws, where a bare cast would send a wrong, perhaps
        // negative count.
        serializer.writeInt16(checked((short)dataFields.Length));
        foreach (GdprDataField field in dataFields)
        {
            serializer.writeInt32(field.fieldType);
            writeLongBlock(serializer, field.rawData);
        }
    }

    protected override void readFields(PacketSerializer received)
    {
        requestType = received.readInt32();
        responseStatus = received.readInt32();
        userId = received.readInt64();
        text = readText(received);
        // The least size is 8: 4 bytes for the type and 4 for the length of a block that may be
        // empty.
        dataFields = makeEntries<GdprDataField>(received, received.readInt16(), unpackedSizeof_DataField);
        // Initializers run as written, so fieldType must stay before rawData.
        foreach (ref GdprDataField field in dataFields.AsSpan())
            field = new GdprDataField { fieldType = received.readInt32(), rawData = readLongBlock(received) };
    }

    public sealed class GdprDataField
    {
        public int fieldType { get; set; }
        public byte[] rawData { get; set; } = [];
    }
}
