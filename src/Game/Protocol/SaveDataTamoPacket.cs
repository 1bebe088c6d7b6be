namespace Game;

/// <summary>The player's whole save, on its way to or from the server.</summary>
public sealed partial class SaveDataTamoPacket() : NetworkPacket(31)
{
    public int version { get; set; }
    public int timestamp { get; set; }
    public int generationCount { get; set; }
    public byte[] saveData { get; set; } = [];
    public byte[] hash { get; set; } = [];
}
