namespace Game;

/// <summary>Reports send the names of the values.</summary>
public enum RunEndReason : byte { death, mission_complete, give_up }
