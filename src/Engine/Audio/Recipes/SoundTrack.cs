namespace Engine;

/// <summary>Notes that one voice plays.</summary>
internal sealed record SoundTrack(IReadOnlyList<SoundLayer> Voice, IReadOnlyList<SoundNote> Notes)
{
    /// <summary>When the line is over, the silence at its end included.</summary>
    public float End { get; init; }

    public float Gain { get; init; } = 1;

    /// <summary>−1 left, 1 right.</summary>
    public float Pan { get; init; }
}
