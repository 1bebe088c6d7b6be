namespace Engine;

/// <summary>
/// How loud a sound is to the ear, which takes a fifth of a second together: a short knock counts for less than a tone. It hears
/// high tones better than low ones, as ITU-R BS.1770 weighs them.
/// </summary>
internal static class SoundLevel
{
    private const float Together = 0.2f;

    // The head makes high tones louder, and the ear misses the lowest ones.
    private const float HeadFrequency = 1682, HeadGain = 1.585f, LowestFrequency = 38, LowestQ = 0.5f;
    /// <summary>Takes back what both do to a tone of 1000 hertz.</summary>
    private const float Middle = 0.923f;

    /// <summary>Of the loudest moment, in decibels below the loudest square wave; −∞ for silence.</summary>
    public static float Of(ReadOnlySpan<float> samples, int channels, int rate)
    {
        int moment = (int)(Together * rate) * channels;
        float[] powers = new float[moment];
        (SoundFilter Head, SoundFilter Lowest)[] ears = new (SoundFilter, SoundFilter)[channels];
        foreach (ref (SoundFilter Head, SoundFilter Lowest) ear in ears.AsSpan())
        {
            // Filters count in frames of the mixer.
            ear.Head.Tune(HeadFrequency * SoundMixer.Rate / rate);
            ear.Lowest.Tune(LowestFrequency * SoundMixer.Rate / rate, LowestQ);
        }
        double power = 0, most = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            ref (SoundFilter Head, SoundFilter Lowest) ear = ref ears[i % channels];
            float heard = ear.Lowest.High(ear.Head.Shelf(samples[i] * Middle, HeadGain));
            ref float before = ref powers[i % moment];
            power -= before;
            power += before = heard * heard;
            most = Math.Max(most, power);
        }
        return (float)(10 * Math.Log10(most / moment));
    }

    /// <summary>The highest of all samples, 1 at full scale.</summary>
    public static float Peak(ReadOnlySpan<float> samples)
    {
        float peak = 0;
        foreach (float sample in samples) peak = Math.Max(peak, Math.Abs(sample));
        return peak;
    }

    /// <summary>What samples are multiplied with to become louder by some decibels.</summary>
    public static float Gain(float decibels) => MathF.Pow(10, decibels / 20);
}
