namespace Game;

/// <summary>The player's whole save, on its way to or from the server.</summary>
public sealed partial class SaveDataTamoPacket() : NetworkPacket(PacketId.SaveDataTamo)
{
    /// <summary>Of the format of <see cref="saveData"/>.</summary>
    public int version { get; set; }
    /// <summary>Seconds since 1970.</summary>
    public int timestamp { get; set; }
    public int generationCount { get; set; }
    public byte[] saveData { get; set; } = [];
    public byte[] hash { get; set; } = [];
}
