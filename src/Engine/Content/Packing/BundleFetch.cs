namespace Engine;

/// <summary>A bundle on its way; none when it is missing or not the version asked for.</summary>
public sealed class BundleFetch
{
    public bool IsDone { get; private set; }
    public Bundle? Bundle { get; private set; }

    internal void Finish(Bundle? bundle)
    {
        Bundle = bundle;
        IsDone = true;
    }
}
