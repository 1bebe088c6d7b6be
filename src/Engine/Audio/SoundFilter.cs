namespace Engine;

/// <summary>A filter of second order whose frequency may change at any time without a click.</summary>
internal struct SoundFilter
{
    private float g, k, a, first, second;

    /// <summary>A higher <paramref name="q"/> makes the band narrower and the edge of the low-pass ring.</summary>
    public void Tune(float frequency, float q = 0.707f)
    {
        g = MathF.Tan(MathF.PI * Math.Clamp(frequency / SoundMixer.Rate, 1e-4f, 0.49f));
        k = 1 / q;
        a = 1 / (1 + g * (g + k));
    }

    /// <summary>What lies below the frequency.</summary>
    public float Low(float sample) => Step(sample).Low;

    /// <summary>What lies around the frequency.</summary>
    public float Band(float sample) => Step(sample).Band * k;

    /// <summary>What lies above the frequency.</summary>
    public float High(float sample)
    {
        (float low, float band) = Step(sample);
        return sample - low - band * k;
    }

    /// <summary>Makes louder what lies above the frequency.</summary>
    public float Shelf(float sample, float gain)
    {
        (float low, float band) = Step(sample);
        return low + MathF.Sqrt(gain) * band * k + gain * (sample - low - band * k);
    }

    private (float Low, float Band) Step(float sample)
    {
        float high = sample - second, band = a * (first + g * high), low = second + g * band;
        first = 2 * band - first;
        second = 2 * low - second;
        return (low, band);
    }
}
