namespace Varnel.Skills;

/// <summary>Room for what the game may add to a stat.</summary>
public struct ItemStatExtended;
