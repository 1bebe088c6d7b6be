namespace Game;

/// <summary>The player's whole save, on its way to or from the server.</summary>
public sealed partial class SaveDataTamoPacket : NetworkPacket;
