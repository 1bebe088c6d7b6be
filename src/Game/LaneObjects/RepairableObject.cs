namespace Game;

/// <summary>A thing of the meta area that a repair brings.</summary>
public partial class RepairableObject : Component;
