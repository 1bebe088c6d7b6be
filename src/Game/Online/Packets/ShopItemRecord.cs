/*
 * Holds one shop item and moves it field by field without padding: 8 + 8 + 1 + 2 + 1 + 1 + 2 + 4 =
 * 27 bytes. Size must equal this sum, because the packets use it to limit a received count.
 */
namespace Game;

public struct ShopItemRecord
{
    /// <summary>Bytes in a message.</summary>
    public const int Size = 27;

    public double amount;
    public long cost;
    public sbyte vendorType;
    public short globalType;
    public sbyte realMoney;
    public sbyte isAvailable;
    public short menuImage;
    public int goldSeconds;

    internal readonly void Write(PacketSerializer serializer)
    {
        serializer.writeDouble(amount);
        serializer.writeInt64(cost);
        serializer.writeByte(vendorType);
        serializer.writeInt16(globalType);
        serializer.writeByte(realMoney);
        serializer.writeByte(isAvailable);
        serializer.writeInt16(menuImage);
        serializer.writeInt32(goldSeconds);
    }

    /// <summary>
    /// Initializers run in the order they are written, so this list must keep the order of Write.
    /// </summary>
    internal static ShopItemRecord Read(PacketSerializer received) => new()
    {
        amount = received.readDouble(), cost = received.readInt64(), vendorType = (sbyte)received.readByte(),
        globalType = received.readInt16(), realMoney = (sbyte)received.readByte(), isAvailable = (sbyte)received.readByte(),
        menuImage = received.readInt16(), goldSeconds = received.readInt32(),
    };
}
