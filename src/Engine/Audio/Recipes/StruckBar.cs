namespace Engine;

/// <summary>A metal bar that was struck, as in a toy piano: its overtones fit together badly and die soon.</summary>
internal sealed class StruckBar(float pitch) : Oscillator
{
    private static readonly (float Ratio, float Gain, float Seconds)[] Tones =
        [(1, 1, 1.4f), (2.004f, 0.22f, 0.8f), (2.756f, 0.3f, 0.35f), (5.404f, 0.16f, 0.12f), (8.933f, 0.07f, 0.05f)];

    /// <summary>A tone below this has died.</summary>
    private const float Silent = 1e-4f;

    private readonly float[] phases = new float[Tones.Length];
    private readonly float[] gains = [.. Tones.Select(static tone => tone.Gain)];
    private readonly float[] keeps = [.. Tones.Select(tone =>
        MathF.Exp(-1 / (SoundMixer.Rate * tone.Seconds * MathF.Pow(440 / Math.Clamp(pitch, 50, 10000), 0.5f) * 0.5f)))];

    public override float Next(float pitch)
    {
        float sum = 0;
        for (int i = 0; i < phases.Length; i++)
        {
            float step = pitch * Tones[i].Ratio / SoundMixer.Rate;
            if (step >= 0.45f || gains[i] < Silent) continue;
            sum += gains[i] * MathF.Sin(2 * MathF.PI * phases[i]);
            phases[i] = (phases[i] + step) % 1;
            gains[i] *= keeps[i];
        }
        return sum * 0.7f;
    }
}
