/*
 * Carries a version and six byte blocks that are not decoded here. The first five have an int16
 * length, and so hold at most 32767 bytes; extra has an int32 length and may be longer. Nothing in
 * the message tells the blocks apart except their order, so reading must follow writing exactly.
 */
namespace Game;

/// <summary>A save in another layout of the server, which this game only counts.</summary>
public sealed class SaveDataOtherPacket() : NetworkPacket(PacketId.SaveDataOther)
{
    public short version { get; set; }
    public byte[] ints { get; set; } = [];
    public byte[] longs { get; set; } = [];
    public byte[] characters { get; set; } = [];
    public byte[] vehicles { get; set; } = [];
    public byte[] mysteryBoxes { get; set; } = [];
    public byte[] extra { get; set; } = [];

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt16(version);
        writeBlock(serializer, ints);
        writeBlock(serializer, longs);
        writeBlock(serializer, characters);
        writeBlock(serializer, vehicles);
        writeBlock(serializer, mysteryBoxes);
        writeLongBlock(serializer, extra);
    }

    protected override void readFields(PacketSerializer received)
    {
        version = received.readInt16();
        ints = readBlock(received);
        longs = readBlock(received);
        characters = readBlock(received);
        vehicles = readBlock(received);
        mysteryBoxes = readBlock(received);
        extra = readLongBlock(received);
    }
}
