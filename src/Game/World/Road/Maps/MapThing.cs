namespace Game;

/// <summary>Something that can stand on the road, with what a map says of it.</summary>
/// <param name="Variants">The numbers of its files, one of which is drawn.</param>
/// <param name="Own">From the site's own set, not from the one that all sites of the theme share.</param>
internal sealed record MapThing(LaneObjectType Type, (int First, int Last) Variants, bool Own, Doc? Fields)
{
    /// <summary>The word that a head gives it, where it was written.</summary>
    public Doc? Word { get; init; }

    public int Width { get; } = Type.ToString() is var name && name.Contains("W2", StringComparison.Ordinal) ? 2
        : name.Contains("W3", StringComparison.Ordinal) ? 3 : 1;
}
