/*
 * Drives an AudioSystem from a small prefab and one-second sounds held in memory, moving time on
 * by hand with Run and Frame. The constructor makes the system anew for each test and collects the
 * effect sources below it. Tests then read the outcome from the sources: Playing shows which
 * effect sources sound, and LowPass shows how far the music is muffled. Time.Scale is set where a
 * test is about slow motion or a paused run.
 */
namespace Game.Tests;

public sealed class AudioSystemTests : IDisposable
{
    /// <summary>
    /// One second long, so that a run of 1.5 seconds outlasts any sound that does not loop.
    /// </summary>
    private const string Second = """{ "length": 1, "layers": [{ "wave": "sine", "pitch": 440 }] }""";

    /// <summary>
    /// Three effect sources and a music source whose full volume is 0.5. Fail, Win and Spin have no
    /// file here, and the tests use them as the missing sounds.
    /// </summary>
    private readonly LoaderHost game = new(new MemorySource
    {
        ["resources/Audio/Music/Menu.sound"] = Second, ["resources/Audio/Music/Game.sound"] = Second,
        ["resources/Audio/Loop/Wind.sound"] = Second,
        ["resources/Audio/Effect/Click.sound"] = Second, ["resources/Audio/Effect/Open.sound"] = Second,
        ["resources/Sound.prefab"] = """
            { "AudioSystem": { "musicSource": "#Music", "effectSourcesParent": "#Effects", "mixer": { "type": "AudioMixer" },
                "fadeTime": 1, "adjustPitchByTimeScale": true },
              "children": {
                "Music": { "AudioSource": { "Volume": 0.5 } },
                "Effects": { "children": { "Source*3": { "AudioSource": {} } } } } }
            """,
    });

    private readonly AudioSystem audio;
    private readonly List<AudioSource> effects = [];

    public AudioSystemTests()
    {
        audio = ResLoadBase.LoadBundleAsset<Node>("Sound", ".prefab", 0)!.Copy().Get<AudioSystem>()!;
        audio.effectSourcesParent.GetAllBelow(effects);
        game.Loader.audioBase = new AudioBaseAsset { effectClips = [SoundEffectId.Click, SoundEffectId.Open] };
        // Clips arrive while the game runs, so no test may begin before Open can be had.
        game.Until(() => game.Loader.getAudioEffectClip(SoundEffectId.Open) != null);
    }

    public void Dispose() => game.Dispose();

    /// <summary>
    /// One letter for each source in the order of the tree: "x--" means that only the first one
    /// sounds.
    /// </summary>
    private string Playing => string.Concat(effects.Select(source => source.IsPlaying ? 'x' : '-'));

    /// <summary>
    /// The second Click comes at once and is dropped. Open takes the second source, and with true
    /// it takes the third in spite of having just begun. After three sounds the turn is back at the
    /// first source.
    /// </summary>
    [Fact]
    public void Effects_take_turns_on_the_sources_and_do_not_stutter()
    {
        audio.playEffectClip(SoundEffectId.Click, false);
        audio.playEffectClip(SoundEffectId.Click, false);
        Assert.Equal("x--", Playing);
        audio.playEffectClip(SoundEffectId.Open, false);
        audio.playEffectClip(SoundEffectId.Open, true);
        Assert.Equal("xxx", Playing);
        game.Run(1.5f);
        audio.playEffectClip(SoundEffectId.Open, false);
        Assert.Equal("x--", Playing);
        // What is missing or switched off is silent, and nothing else.
        audio.playEffectClip(SoundEffectId.Fail, false);
        // False means that sounds are now off. The Open that was still playing on the first source
        // has to stop too, hence the three dashes.
        Assert.False(audio.setSoundsOnOff());
        audio.playEffectClip(SoundEffectId.Click, true);
        Assert.Equal("---", Playing);
    }

