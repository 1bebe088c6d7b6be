/*
 * Checks how audio sources start, stop, loop and mix, in two ways. Without a sound device, a test
 * runs the host's frames and asks IsPlaying, so that time alone must end a sound. With Headphones
 * given to the host as its sound output, a test pulls the mixed samples with Hear and measures
 * their level, loudness or pitch. Successive calls continue the same stream, so the lengths heard
 * before a check decide where in the clip it falls. Source supplies a clip of one second.
 */
namespace Engine.Tests.Sounds;

public sealed class SourceTests
{
    private static readonly float[] Second = new float[SoundMixer.Rate];

    [Theory]
    [InlineData(1, false, 1)]
    [InlineData(2, false, 0.5f)]
    [InlineData(0.5f, false, 2)]
    [InlineData(0, false, float.PositiveInfinity)]
    [InlineData(1, true, float.PositiveInfinity)]
    public void Without_a_sound_card_sounds_end_when_they_should(float pitch, bool loop, float length)
    {
        using TestHost host = new();
        AudioSource source = Source();
        source.Pitch = pitch;
        source.Play();
        // Set after Play, so a sound that is already under way must take up the change.
        source.Loop = loop;
        // Stops 0.1 s short of the end, and the next run goes 0.1 s past it: at pitch 2 that is
        // 0.4 s and then 0.6 s of a sound that lasts 0.5 s. The cap of 5 gives endless sounds a
        // finite run.
        host.Run(Math.Min(length, 5) - 0.1f, 0.02f);
        Assert.True(source.IsPlaying);
        host.Run(0.2f, 0.02f);
        Assert.Equal(float.IsInfinity(length), source.IsPlaying);
    }

