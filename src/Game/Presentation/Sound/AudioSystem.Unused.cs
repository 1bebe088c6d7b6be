// Nothing in the game calls these yet.
namespace Game;

public sealed partial class AudioSystem
{
    public void overrideInstance(AudioSystem other) => instance = other;

    public void pauseSounds()
    {
        if (musicSource.Live() is { IsRunning: true }) musicSource.Pause();
        foreach (AudioSource source in effectSources)
            if (source.IsRunning) source.Pause();
    }

    public void unpauseSounds()
    {
        if (musicSource.Live() is { IsRunning: true }) musicSource.Resume();
        foreach (AudioSource source in effectSources)
            if (source.IsRunning) source.Resume();
    }

    /// <summary>
    /// Plays an effect at a volume of its own, and a little different each time when that is asked for. Volume 0 stands for the usual one.
    /// </summary>
    public void playEffectClip(SoundEffectId effect, bool force, float volume, bool randomize)
    {
        if (TakeSource(effect, force).Live() is not AudioSource source) return;
        if (volume <= 0.001f) volume = source.Volume;
        source.Pitch = 1;
        if (randomize)
        {
            source.Pitch = Rng.Shared.Range(0.95f, 1.05f) * SpeedOfSound;
            volume += Rng.Shared.Range(-0.05f, 0.05f) * SpeedOfSound;
        }
        source.PlayOnce(Clip(effect), volume);
    }

    public bool setSoundsOnOff()
    {
        enabledSounds(!effectsEnabled);
        return effectsEnabled;
    }

    public void ChangeEffectsVolume(float volume)
    {
        foreach (AudioSource source in effectSources) source.Volume = volume;
    }

    public bool setMusicOnOff() => musicSource.Enabled = !musicSource.Enabled;

    /// <summary>The volume lasts until the next fade.</summary>
    public void ChangeMusicVolume(float volume) => musicSource.Volume = volume;
}
