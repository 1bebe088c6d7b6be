namespace Engine;

/// <summary>The measures of a sound, and its samples as soon as somebody wants to hear it.</summary>
internal sealed class SoundData
{
    private readonly Lazy<float[]> samples;

    public SoundData(int frames, int channels, int rate, Func<float[]> make)
    {
        (Frames, Channels, Rate) = (frames, channels, rate);
        samples = new Lazy<float[]>(make);
    }

    public SoundData(float[] samples, int channels, int rate) : this(samples.Length / channels, channels, rate, () => samples) { }

    /// <summary>Moments with one sample for each channel.</summary>
    public int Frames { get; }
    public int Channels { get; }
    /// <summary>Frames in a second.</summary>
    public int Rate { get; }
    public float Length => Frames / (float)Rate;

    public bool IsReady => samples.IsValueCreated;

    /// <summary>From −1 to 1, of all channels in turn.</summary>
    public float[] Samples => samples.Value;
}