    [Fact]
    public void A_pause_stops_the_time_of_a_sound_and_so_does_that_of_the_whole_program()
    {
        using TestHost host = new();
        AudioSource source = Source();
        source.Play();
        host.Run(0.5f);
        source.Pause();
        Assert.False(source.IsPlaying);
        host.Run(3);
        source.Resume();
        Assert.True(source.IsPlaying);
        host.Pause(true);
        host.Run(3);
        host.Pause(false);
        Assert.True(source.IsPlaying);
        // Only the 0.5 s before the pause and these 0.6 s count, 1.1 s of a clip of 1 s. Had
        // either wait of 3 s counted, the sound would have ended earlier.
        host.Run(0.6f);
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void What_is_switched_off_falls_silent_and_starts_nothing()
    {
        using TestHost host = new();
        AudioSource source = Source();
        source.Play();
        source.Enabled = false;
        Assert.False(source.IsPlaying);
        source.Play();
        source.PlayOnce(source.Clip);
        // Neither the sound cut off by switching off nor the two requests made meanwhile may start
        // now.
        source.Enabled = true;
        Assert.False(source.IsPlaying);
        source.Node.Active = false;
        source.Play();
        Assert.False(source.IsPlaying);
        source.Node.Active = true;
        source.PlayOnce(null);
        Assert.False(source.IsPlaying);
        source.Play();
        Assert.True(source.IsPlaying);
        source.Stop();
        Assert.False(source.IsPlaying);
    }

    [Fact]
    public void A_sound_played_once_stands_beside_the_clip_and_ends_by_itself()
    {
        Headphones headphones = new();
        using TestHost host = new(new HostOptions { Content = new MemorySource(), Sound = headphones });
        AudioSource source = Source(0.25f);
        source.Loop = true;
        source.Volume = 0.5f;
        source.Play();
        source.PlayOnce(Tone(0.1f, 0.25f));
        source.PlayOnce(Tone(0.1f, 0.25f), 1);
        // 0.5 × 0.25 of the loop and of the first, and 0.25 of the second.
        Assert.Equal(0.5f, headphones.Hear(0.05f)[^1], 1e-3f);
        // With the 0.05 s above this makes 0.15 s, so both tones of 0.1 s are over and only the
        // loop remains, at 0.5 × 0.25 = 0.125. The second heard next runs past the loop's end.
        headphones.Hear(0.1f);
        Assert.Equal(0.125f, headphones.Hear(1)[^1], 1e-3f);
        Audio.Volume = 0.5f;
        Assert.Equal(0.0625f, headphones.Hear(0.05f)[^1], 1e-3f);
    }

    [Fact]
    public void Starts_stops_and_changes_of_volume_make_no_clicks()
    {
        Headphones headphones = new();
        using TestHost host = new(new HostOptions { Content = new MemorySource(), Sound = headphones });
        AudioSource source = Source(0.5f);
        source.Play();
        List<float> heard = [.. headphones.Hear(0.05f)];
        source.Volume = 0.2f;
        heard.AddRange(headphones.Hear(0.05f));
        source.Pause();
        heard.AddRange(headphones.Hear(0.05f));
        source.Resume();
        heard.AddRange(headphones.Hear(0.05f));
        // The window goes away and comes back.
        host.Pause(true);
        heard.AddRange(headphones.Hear(0.05f));
        // The two pieces that are not added to the list are steady, at silence here and at 0.5 ×
        // 0.2 = 0.1 below, so leaving them out puts no false jump into it.
        Assert.Equal(0, headphones.Hear(0.05f).Max());
        host.Pause(false);
        heard.AddRange(headphones.Hear(0.05f));
        Assert.Equal(0.1f, headphones.Hear(0.05f).Max(), 1e-3f);
        source.Stop();
        heard.AddRange(headphones.Hear(0.05f));
        // Compares each sample with its neighbour: starting or stopping at once would be a step of
        // up to 0.5.
        Assert.True(heard.Zip(heard.Skip(1)).Max(pair => MathF.Abs(pair.First - pair.Second)) < 0.01f);
        Assert.Equal(0, heard[^1]);
        // Many sounds at once are never cut off.
        for (int i = 0; i < 8; i++) source.PlayOnce(source.Clip, 1);
        // Eight tones of 0.5 add up to 4, yet the mix must stay within 1 and still be loud.
        Assert.InRange(headphones.Hear(0.05f).Max(), 0.9f, 1);
    }

    [Theory]
    [InlineData(22050, 1)]
    [InlineData(48000, 1.5f)]
    public void Sounds_of_any_rate_keep_their_pitch(int rate, float speed)
    {
        Headphones headphones = new();
        using TestHost host = new(new HostOptions { Content = new MemorySource(), Sound = headphones });
        AudioSource source = Source();
        // Two seconds, because at speed 1.5 the clip is over after 1.33 s and a full second is
        // heard.
        source.Clip = new AudioClip([.. Enumerable.Range(0, rate * 2).Select(i => MathF.Sin(2 * MathF.PI * 400 * i / rate))], 1, rate);
        source.Pitch = speed;
        source.Play();
        Assert.Equal(400 * speed, Headphones.Pitch(headphones.Hear(1)), 3f);
    }

    [Fact]
    public void A_mixer_dampens_its_group_until_it_is_cleared()
    {
        Headphones headphones = new();
        MemorySource content = new() { ["builtin/Main.asset"] = """{ "type": "AudioMixer", "LowPassFilterFreq": 18000 }""" };
        using TestHost host = new(new HostOptions { Content = content, Sound = headphones });
        AudioMixer mixer = (AudioMixer)Assets.BuiltIn.Load("builtin/Main.asset")!;
        AudioSource source = Source();
        source.Clip = new AudioClip(
            [.. Enumerable.Range(0, SoundMixer.Rate).Select(i => MathF.Sin(2 * MathF.PI * 4000 * i / SoundMixer.Rate))]);
        source.Group = mixer;
        source.Loop = true;
        source.Play();
        float open = Headphones.Loudness(headphones.Hear(0.5f));
        mixer.SetFloat("LowPassFilterFreq", 300);
        // Lets the filter settle, so that the next half second measures only its final state.
        headphones.Hear(0.5f);
        Assert.InRange(Headphones.Loudness(headphones.Hear(0.5f)), 0, open * 0.02f);
        mixer.Clear("LowPassFilterFreq");
        Assert.True(mixer.GetFloat("LowPassFilterFreq", out float own));
        Assert.Equal(18000, own);
        headphones.Hear(0.5f);
        Assert.Equal(open, Headphones.Loudness(headphones.Hear(0.5f)), 0.02f);
        Assert.False(mixer.GetFloat("Reverb", out _));
    }

    [Fact]
    public void Playing_allocates_nothing()
    {
        Headphones headphones = new();
        using TestHost host = new(new HostOptions { Content = new MemorySource(), Sound = headphones });
        AudioSource source = Source();
        source.Clip = Tone(0.01f, 1);
        float[] buffer = new float[2048];
        // Runs once before the measurement, so that what is allocated only on first use does not
        // count.
        Play();
        Assert.Equal(0, Garbage.Of(Play));

        void Play()
        {
            source.Play();
            source.PlayOnce(source.Clip);
            SoundMixer.Current.Mix(buffer);
        }
    }

    private static AudioSource Source(float level = 0)
    {
        AudioSource source = new Node("Source").Add<AudioSource>();
        source.Clip = level == 0 ? new AudioClip(Second) : Tone(1, level);
        return source;
    }

    /// <summary>A sound that is one level from end to end.</summary>
    private static AudioClip Tone(float seconds, float level) => new([.. Enumerable.Repeat(level, (int)(seconds * SoundMixer.Rate))]);
}
