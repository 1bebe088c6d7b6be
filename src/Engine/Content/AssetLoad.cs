namespace Engine;

/// <summary>An asset on its way from the disk; none when it is missing.</summary>
public sealed class AssetLoad
{
    public bool IsDone { get; private set; }
    public EngineObject? Asset { get; private set; }

    internal void Finish(EngineObject? asset)
    {
        Asset = asset;
        IsDone = true;
    }
}
