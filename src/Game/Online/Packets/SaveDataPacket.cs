/*
 * Carries four undecoded byte blocks, then mission and shop item records. The number before a
 * block is its length in bytes, but the number before a list counts entries, and makeEntries
 * compares it with the bytes left before it allocates.
 */
namespace Game;

/// <summary>A save in an older layout of the server, which this game only counts.</summary>
public sealed class SaveDataPacket() : NetworkPacket(PacketId.SaveData)
{
    public byte[] ints { get; set; } = [];
    public byte[] longs { get; set; } = [];
    public byte[] floats { get; set; } = [];
    public byte[] doubles { get; set; } = [];
    public MissionProgressRecord[] missions { get; set; } = [];
    public ShopItemRecord[] items { get; set; } = [];

    protected override void writeFields(PacketSerializer serializer)
    {
        writeBlock(serializer, ints);
        writeBlock(serializer, longs);
        writeBlock(serializer, floats);
        writeBlock(serializer, doubles);
        serializer.writeInt16(checked((short)missions.Length));
        foreach (MissionProgressRecord mission in missions)
        {
            serializer.writeInt32(mission.progress);
            serializer.writeByte(mission.completed);
            serializer.writeByte(mission.claimed);
        }
        serializer.writeInt16(checked((short)items.Length));
        foreach (ref readonly ShopItemRecord item in items.AsSpan()) item.Write(serializer);
    }

    protected override void readFields(PacketSerializer received)
    {
        ints = readBlock(received);
        longs = readBlock(received);
        floats = readBlock(received);
        doubles = readBlock(received);
        // With 20 bytes left, entries of 6 bytes allow a count of 3 at most; a count of 4 clears
        // m_valid and gives an empty array, so the loop below reads nothing.
        missions = makeEntries<MissionProgressRecord>(received, received.readInt16(), MissionProgressRecord.Size);
        // Going by ref fills the structs within the array itself, and the initializer reads the
        // fields in the order in which it lists them.
        foreach (ref MissionProgressRecord mission in missions.AsSpan())
            mission = new MissionProgressRecord
            {
                progress = received.readInt32(), completed = (sbyte)received.readByte(), claimed = (sbyte)received.readByte(),
            };
        items = makeEntries<ShopItemRecord>(received, received.readInt16(), ShopItemRecord.Size);
        foreach (ref ShopItemRecord item in items.AsSpan()) item = ShopItemRecord.Read(received);
    }
}
