namespace Engine;

/// <summary>Plays sounds. Switched off, it starts nothing.</summary>
public sealed class AudioSource : Component
{
    public AudioClip? Clip { get; set; }
    public float Volume { get; set; } = 1;
    /// <summary>1 is the sound's own speed, 0 stands still.</summary>
    public float Pitch { get; set; } = 1;
    public bool Loop { get; set; }
    public AudioMixer? Group { get; set; }
    public bool IsPlaying => throw new NotImplementedException();

    public void Play() => throw new NotImplementedException();
    public void Stop() => throw new NotImplementedException();
    public void Pause() => throw new NotImplementedException();
    public void Resume() => throw new NotImplementedException();

    /// <summary>Beside what already plays, at the source's own volume unless one is given.</summary>
    public void PlayOnce(AudioClip clip, float? volume = null) => throw new NotImplementedException();
}
