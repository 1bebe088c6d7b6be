namespace Game;

/// <summary>What the end of a free stretch asks of the runner.</summary>
public enum ForceChangeType : byte { None, Left, Right, Up, Down, Trigger }
