namespace Game;

/// <summary>Plays the music and all effects.</summary>
public sealed partial class AudioSystem : Component
{
    public static AudioSystem? instance { get; private set; }

    public AudioSource musicSource = null!;
    /// <summary>Each child has one source.</summary>
    public Node effectSourcesParent = null!;
    public AudioMixer? mixer;
    public float fadeTime;
    public bool adjustPitchByTimeScale;

    // The application ends all routines when it changes its scenes, and clears these.
    public RoutineHandle BGMusicHandle { get; set; }
    public RoutineHandle LoopingSoundLoadHandle { get; set; }

    /// <summary>With <paramref name="force"/> it sounds even right after itself.</summary>
    public void playEffectClip(SoundEffectId effect, bool force) => NotYet.Say();
    public void playEffectClip(SoundEffectId effect, bool force, float volume, bool randomize) => NotYet.Say();
    /// <summary>A negative duration stands for the usual fade.</summary>
    public void playBackgroundMusic(MusicTrack music, float fadeDuration, string extension, bool loop) => NotYet.Say();
    public void enableMusic(bool on, float fadeDuration, string extension) => NotYet.Say();
    public void enabledSounds(bool on) => NotYet.Say();
    public bool setMusicOnOff() => NotYet.Answer(false);
    public bool setSoundsOnOff() => NotYet.Answer(false);
    public void ChangeMusicVolume(float volume) => NotYet.Say();
    public void ChangeEffectsVolume(float volume) => NotYet.Say();
    public bool CreateLoopingEffectSound(LoopingSound sound, float startVolume, float musicVolume, bool muffleMusic,
        float startMuffleFrequency) =>
        NotYet.Answer(false);
    public void SetLoopingSoundVolume(float volume, float muffleProgress, float muffleFrequency) => NotYet.Say();
    public void ClearLoopingEffectSound() => NotYet.Say();
    public void pauseSounds() => NotYet.Say();
    public void unpauseSounds() => NotYet.Say();
    public void AdjustPitchForAllSources(float pitch) => NotYet.Say();
    public void overrideInstance(AudioSystem other) => instance = other;

    protected override void OnCreate() => instance = this;
}
