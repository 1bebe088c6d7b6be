/*
 * Carries the server's figures for one boss stage as a plain run of numbers. Neither names nor
 * lengths are sent, so the place of a value alone tells what it is. writeFields and readFields
 * must therefore keep the same order and the same widths, and so must the other end.
 */
namespace Game;

/// <summary>How the weaker and the stronger players did in a boss stage.</summary>
public sealed class BossDifficultyReplyPacket() : NetworkPacket(PacketId.GetBossDifficultyReply)
{
    public int stageNumber { get; set; }
    public sbyte handleStatus { get; set; }
    public short lowCountPassed { get; set; }
    public short lowCountTotal { get; set; }
    public double lowAvgPower { get; set; }
    public short highCountPassed { get; set; }
    public short highCountTotal { get; set; }
    public double highAvgPower { get; set; }
    public double currentPower { get; set; }

    /// <summary>
    /// By the widths of their types the fields take 4+1+2+2+8+2+2+8+8 = 37 bytes.
    /// </summary>
    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt32(stageNumber);
        serializer.writeByte(handleStatus);
        serializer.writeInt16(lowCountPassed);
        serializer.writeInt16(lowCountTotal);
        serializer.writeDouble(lowAvgPower);
        serializer.writeInt16(highCountPassed);
        serializer.writeInt16(highCountTotal);
        serializer.writeDouble(highAvgPower);
        serializer.writeDouble(currentPower);
    }

    protected override void readFields(PacketSerializer received)
    {
        stageNumber = received.readInt32();
        // The cast brings the sign back: -1 travels as the byte 255 and is -1 again here.
        handleStatus = (sbyte)received.readByte();
        lowCountPassed = received.readInt16();
        lowCountTotal = received.readInt16();
        lowAvgPower = received.readDouble();
        highCountPassed = received.readInt16();
        highCountTotal = received.readInt16();
        highAvgPower = received.readDouble();
        currentPower = received.readDouble();
    }
}
