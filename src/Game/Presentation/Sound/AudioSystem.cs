namespace Game;

/// <summary>Plays the music and all effects. Nobody else touches a source.</summary>
/// <remarks>
/// Effects: short sounds, and the notes of coins in a row.<br/>
/// Looping: one sound that goes on until it is cleared, and may muffle the music.<br/>
/// Music: the track, its fades, and the way back to the menu's after a fanfare.<br/>
/// </remarks>
public sealed partial class AudioSystem : Component
{
    public static AudioSystem? instance { get; private set; }

    public AudioSource musicSource = null!;
    /// <summary>Each child has one source for effects.</summary>
    public Node effectSourcesParent = null!;
    public AudioMixer? mixer;
    /// <summary>Seconds that music takes to come or go, unless the caller says otherwise.</summary>
    public float fadeTime;
    public bool adjustPitchByTimeScale;

    private AudioSource[] effectSources = [];
    private float currentPitch;

    /// <summary>
    /// The game's speed, which sounds follow. While the game stands still there are menus over it, and what they play has its own.
    /// </summary>
    private static float SpeedOfSound => Time.Scale > 0 ? Time.Scale : 1;

    public void AdjustPitchForAllSources(float pitch)
    {
        currentPitch = pitch;
        musicSource.Pitch = pitch;
        if (loopingSource != null) loopingSource.Pitch = pitch;
        if (loopingSourceAside != null) loopingSourceAside.Pitch = pitch;
        foreach (AudioSource source in effectSources) source.Pitch = pitch;
    }

    protected override void OnCreate()
    {
        instance = this;
        Node.Persistent = true;
        effectSources = new AudioSource[effectSourcesParent.ChildCount];
        for (int i = 0; i < effectSources.Length; i++) effectSources[i] = effectSourcesParent.Child(i).Get<AudioSource>()!;
        musicBaseVolume = musicSource.Volume;
    }

    protected override void OnFrame()
    {
        if (effectRepeatCooldown > 0) effectRepeatCooldown -= Time.Scale > 0 ? Time.Delta : Time.UnscaledDelta;
        if (adjustPitchByTimeScale && currentPitch != SpeedOfSound) AdjustPitchForAllSources(SpeedOfSound);
        PauseLoopingSound();
        if (HasPlayedOut) playBackgroundMusic(MusicTrack.Menu, -1, ".wav", loop: true);
    }
}
