namespace Game;

public sealed partial class AudioSystem
{
    private MusicTrack currentMusic;
    private float musicBaseVolume;

    // The application ends all routines when it changes its scenes, and clears this handle and that of the looping sound.
    public RoutineHandle BGMusicHandle { get; set; }

    /// <summary>Lets other music take over. A duration of 0 or less stands for the usual fade.</summary>
    public void playBackgroundMusic(MusicTrack music, float fadeDuration, string extension, bool loop)
    {
        ClearLoopingEffectSound();
        if (loopingSourceAside != null) ClearLoopingEffectSound();
        if (music == currentMusic || !musicSource.Enabled) return;
        Routines.Shared.Kill(BGMusicHandle);
        float fadeStep = 1 / (fadeDuration > 0 ? fadeDuration : fadeTime);
        BGMusicHandle = Routines.Shared.Run(SwitchMusic(music, fadeStep, extension, loop));
    }

    /// <summary>Has music loaded that will be wanted soon.</summary>
    public void PrepareMusic(MusicTrack music, string extension)
    {
        if (musicSource.Enabled) ResLoadBase.LoadBundleAssetAsync<AudioClip>(PathOf(music), extension, bundleIndex: 0, 1);
    }

    public void enableMusic(bool on, float fadeDuration, string extension)
    {
        musicSource.Enabled = on;
        if (on) playBackgroundMusic(MusicTrack.Menu, fadeDuration, extension, loop: true);
        else currentMusic = MusicTrack.None;
    }

    /// <summary>Music that does not go round, such as a fanfare, is over.</summary>
    private bool HasPlayedOut => currentMusic is not (MusicTrack.None or MusicTrack.Menu) && musicSource.Enabled
        && !musicSource.Loop && !musicSource.IsPlaying && !musicSource.IsPaused && !BGMusicHandle.IsRunning;

    private static string PathOf(MusicTrack music) => "Audio/Music/" + music;

    /// <summary>Fades in real time, for the game may be slowed down or stand still.</summary>
    private IEnumerator<Wait> SwitchMusic(MusicTrack music, float fadeStep, string extension, bool loop)
    {
        currentMusic = music;
        bool reached = false;
        try
        {
            AudioClip? clip = null;
            string path = PathOf(music);
            if (extension == ".wav")
            {
                BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync<AudioClip>(path, extension, bundleIndex: 0, 1);
                while (!load.IsDone) yield return Wait.NextFrame;
                clip = load.asset.Live() as AudioClip;
            }
            else if (extension == ".mp3") clip = ResLoadBase.LoadBundleAsset<AudioClip>(path, extension, bundleIndex: 0);
            while (clip.Live()?.IsReady == false) yield return Wait.NextFrame;

            if (clip != null && musicSource.Clip != null && musicSource.IsPlaying)
            {
                while (musicSource.Volume > 0)
                {
                    musicSource.Volume = MathF.Max(musicSource.Volume - fadeStep * Time.UnscaledDelta * musicBaseVolume, 0);
                    yield return Wait.NextFrame;
                }
                musicSource.Stop();
            }
            reached = true;
            if (clip == null) yield break;
            musicSource.Volume = 0;
            musicSource.Clip = clip;
            musicSource.Loop = loop;
            musicSource.Play();
        }
        finally
        {
            // Whoever ends all routines ends this one too: the track has to be asked for again.
            if (!reached) currentMusic = MusicTrack.None;
        }
        while (musicSource.Volume < musicBaseVolume)
        {
            yield return Wait.NextFrame;
            musicSource.Volume = MathF.Min(musicSource.Volume + fadeStep * Time.UnscaledDelta * musicBaseVolume, musicBaseVolume);
        }
    }
}
