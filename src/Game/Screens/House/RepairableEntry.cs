namespace Game;

/// <summary>A piece of the meta area that stands there, visible or not.</summary>
public sealed class RepairableEntry
{
    public bool Enabled { get; init; }
    public RepairableType RepairableType { get; init; }
    public required RepairableObject Instance { get; init; }
}