    /// <summary>
    /// Each coin takes the next source, so note i is read from source i % 3. Five frames of 1/60
    /// second, about 0.08 seconds, keep the row going, while 0.6 seconds break it. Fifteen notes
    /// bring the turn back to source 0, where the pitch is 1 again; Open then follows on source 1
    /// at its plain pitch.
    /// </summary>
    [Fact]
    public void Coins_in_a_row_climb_and_begin_anew_after_a_pause()
    {
        // As fast as they come to a runner. From the top they go down three notes and up again.
        float[] notes = [1, 1.122f, 1.26f, 1.498f, 1.682f, 2, 1.682f, 1.498f, 1.26f, 1.498f, 1.682f, 2, 1.682f, 1.498f, 1.26f];
        for (int i = 0; i < notes.Length; i++)
        {
            audio.playEffectClip(SoundEffectId.ShouJiJinBi, false);
            Assert.Equal(notes[i], effects[i % 3].Pitch);
            for (int frame = 0; frame < 5; frame++) game.Frame(1 / 60f);
        }
        game.Run(0.6f);
        audio.playEffectClip(SoundEffectId.ShouJiJinBi, false);
        Assert.Equal(1, effects[0].Pitch);
        audio.playEffectClip(SoundEffectId.Open, false);
        Assert.Equal(1, effects[1].Pitch);
    }

    /// <summary>
    /// Pitch follows the time scale down to 0.5, but at a scale of 0 it returns to 1, or menus
    /// would be mute. The second Click is accepted after 0.2 seconds although game time has not
    /// moved, so the guard against repeats must count real time.
    /// </summary>
    [Fact]
    public void While_the_game_stands_still_menus_sound_as_ever()
    {
        Time.Scale = 0.5f;
        game.Frame();
        Assert.Equal((0.5f, 0.5f), (effects[0].Pitch, audio.musicSource.Pitch));
        Time.Scale = 0;
        game.Frame();
        Assert.Equal(1, effects[0].Pitch);
        audio.playEffectClip(SoundEffectId.Click, false);
        game.Run(0.2f);
        audio.playEffectClip(SoundEffectId.Click, false);
        Assert.Equal("xx-", Playing);
    }

    [Fact]
    public void Music_fades_over_to_the_next_in_real_time()
    {
        Time.Scale = 0;
        audio.playBackgroundMusic(MusicTrack.Menu, -1, ".wav", true);
        game.Run(0.5f);
        // Asking for the music again does not hurry it.
        audio.playBackgroundMusic(MusicTrack.Menu, -1, ".wav", true);
        // Half a second into the fade the volume lies between silence and the full 0.5; a restart
        // or a jump to the end would fall outside this range.
        Assert.InRange(audio.musicSource.Volume, 0.1f, 0.4f);
        game.Run(1);
        Assert.Equal((0.5f, "Menu", true), (audio.musicSource.Volume, audio.musicSource.Clip!.Name, audio.musicSource.IsPlaying));

        audio.playBackgroundMusic(MusicTrack.Game, 0.3f, ".wav", true);
        game.Run(0.2f);
        // The old music fades out before the clips are exchanged, so 0.2 seconds into this change
        // Menu is still the clip.
        Assert.Equal("Menu", audio.musicSource.Clip.Name);
        game.Run(1);
        Assert.Equal((0.5f, "Game"), (audio.musicSource.Volume, audio.musicSource.Clip.Name));
        // There is no such music: the old one stays.
        audio.playBackgroundMusic(MusicTrack.Win, 0.1f, ".wav", false);
        game.Run(1);
        Assert.Equal(("Game", 0.5f, true), (audio.musicSource.Clip.Name, audio.musicSource.Volume, audio.musicSource.IsPlaying));
    }

    /// <summary>
    /// The music is paused at 0.8 seconds, before its end. A paused source does not play either, so
    /// the second spent in pause must not be taken for the end of the music. Once it goes on, 1.5
    /// seconds are enough for the rest and for the change to Menu.
    /// </summary>
    [Fact]
    public void After_music_that_does_not_go_round_comes_that_of_the_menu()
    {
        audio.playBackgroundMusic(MusicTrack.Game, 0.1f, ".wav", loop: false);
        game.Run(0.8f);
        audio.pauseSounds();
        game.Run(1);
        audio.unpauseSounds();
        Assert.Equal("Game", audio.musicSource.Clip!.Name);
        game.Run(1.5f);
        Assert.Equal(("Menu", true, true), (audio.musicSource.Clip.Name, audio.musicSource.Loop, audio.musicSource.IsPlaying));
    }

