namespace Engine.Tests.Sounds;

/// <summary>A sound card that plays only what a test asks it for.</summary>
internal sealed class Headphones : ISoundOutput
{
    private SoundMixer? mixer;

    public bool Start(SoundMixer mixer)
    {
        this.mixer = mixer;
        return true;
    }

    public void Stop() => mixer = null;

    /// <summary>The left side of the next so many seconds.</summary>
    public float[] Hear(float seconds)
    {
        float[] stereo = new float[(int)(seconds * SoundMixer.Rate) * 2];
        mixer!.Mix(stereo);
        return [.. stereo.Where((_, i) => i % 2 == 0)];
    }

    public static float Loudness(IEnumerable<float> samples) => MathF.Sqrt(samples.Average(sample => sample * sample));

    /// <summary>How often the wave rises through zero in a second.</summary>
    public static float Pitch(float[] samples) =>
        samples.Zip(samples.Skip(1)).Count(pair => pair.First < 0 && pair.Second >= 0) * (float)SoundMixer.Rate / samples.Length;
}
