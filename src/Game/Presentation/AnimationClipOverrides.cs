namespace Game;

/// <summary>The clips of a controller and what plays in their place: filled from it, changed, and given back.</summary>
public sealed class AnimationClipOverrides(int capacity) : List<ClipOverride>(capacity)
{
    public Clip? GetOverride(string baseClipName) => NotYet.Answer<Clip?>(null);
    /// <summary>A name that no clip has changes nothing.</summary>
    public void SetOverride(string baseClipName, Clip? clip) => NotYet.Say();
}
