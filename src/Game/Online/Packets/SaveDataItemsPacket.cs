/*
 * Moves a list of 27-byte shop item records behind a count of one signed byte, with ShopItemRecord
 * reading and writing the entries.
 */
namespace Game;

/// <summary>What the player has bought.</summary>
public sealed class SaveDataItemsPacket() : NetworkPacket(PacketId.SaveDataItems)
{
    public ShopItemRecord[] items { get; set; } = [];

    protected override void writeFields(PacketSerializer serializer)
    {
        // A list of more than 127 items throws instead of sending a wrapped count.
        serializer.writeByte(checked((sbyte)items.Length));
        foreach (ref readonly ShopItemRecord item in items.AsSpan()) item.Write(serializer);
    }

    protected override void readFields(PacketSerializer received)
    {
        items = makeEntries<ShopItemRecord>(received, (sbyte)received.readByte(), ShopItemRecord.Size);
        foreach (ref ShopItemRecord item in items.AsSpan()) item = ShopItemRecord.Read(received);
    }
}
