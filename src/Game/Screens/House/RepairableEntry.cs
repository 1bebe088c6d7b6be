namespace Game;

/// <summary>A piece of the meta area that stands there, visible or not.</summary>
public sealed class RepairableEntry
{
    // Nothing reads these two yet.
    public bool Enabled { get; init; }
    public RepairableType RepairableType { get; init; }
    public required RepairableObject Instance { get; init; }
}
