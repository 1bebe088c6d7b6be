namespace Game;

/// <summary>How the journal shows a mission: those to come, those done, and the next one.</summary>
public enum MissionCellState { Default, Claimed, Reached, Selected, ReachedAndSelected }
