/*
 * Checks that a fault during mixing is reported and leaves silence, instead of ending the program.
 */
namespace Desktop.Tests;

public sealed class SoundOutputTests
{
    [Fact]
    public void A_fault_while_sounds_are_mixed_ends_the_sound_and_not_the_program()
    {
        using TestHost host = new();
        SoundMixer mixer = new() { IsHeard = true };
        // The sound claims a length of 100 but delivers an empty array, so reading it throws.
        mixer.Start(new SoundChannel(), new SoundData(100, 1, SoundMixer.Rate, static () => []), 1, once: true);
        SoundOutput.Playing = mixer;
        float[] samples = new float[200];
        // Filled twice, yet one error is expected: the faulty sound must not be tried again.
        for (int asked = 0; asked < 2; asked++) SoundOutput.Fill(samples);
        Assert.IsType<IndexOutOfRangeException>(Assert.Single(host.TakeErrors()));
        Assert.All(samples, static sample => Assert.Equal(0, sample));
    }
}
