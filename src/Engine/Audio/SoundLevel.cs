namespace Engine;

/// <summary>How loud a sound is to the ear, which takes a fifth of a second together: a short knock counts for less than a tone.</summary>
internal static class SoundLevel
{
    private const float Together = 0.2f;

    /// <summary>Of the loudest moment, in decibels below the loudest square wave; −∞ for silence.</summary>
    public static float Of(ReadOnlySpan<float> samples, int channels, int rate)
    {
        int moment = (int)(Together * rate) * channels;
        double power = 0, most = 0;
        for (int i = 0; i < samples.Length; i++)
        {
            power += samples[i] * samples[i];
            if (i >= moment) power -= samples[i - moment] * samples[i - moment];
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
