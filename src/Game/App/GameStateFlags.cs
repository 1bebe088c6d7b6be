namespace Game;

/// <summary>The state of the game and the counters of a run.</summary>
public partial class GameStateFlags;