    [Fact]
    public void Music_whose_change_was_cut_off_can_be_asked_for_again()
    {
        audio.playBackgroundMusic(MusicTrack.Menu, -1, ".wav", true);
        // This kills the routine that was bringing in the music. With the handle cleared as well,
        // the same track must start afresh and not count as already on its way.
        Routines.Shared.KillAll();
        audio.BGMusicHandle = default;
        audio.playBackgroundMusic(MusicTrack.Menu, -1, ".wav", true);
        game.Run(0.5f);
        Assert.True(audio.musicSource.IsPlaying);
    }

    /// <summary>
    /// The second request is refused while the first is still loading, the third once it plays. The
    /// music drops from 0.5 to 0.25 and the cutoff to 300; clearing brings back 0.5 and 20000.
    /// </summary>
    [Fact]
    public void One_looping_sound_at_a_time_pushes_the_music_into_the_background()
    {
        audio.enableMusic(true, 0.1f, ".wav");
        game.Run(1);
        Assert.True(audio.CreateLoopingEffectSound(LoopingSound.Wind, 0, 0.5f, true, 300));
        Assert.False(audio.CreateLoopingEffectSound(LoopingSound.Wind, 0, 1, false, 0));
        game.Run(0.3f);
        Assert.False(audio.CreateLoopingEffectSound(LoopingSound.Wind, 0, 1, false, 0));
        Assert.Equal((0.25f, 300f), (audio.musicSource.Volume, LowPass()));
        audio.SetLoopingSoundVolume(0.5f, 0.5f, 7000);
        audio.SetLoopingSoundVolume(0.5f, 0.1f, 7000);
        // Only the middle argument differs between the two calls, and the cutoff stands at 3500,
        // half of the 7000 passed.
        Assert.Equal(3500, LowPass());
        audio.ClearLoopingEffectSound();
        Assert.Equal((0.5f, 20000f), (audio.musicSource.Volume, LowPass()));

        // A missing one leaves the way free for the next.
        Assert.True(audio.CreateLoopingEffectSound(LoopingSound.Spin, 1, 1, false, 0));
        game.Run(0.3f);
        Assert.True(audio.CreateLoopingEffectSound(LoopingSound.Wind, 1, 1, false, 0));
    }

    /// <summary>
    /// With true the run simply resumes after the menu, and its wind and the cutoff of 300 come
    /// back. With false other music is asked for during the pause, which drops the wind for good
    /// and opens the filter to 20000.
    /// </summary>
    [Theory]
    [InlineData(true)]
    [InlineData(false)]
    public void A_menu_over_the_run_silences_its_looping_sound_and_can_have_its_own(bool goesOn)
    {
        audio.enableMusic(true, 0.1f, ".wav");
        game.Run(1);
        audio.CreateLoopingEffectSound(LoopingSound.Wind, 1, 1, true, 300);
        game.Run(0.3f);
        AudioSource wind = audio.Node.Get<AudioSource>()!;
        Time.Scale = 0;
        game.Run(0.1f);
        Assert.False(wind.IsPlaying);
        // The first one is not even loaded when it ends.
        foreach (float length in new[] { 0, 0.3f })
        {
            // The run's wind still exists but is silent, and it must not block a sound of the
            // menu.
            Assert.True(audio.CreateLoopingEffectSound(LoopingSound.Wind, 1, 1, false, 0));
            game.Run(length);
            // The run still asks for its own.
            audio.SetLoopingSoundVolume(0.1f, 0, 0);
            List<AudioSource> sources = [];
            audio.Node.GetAllBelow(sources);
            // The 0.1 asked for by the run must not reach any source while the menu is open, so
            // none may be quieter than 0.5.
            Assert.All(sources, static source => Assert.InRange(source.Volume, 0.5f, 1));
            audio.ClearLoopingEffectSound();
        }
        if (!goesOn) audio.playBackgroundMusic(MusicTrack.Game, 0.1f, ".wav", true);
        Assert.Equal(goesOn ? 300 : 20000, LowPass());
        Time.Scale = 1;
        game.Run(0.1f);
        Assert.Equal(goesOn, wind != null && wind.IsPlaying);
        audio.ClearLoopingEffectSound();
        // The variable still holds the reference from above, so this comparison is true only
        // because a removed component counts as equal to null.
        Assert.True(wind == null);
        Assert.Equal(20000, LowPass());
    }

    private float LowPass()
    {
        audio.mixer!.GetFloat("LowPassFilterFreq", out float value);
        return value;
    }
}
