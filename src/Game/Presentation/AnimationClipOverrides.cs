namespace Game;

/// <summary>The clips of a controller and what plays in their place: filled from it, changed, and given back.</summary>
public sealed class AnimationClipOverrides(int capacity) : List<ClipOverride>(capacity)
{
    /// <summary>A name that no clip has changes nothing.</summary>
    public void SetOverride(string baseClipName, Clip? clip)
    {
        if (Find(baseClipName) is >= 0 and int at) this[at] = this[at] with { Override = clip };
    }

    private int Find(string baseClipName)
    {
        for (int i = 0; i < Count; i++)
            if (this[i].BaseClip.Name == baseClipName) return i;
        return -1;
    }

    // Nothing in the game calls these yet.
    public Clip? GetOverride(string baseClipName) => Find(baseClipName) is >= 0 and int at ? this[at].Override : null;
}
