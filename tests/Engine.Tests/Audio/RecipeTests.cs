/*
 * Checks that sound recipes written as JSON turn into the samples they describe. Read parses a
 * recipe and plays it into a SoundData, Play hands on its samples alone, and Headphones measures
 * their loudness and pitch. The last test goes through the content store instead, where recipes
 * and wave files are loaded alike.
 */
namespace Engine.Tests.Sounds;

public sealed class RecipeTests
{
    /// <summary>
    /// A test swaps the noise for a sine with Replace, so the word must not turn up elsewhere in
    /// this text.
    /// </summary>
    private const string Jump = """
        { "length": 0.28, "layers": [
            { "wave": "triangle", "pitch": [[0, 330], [0.28, 880]], "gain": [[0, 0], [0.02, 0.8], [0.28, 0]] },
            { "wave": "noise", "band": [[0, 900], [0.28, 3000]], "gain": [[0, 0.2], [0.15, 0]] } ] }
        """;

    [Fact]
    public void A_recipe_rises_and_dies_away_as_it_says_and_always_alike()
    {
        float[] samples = Play(Jump);
        Assert.Equal(0.28f, samples.Length / (float)SoundMixer.Rate, 1e-3f);
        Assert.Equal(samples, Play(Jump));
        // Noise crosses zero at random and would spoil the count that Pitch makes.
        float[] tone = Play(Jump.Replace("noise", "sine"));
        Assert.InRange(Headphones.Pitch(tone[1000..3000]), 330, 450);
        Assert.InRange(Headphones.Pitch(tone[9000..11000]), 700, 880);
        Assert.InRange(MathF.Abs(samples[0]), 0, 0.1f);
        Assert.InRange(samples[^100..].Max(MathF.Abs), 0, 0.02f);
    }

    [Theory]
    [InlineData("sine")]
    [InlineData("triangle")]
    [InlineData("square")]
    [InlineData("saw")]
    [InlineData("pluck")]
    [InlineData("bell")]
    public void Every_wave_is_in_tune_and_within_its_limits(string wave)
    {
        float[] samples = Play($$"""{ "length": 1, "layers": [ { "wave": "{{wave}}", "pitch": 330, "cut": 400 } ] }""");
        // Pitch counts the rises through zero, so overtones strong enough to add some would read
        // as a higher tone. The first samples are left out.
        Assert.Equal(330, Headphones.Pitch(samples[4410..22050]), 4f);
        Assert.InRange(samples.Max(MathF.Abs), 0.1f, 1);
    }

    [Fact]
    public void Notes_come_in_time_and_last_as_long_as_they_are_held()
    {
        // Half a second to a step.
        float[] samples = Play("""
            { "tempo": 60, "voices": { "flute": [ { "wave": "sine", "release": 0.02 } ] },
              "tracks": [ { "voice": "flute", "step": 0.5, "at": 1, "repeat": 2, "notes": "A4 . - | A5 -" } ] }
            """);
        Assert.Equal(6, samples.Length / (float)SoundMixer.Rate, 1e-3f);
        // One entry for each half second: two are silent because the track begins at beat 1, then
        // the five steps of the notes come twice. The dot holds A4, the dash is silent and the bar
        // takes no time. Twelve halves make the 6 seconds.
        float[] expected = [0, 0, 440, 440, 0, 880, 0, 440, 440, 0, 880, 0];
        for (int i = 0; i < expected.Length; i++)
        {
            // Keeps 0.1 seconds away from both ends of the step, where notes set in and fade.
            float[] middle = samples[(int)((i * 0.5f + 0.1f) * SoundMixer.Rate)..(int)((i * 0.5f + 0.4f) * SoundMixer.Rate)];
            Assert.Equal(expected[i], Headphones.Loudness(middle) < 1e-3f ? 0 : Headphones.Pitch(middle), 5f);
        }
    }

    [Theory]
    // A tone as loud as it is asked to be, a knock that has to be higher for it, and one that cannot be so loud.
    [InlineData(1000, 1, -20, -20, 0.14f)]
    [InlineData(1000, 0.05f, -20, -20, 0.28f)]
    [InlineData(1000, 0.01f, -6, -16.5f, 0.95f)]
    // The ear misses a part of low tones, and hears high ones well.
    [InlineData(50, 1, -20, -20, 0.24f)]
    [InlineData(4000, 1, -20, -20, 0.1f)]
    public void A_sound_is_as_loud_as_asked_but_never_at_full_scale(int pitch, float length, int wanted, float loudness, float peak)
    {
        // Written invariantly, since a culture with decimal commas would break the JSON.
        AudioClip clip = new(Read(string.Create(CultureInfo.InvariantCulture,
            $$"""{ "length": {{length}}, "loudness": {{wanted}}, "layers": [ { "wave": "sine", "pitch": {{pitch}} } ] }""")));
        Assert.Equal(loudness, clip.Loudness, 1f);
        // A sine with a root mean square of 0.1, which is -20 decibels, peaks at 0.1 * 1.414,
        // about 0.14. The shortest knock stops at a peak of 0.95 and so gets to -16.5, not to the
        // -6 asked for.
        Assert.Equal(peak, clip.Peak, 0.02f);
    }

