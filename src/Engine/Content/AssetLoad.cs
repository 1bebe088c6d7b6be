namespace Engine;

/// <summary>An asset on its way from the disk; none when it is missing.</summary>
public sealed class AssetLoad
{
    public bool IsDone { get; internal set; }
    public EngineObject? Asset { get; internal set; }
}
