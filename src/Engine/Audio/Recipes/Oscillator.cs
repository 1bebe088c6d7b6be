namespace Engine;

/// <summary>A wave, sample by sample. The same one always begins alike, so that a recipe gives the same sound every time.</summary>
internal abstract class Oscillator
{
    /// <param name="pitch">At the beginning; struck things keep it.</param>
    public static Oscillator Of(SoundWave wave, float pitch, uint seed) => wave switch
    {
        SoundWave.Noise => new Noise(seed),
        SoundWave.Pluck => new PluckedString(pitch, seed),
        SoundWave.Bell => new StruckBar(pitch),
        _ => new SteadyWave(wave),
    };

    public abstract float Next(float pitch);
}