    [Theory]
    [InlineData("""{ "length": 2, "loop": true, "layers": [ { "wave": "noise", "band": 300, "gain": 0.5 } ] }""")]
    [InlineData("""
        { "length": 2, "loop": true, "tempo": 60, "echo": [[0.3, 0.5]], "voices": { "string": [ { "wave": "pluck", "release": 2 } ] },
          "tracks": [ { "voice": "string", "notes": "C4 G4", "pan": 0.5 } ] }
        """)]
    public void A_loop_has_no_seam(string recipe)
    {
        SoundData sound = Read(recipe);
        float[] samples = [.. sound.Samples.Where((_, i) => i % sound.Channels == 0)];
        // What rings on past the end, such as the pluck with its release of 2 and its echo, must
        // not lengthen the loop.
        Assert.Equal(2 * SoundMixer.Rate, samples.Length);
        // Puts the end before the beginning, as a loop plays them, so the join is among the steps
        // that 0.25 limits.
        float[] around = [.. samples[^2000..], .. samples[..2000]];
        float seam = MathF.Abs(samples[0] - samples[^1]);
        float step = around.Zip(around.Skip(1)).Max(pair => MathF.Abs(pair.First - pair.Second));
        Assert.True(seam <= step && step < 0.25f, "a step of " + step);
        // What began last still sounds at the beginning.
        Assert.True(Headphones.Loudness(samples[..400]) > 0.02f);
    }

    [Theory]
    [InlineData("""{ "layers": [ { "wave": "sine" } ] }""", "length")]
    [InlineData("""{ "length": 1, "layers": [ { "wave": "violin" } ] }""", "wave")]
    [InlineData("""{ "length": 1, "layers": [ { "wave": "sine", "volume": 1 } ] }""", "volume")]
    [InlineData("""{ "length": 1, "tempo": 90, "tracks": [ { "voice": "lead", "notes": "C4" } ] }""", "lead")]
    [InlineData("""{ "length": 1, "tempo": 90, "voices": { "lead": [] }, "tracks": [ { "voice": "lead", "notes": "C4 H4" } ] }""", "H4")]
    [InlineData("""{ "length": 1, "voices": { "lead": [] }, "tracks": [ { "voice": "lead", "notes": "C4" } ] }""", "tempo")]
    public void What_makes_no_sense_is_named(string recipe, string reason) =>
        Assert.Contains(reason, Assert.Throws<DocException>(() => Read(recipe)).Reason, StringComparison.Ordinal);

    [Fact]
    public void Content_has_recipes_and_files_under_the_same_kind_of_name_and_packs_recipes()
    {
        MemorySource content = new() { ["builtin/Jump.sound"] = Jump };
        content.Add("builtin/Land.wav", WavFile.Write(Read(Jump)));
        using TestHost host = new(content);
        // Jump exists as a recipe alone, yet it is asked for as a .wav.
        AudioClip jump = (AudioClip)Assets.BuiltIn.Load("builtin/Jump.wav")!, land = (AudioClip)Assets.BuiltIn.Load("builtin/Land.wav")!;
        Assert.Equal((0.28f, 0.28f), (MathF.Round(jump.Length, 3), MathF.Round(land.Length, 3)));
        byte[] packed = ContentStore.Current.Packings[".sound"](ContentStore.Current.Open("builtin/Jump.sound"));
        // Both sides have been through WavFile once, so its rounding is the same and the samples
        // can be compared exactly.
        Assert.Equal(land.Data.Samples, WavFile.Read(packed).Samples);
    }

    private static SoundData Read(string recipe) => new RecipeReader(Doc.Parse("Test.sound", recipe)).Read().Play();
    /// <summary>
    /// Tests that work out a length or pitch from this need a recipe of one channel, as several lie
    /// interleaved.
    /// </summary>
    private static float[] Play(string recipe) => Read(recipe).Samples;
}
