namespace Game;

/// <summary>The stars of a mission on a screen: for each an empty and a full one, and the clip with which it lands.</summary>
public readonly struct StarRow(UiRect[] empty, UiRect[] full, ClipPlayer[] landings)
{
    public const int Count = 3;

    /// <summary>Shows that so many stars have been reached: the last of them lands, and its clip fills it.</summary>
    public void Reach(int stars)
    {
        if (stars > 1) Fill(stars);
        if (stars >= 1 && stars <= landings.Length) landings[stars - 1].Play();
    }

    /// <summary>Shows that all stars have been reached; the last one may be landing already.</summary>
    public void Complete()
    {
        Fill(Count);
        if (landings.Length >= Count && !landings[Count - 1].IsPlaying) landings[Count - 1].Play();
    }

    private void Fill(int stars)
    {
        if (stars > empty.Length) return;
        for (int i = 0; i < stars; i++)
        {
            empty[i].Node.Active = false;
            full[i].Node.Active = true;
        }
    }
}
