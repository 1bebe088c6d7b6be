namespace Game;

/// <summary>The player's whole save, on its way to or from the server.</summary>
public sealed class SaveDataTamoPacket() : NetworkPacket(PacketId.SaveDataTamo)
{
    /// <summary>Of the format of <see cref="saveData"/>.</summary>
    public int version { get; set; }
    /// <summary>Seconds since 1970.</summary>
    public int timestamp { get; set; }
    public int generationCount { get; set; }
    public byte[] saveData { get; set; } = [];
    public byte[] hash { get; set; } = [];

    protected override void writeFields(PacketSerializer serializer)
    {
        serializer.writeInt32(version);
        serializer.writeInt32(timestamp);
        serializer.writeInt32(generationCount);
        writeLongBlock(serializer, saveData);
        writeBlock(serializer, hash);
    }

    protected override void readFields(PacketSerializer received)
    {
        version = received.readInt32();
        timestamp = received.readInt32();
        generationCount = received.readInt32();
        saveData = readLongBlock(received);
        hash = readBlock(received);
    }
}
