namespace Engine;

/// <summary>Sounds that are mixed by themselves first and dampened together.</summary>
internal sealed class SoundGroup
{
    /// <summary>Above this nothing is dampened.</summary>
    public const float Open = 20000;

    private readonly float[] buffer = new float[SoundMixer.Block * 2];
    private SoundFilter left, right;
    private float cutoff = Open;

    public volatile float Cutoff = Open;

    /// <summary>Something was mixed into the buffer since it was emptied.</summary>
    public bool InUse { get; private set; }

    public Span<float> Use(int length)
    {
        InUse = true;
        return buffer.AsSpan(0, length);
    }

    public void Empty(Span<float> into)
    {
        // The edge glides, and far above what can be heard there is none.
        cutoff += (Math.Min(Cutoff, Open) - cutoff) * 0.3f;
        Span<float> own = buffer.AsSpan(0, into.Length);
        if (cutoff < Open * 0.95f)
        {
            left.Tune(cutoff);
            right.Tune(cutoff);
            for (int i = 0; i < own.Length; i += 2) (own[i], own[i + 1]) = (left.Low(own[i]), right.Low(own[i + 1]));
        }
        for (int i = 0; i < own.Length; i++) into[i] += own[i];
        own.Clear();
        InUse = false;
    }
}
