namespace Engine;

/// <summary>Plays sounds. Switched off, it falls silent and starts nothing.</summary>
public sealed class AudioSource : Component
{
    private readonly SoundChannel channel = new();

    public AudioClip? Clip { get; set; }
    public float Volume { get => channel.Volume; set => channel.Volume = value; }
    /// <summary>1 is the sound's own speed, 0 stands still.</summary>
    public float Pitch { get => channel.Pitch; set => channel.Pitch = value; }
    public bool Loop { get => channel.Loop; set => channel.Loop = value; }

    public AudioMixer? Group
    {
        get;
        set
        {
            field = value;
            channel.Group = value.Live()?.Group;
        }
    }

    /// <summary>Whether anything of this source can be heard, once-played sounds included.</summary>
    public bool IsPlaying => !channel.Paused && SoundMixer.Current.Plays(channel);

    public bool IsPaused => channel.Paused;

    /// <summary>Plays the clip from its beginning.</summary>
    public void Play()
    {
        SoundMixer.Current.Stop(channel, onceToo: false);
        Start(Clip, null, once: false);
    }

    public void Stop() => SoundMixer.Current.Stop(channel);
    public void Pause() => channel.Paused = true;
    public void Resume() => channel.Paused = false;

    /// <summary>Beside what already plays, at the source's own volume unless one is given.</summary>
    public void PlayOnce(AudioClip? clip, float? volume = null) => Start(clip, volume, once: true);

    private void Start(AudioClip? clip, float? volume, bool once)
    {
        if (clip == null || !Enabled || !Node.ActiveInTree) return;
        channel.Paused = false;
        SoundMixer.Current.Start(channel, clip.Data, volume, once);
    }

    private protected override void RunningChanged(bool running)
    {
        if (!running) Stop();
    }
}
