namespace Engine;

/// <summary>A sound as it is written down: layers that start with it, and tracks of notes.</summary>
internal sealed record SoundRecipe
{
    /// <summary>In seconds; 0 for as long as the tracks last.</summary>
    public float Length { get; init; }
    public IReadOnlyList<SoundLayer> Layers { get; init; } = [];
    public IReadOnlyList<SoundTrack> Tracks { get; init; } = [];
    public IReadOnlyList<SoundEcho> Echoes { get; init; } = [];

    /// <summary>In decibels, of its loudest moment; null for as loud as its parts are.</summary>
    public float? Loudness { get; init; }

    /// <summary>Whatever sounds on after the end is laid over the beginning.</summary>
    public bool Loop { get; init; }

    /// <summary>The sound; its samples are worked out when they are asked for.</summary>
    public SoundData Play()
    {
        int frames = (int)MathF.Round(Length * SoundMixer.Rate), channels = Tracks.Any(static track => track.Pan != 0) ? 2 : 1;
        return new SoundData(frames, channels, SoundMixer.Rate, () => new Synthesizer(this, frames, channels).Play());
    }
}
