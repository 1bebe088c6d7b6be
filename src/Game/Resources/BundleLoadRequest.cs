namespace Varnel.Base;

/// <summary>An asset that was asked for; it may turn out to be missing.</summary>
public sealed partial class BundleLoadRequest(string? path, byte loadCost)
{
    public string? path { get; } = path;
    public byte LoadCost { get; } = loadCost;
    public EngineObject? asset { get; set; }
    public Type? typeOverride { get; set; }
    /// <summary>0 waiting, 1 loading, 2 done.</summary>
    public byte started { get; set; }

    public bool IsDone => started > 1;
    /// <summary>The asset as the root of a template.</summary>
    public Node? AssetTransform => asset as Node;
}
