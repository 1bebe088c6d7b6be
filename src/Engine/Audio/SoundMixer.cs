namespace Engine;

/// <summary>Mixes all that plays. A sound card asks for it on its own thread; without one the frames do.</summary>
public sealed class SoundMixer
{
    public const int Rate = 44100;

    internal static SoundMixer Current { get; set; } = new();

    internal float Volume { get; set; } = 1;

    /// <summary>Fills a stereo buffer with what comes next.</summary>
    public void Mix(Span<float> stereo) => throw new NotImplementedException();

    /// <summary>Lets time pass without a sound card.</summary>
    internal void Advance(float seconds) { }
}
