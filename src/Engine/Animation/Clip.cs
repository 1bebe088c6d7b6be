namespace Engine;

/// <summary>Values over time for nodes found by name, and calls at certain times.</summary>
public sealed class Clip : Asset
{
    public float Length { get; internal set; }
    public bool Loops { get; internal set; }
}
