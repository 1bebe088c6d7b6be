namespace Engine;

/// <summary>A sound that plays: where it is, and how loud it was a moment ago.</summary>
internal sealed class Voice
{
    private SoundData data = null!;
    private float[] samples = [];
    private float? volume;
    private double position;
    private float gain;

    public SoundChannel Channel { get; private set; } = null!;
    public bool IsOnce { get; private set; }

    /// <summary>It fades out within moments and counts as over already.</summary>
    public bool Ends { get; set; }

    private bool Loops => !IsOnce && Channel.Loop;

    public void Begin(SoundChannel channel, SoundData data, float[] samples, float? volume, bool once)
    {
        (Channel, this.data, this.samples, this.volume, IsOnce) = (channel, data, samples, volume, once);
        (position, Ends) = (0, false);
        gain = Target;
    }

    private float Target => Ends || Channel.Paused ? 0 : Math.Max(volume ?? Channel.Volume, 0);

    private double Step => Math.Max(Channel.Pitch, 0) * data.Rate / SoundMixer.Rate;

    /// <summary>Adds the next moments to the buffer. False when the sound is over.</summary>
    public bool Mix(Span<float> stereo)
    {
        float target = Target;
        if (target == 0 && gain == 0 && (Ends || Channel.Paused)) return !Ends;
        int frames = stereo.Length / 2, count = data.Frames, right = data.Channels > 1 ? 1 : 0;
        bool loops = Loops;
        double step = Step, at = position;
        float change = (target - gain) / frames;
        for (int i = 0; i < frames; i++, at += step)
        {
            if (at >= count)
            {
                if (!loops) break;
                at %= count;
            }
            int here = (int)at, next = here + 1 < count ? here + 1 : loops ? 0 : here;
            float part = (float)(at - here);
            here *= data.Channels;
            next *= data.Channels;
            gain += change;
            stereo[2 * i] += gain * (samples[here] + (samples[next] - samples[here]) * part);
            stereo[2 * i + 1] += gain * (samples[here + right] + (samples[next + right] - samples[here + right]) * part);
        }
        gain = target;
        return Pass(frames);
    }

    /// <summary>Lets the time of so many frames of the mixer go by. False when the sound is over.</summary>
    public bool Pass(double frames)
    {
        if (Ends) return false;
        if (Channel.Paused) return true;
        position += Step * frames;
        if (position < data.Frames) return true;
        if (!Loops) return false;
        position %= data.Frames;
        return true;
    }

    public void Forget() => (data, samples, Channel) = (null!, [], null!);
}
