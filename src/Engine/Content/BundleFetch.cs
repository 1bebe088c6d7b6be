namespace Engine;

/// <summary>A bundle on its way; none when it is missing or not the version asked for.</summary>
public sealed class BundleFetch
{
    public bool IsDone { get; internal set; }
    public Bundle? Bundle { get; internal set; }
}
