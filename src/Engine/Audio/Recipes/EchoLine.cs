namespace Engine;

/// <summary>The way of an echo. It comes back from the other side each time.</summary>
internal sealed class EchoLine(SoundEcho echo, int channels)
{
    private readonly float[] line = new float[(int)(echo.Delay * SoundMixer.Rate) * channels];
    private readonly float[] dull = new float[channels];
    private int at;

    /// <summary>Takes the next moment of a sound, and adds what comes back with it.</summary>
    public void Next(ReadOnlySpan<float> dry, Span<float> heard)
    {
        for (int c = 0; c < channels; c++) dull[c] += (line[at + channels - 1 - c] - dull[c]) * 0.5f;
        for (int c = 0; c < channels; c++)
        {
            float wet = dull[c] * echo.Gain;
            heard[c] += wet;
            line[at + c] = dry[c] + wet;
        }
        at = (at + channels) % line.Length;
    }
}
