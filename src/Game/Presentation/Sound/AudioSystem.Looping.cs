namespace Game;

// One sound at a time that goes on until it is cleared, and may push the music into the background.
public sealed partial class AudioSystem
{
    private const string LowPass = "LowPassFilterFreq";

    private AudioSource? loopingSource;
    /// <summary>The source of the run while the game stands still: a menu over it can have its own meanwhile.</summary>
    private AudioSource? loopingSourceAside;
    private bool loopingSoundIsOfMenu;
    private float lowPassFrequency;

    public RoutineHandle LoopingSoundLoadHandle { get; set; }

    /// <summary>Starts a sound; false when there is one already. Only who got a true may clear the sound.</summary>
    public bool CreateLoopingEffectSound(LoopingSound sound, float startVolume, float musicVolume, bool muffleMusic,
        float startMuffleFrequency)
    {
        if (loopingSource != null || LoopingSoundLoadHandle.IsRunning || !effectsEnabled) return false;
        loopingSoundIsOfMenu = Time.Scale == 0;
        LoopingSoundLoadHandle = Routines.Shared.Run(LoadLoopingSound(sound, startVolume, musicVolume, muffleMusic, startMuffleFrequency));
        return true;
    }

    /// <summary>The music only ever becomes clearer: a lower frequency than the present one changes nothing.</summary>
    public void SetLoopingSoundVolume(float volume, float muffleProgress, float muffleFrequency)
    {
        // While the run's sound is put aside, the other one belongs to a menu.
        if (loopingSourceAside == null && loopingSource != null && loopingSource.IsPlaying)
            loopingSource.Volume = musicBaseVolume * volume;
        if (muffleProgress > 0 && lowPassFrequency < muffleProgress * muffleFrequency) Muffle(muffleProgress * muffleFrequency);
    }

    /// <summary>Ends the sound. That of a menu over the run ends alone.</summary>
    public void ClearLoopingEffectSound()
    {
        if (loopingSource == null && !LoopingSoundLoadHandle.IsRunning) TakeLoopingSoundBack();
        Routines.Shared.Kill(LoopingSoundLoadHandle);
        LoopingSoundLoadHandle = default;
        if (loopingSource != null)
        {
            loopingSource.Stop();
            loopingSource.RemoveNow();
            loopingSource = null;
            // The run's sound comes back, and has muffled the music.
            if (loopingSourceAside != null) return;
            mixer.Live()?.Clear(LowPass);
            if (mixer != null) mixer.GetFloat(LowPass, out lowPassFrequency);
        }
        // A fade under way leads there by itself.
        if (!BGMusicHandle.IsRunning) musicSource.Volume = musicBaseVolume;
    }

    /// <summary>The run's sound is silent while the game stands still.</summary>
    private void PauseLoopingSound()
    {
        if (Time.Scale == 0 && loopingSource != null && !loopingSoundIsOfMenu)
        {
            loopingSource.Pause();
            (loopingSourceAside, loopingSource) = (loopingSource, null);
        }
        else if (Time.Scale > 0 && loopingSourceAside != null && loopingSource == null && !LoopingSoundLoadHandle.IsRunning)
        {
            TakeLoopingSoundBack();
            loopingSource!.Resume();
        }
    }

    private void TakeLoopingSoundBack()
    {
        (loopingSource, loopingSourceAside) = (loopingSourceAside, null);
        loopingSoundIsOfMenu = false;
    }

    private IEnumerator<Wait> LoadLoopingSound(LoopingSound sound, float startVolume, float musicVolume, bool muffleMusic,
        float muffleFrequency)
    {
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync<AudioClip>("Audio/Loop/" + sound, ".wav", bundleIndex: 0, 1);
        while (!load.IsDone) yield return Wait.NextFrame;
        if (load.asset.Live() is not AudioClip clip) yield break;
        loopingSource = Node.Add<AudioSource>();
        loopingSource.Clip = clip;
        loopingSource.Loop = true;
        loopingSource.Volume *= startVolume;
        if (adjustPitchByTimeScale) loopingSource.Pitch = SpeedOfSound;
        if (musicSource.Enabled)
        {
            musicSource.Volume *= musicVolume;
            if (muffleMusic) Muffle(muffleFrequency);
        }
        loopingSource.Play();
    }

    private void Muffle(float frequency)
    {
        lowPassFrequency = frequency;
        mixer.Live()?.SetFloat(LowPass, frequency);
    }
}
