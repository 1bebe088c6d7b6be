namespace Engine;

/// <summary>A string that a finger has let go: one short wave goes round and round and loses its edges.</summary>
internal sealed class PluckedString : Oscillator
{
    private readonly float[] line;
    private readonly float part, keep;
    private int at;
    private float last, lastIn, lastOut, begun;

    public PluckedString(float pitch, uint seed)
    {
        // The two-point mean that dampens the string takes half a sample; the rest of the length is made up by an all-pass.
        float length = SoundMixer.Rate / Math.Clamp(pitch, 20, 8000) - 0.5f;
        line = new float[(int)(length - 0.1f)];
        part = length - line.Length;
        part = (1 - part) / (1 + part);
        keep = MathF.Pow(0.001f, 1 / (Math.Clamp(pitch, 20, 8000) * 3.5f * MathF.Pow(220 / Math.Max(pitch, 20), 0.4f)));

        // A finger a sixth of the way along leaves the string as an uneven pulse; its nail adds a little noise.
        Noise noise = new(seed);
        int finger = Math.Max(line.Length / 6, 1);
        float soft = 0;
        for (int round = 0; round < 2; round++)
            for (int i = 0; i < line.Length; i++)
            {
                float pulse = i < finger ? 1 : -finger / (float)(line.Length - finger);
                line[i] = soft += (pulse + 0.25f * noise.Next(0) - soft) * 0.35f;
            }
        float mean = line.Average(), peak = line.Max(sample => MathF.Abs(sample - mean));
        for (int i = 0; i < line.Length; i++) line[i] = (line[i] - mean) / peak;
    }

    public override float Next(float pitch)
    {
        float now = line[at], mean = (now + last) / 2 * keep;
        begun = MathF.Min(begun + 1000f / SoundMixer.Rate, 1);
        last = now;
        float turned = part * (mean - lastOut) + lastIn;
        (lastIn, lastOut) = (mean, turned);
        line[at] = turned;
        at = (at + 1) % line.Length;
        return now * begun;
    }
}
