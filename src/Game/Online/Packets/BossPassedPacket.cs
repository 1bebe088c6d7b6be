/*
 * Reports a boss stage as its number, the outcome, and a weight and a value for each BossCounter;
 * both methods must keep one order.
 */
namespace Game;

/// <summary>How a boss stage went.</summary>
public sealed class BossPassedPacket() : NetworkPacket(PacketId.BossPassed)
{
    public int stageNumber { get; set; }
    public short passed { get; set; }
    // By BossCounter.
    public float[] weights { get; } = new float[(int)BossCounter.COUNT];
    public double[] values { get; } = new double[(int)BossCounter.COUNT];

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt32(stageNumber);
        serializer.writeInt16(passed);
        // All 15 weights come before the first value, not in pairs. With 4+2 bytes ahead, 15*4 for
        // weights and 15*8 for values, that makes 186.
        foreach (float weight in weights) serializer.writeFloat(weight);
        foreach (double value in values) serializer.writeDouble(value);
    }

    protected override void readFields(PacketSerializer received)
    {
        stageNumber = received.readInt32();
        passed = received.readInt16();
        foreach (ref float weight in weights.AsSpan()) weight = received.readFloat();
        foreach (ref double value in values.AsSpan()) value = received.readDouble();
    }
}
