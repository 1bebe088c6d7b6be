namespace Engine;

/// <summary>One of the simple waves, which begin at 0 and rise.</summary>
internal sealed class SteadyWave(SoundWave wave) : Oscillator
{
    private float phase;

    public override float Next(float pitch)
    {
        float step = Math.Clamp(pitch / SoundMixer.Rate, 0, 0.5f), at = phase;
        phase = (phase + step) % 1;
        return wave switch
        {
            SoundWave.Sine => MathF.Sin(2 * MathF.PI * at),
            SoundWave.Triangle => 1 - 4 * MathF.Abs((at + 0.25f) % 1 - 0.5f),
            SoundWave.Square => (at < 0.5f ? 1 : -1) + Edge(at, step) - Edge((at + 0.5f) % 1, step),
            _ => 2 * ((at + 0.5f) % 1) - 1 - Edge((at + 0.5f) % 1, step),
        };
    }

    /// <summary>Rounds a jump off: as sharp as written it would bring false tones.</summary>
    private static float Edge(float at, float step)
    {
        if (at < step) return 2 * (at / step) - at / step * (at / step) - 1;
        if (at <= 1 - step) return 0;
        float before = (at - 1) / step;
        return before * before + 2 * before + 1;
    }
}
