namespace Engine;

/// <summary>Mixes all that plays. A sound card asks for it on its own thread; without one the frames let time pass.</summary>
public sealed class SoundMixer
{
    /// <summary>Frames in a second of the mixed sound.</summary>
    public const int Rate = 44100;

    internal const int Block = 512;

    private readonly Lock guard = new();
    private readonly List<Voice> voices = [];
    private readonly Stack<Voice> idle = [];
    private readonly List<SoundGroup> groups = [];
    private bool isSilent;

    internal static SoundMixer Current { get; set; } = new();

    internal float Volume { get; set; } = 1;

    /// <summary>There is a sound card, so samples are needed.</summary>
    internal bool IsHeard { get; set; }

    /// <summary>The whole program stands still.</summary>
    internal bool Paused { get; set; }

    /// <summary>Fills a stereo buffer with what comes next.</summary>
    public void Mix(Span<float> stereo)
    {
        stereo.Clear();
        bool pauses = Paused;
        if (pauses && isSilent) return;
        lock (guard)
            for (int from = 0; from < stereo.Length; from += Block * 2) MixBlock(stereo[from..Math.Min(from + Block * 2, stereo.Length)]);
        if (pauses != isSilent) Fade(stereo, comes: isSilent);
        isSilent = pauses;
    }

    /// <summary>Lets time pass without a sound card.</summary>
    internal void Advance(float seconds)
    {
        if (Paused) return;
        lock (guard)
            for (int i = voices.Count - 1; i >= 0; i--)
                if (!voices[i].Pass((double)seconds * Rate)) Drop(i);
    }

    internal void Start(SoundChannel channel, SoundData data, float? volume, bool once)
    {
        if (data.Frames == 0) return;
        // Samples may still have to be made, which must not hold up the sound card.
        float[] samples = IsHeard ? data.Samples : [];
        lock (guard)
        {
            Voice voice = idle.TryPop(out Voice? used) ? used : new Voice();
            voice.Begin(channel, data, samples, volume, once);
            voices.Add(voice);
        }
    }

    internal void Stop(SoundChannel channel, bool onceToo = true)
    {
        lock (guard)
            foreach (Voice voice in voices)
                if (ReferenceEquals(voice.Channel, channel) && (onceToo || !voice.IsOnce)) voice.Ends = true;
    }

    internal bool Plays(SoundChannel channel)
    {
        lock (guard)
            foreach (Voice voice in voices)
                if (ReferenceEquals(voice.Channel, channel) && !voice.Ends) return true;
        return false;
    }

    private void MixBlock(Span<float> stereo)
    {
        for (int i = voices.Count - 1; i >= 0; i--)
        {
            Voice voice = voices[i];
            SoundGroup? group = voice.Channel.Group;
            if (group is { InUse: false }) groups.Add(group);
            if (!voice.Mix(group is null ? stereo : group.Use(stereo.Length))) Drop(i);
        }
        foreach (SoundGroup group in groups) group.Empty(stereo);
        groups.Clear();
        float volume = Math.Clamp(Volume, 0, 1);
        foreach (ref float sample in stereo) sample = Soften(sample * volume);
    }

    /// <summary>Many sounds at once are too loud for the card; their peaks are rounded where it would cut them off.</summary>
    private static float Soften(float sample)
    {
        const float Knee = 0.8f;
        float loud = Math.Abs(sample);
        return loud <= Knee ? sample : MathF.CopySign(Knee + (1 - Knee) * MathF.Tanh((loud - Knee) / (1 - Knee)), sample);
    }

    /// <summary>A wave that breaks off is heard as a click.</summary>
    private static void Fade(Span<float> stereo, bool comes)
    {
        for (int i = 0; i < stereo.Length; i++)
        {
            float part = (i / 2 + 0.5f) * 2 / stereo.Length;
            stereo[i] *= comes ? part : 1 - part;
        }
    }

    private void Drop(int index)
    {
        Voice voice = voices[index];
        voice.Forget();
        idle.Push(voice);
        voices[index] = voices[^1];
        voices.RemoveAt(voices.Count - 1);
    }
}
