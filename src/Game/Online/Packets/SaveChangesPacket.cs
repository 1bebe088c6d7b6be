namespace Game;

/// <summary>Single values of a save. A packet always holds as many; those that are not needed are zeros.</summary>
public sealed class SaveChangesPacket() : NetworkPacket(PacketId.SaveChange)
{
    public const int maxChanges = 5;

    public SettingChange[] changes { get; } = new SettingChange[maxChanges];

    protected override void writeFields(PacketSerializer serializer)
    {
        foreach (SettingChange change in changes)
        {
            serializer.writeInt64(change.value);
            serializer.writeInt16(change.settingIndex);
            serializer.writeByte(change.settingType);
        }
    }

    protected override void readFields(PacketSerializer received)
    {
        foreach (ref SettingChange change in changes.AsSpan())
            change = new SettingChange(received.readInt64(), received.readInt16(), (sbyte)received.readByte());
    }

    public readonly record struct SettingChange(long value, short settingIndex, sbyte settingType);
}
