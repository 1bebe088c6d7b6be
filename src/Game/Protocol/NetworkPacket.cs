namespace Game;

/// <summary>A message of the game's protocol.</summary>
public abstract partial class NetworkPacket;
