/*
 * Sends a stage's number and then one double for each BossCounter, read back in the same order.
 */
namespace Game;

/// <summary>Asks how difficult a boss stage is to be.</summary>
public sealed class BossDifficultyRequestPacket() : NetworkPacket(PacketId.GetBossDifficulty)
{
    public int stageNumber { get; set; }
    /// <summary>By <see cref="BossCounter"/>.</summary>
    public double[] values { get; } = new double[(int)BossCounter.COUNT];

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt32(stageNumber);
        // No count goes ahead: both ends must agree on the 15 values, so a new BossCounter changes
        // the message's length.
        foreach (double value in values) serializer.writeDouble(value);
    }

    protected override void readFields(PacketSerializer received)
    {
        stageNumber = received.readInt32();
        // The ref writes into the array itself.
        foreach (ref double value in values.AsSpan()) value = received.readDouble();
    }
}
