/*
 * Tests the check on how loud sounds are. The first test describes sounds as text with a stated
 * loudness, the second writes a wave file byte by byte, and both hand the content to Check, which
 * returns the faults for one code.
 */
namespace Game.Tests;

public sealed class LoudnessRuleTests
{
    /// <summary>
    /// The right loudness depends on the name: -18 suits Stop but is too loud for Click and for a
    /// loop, while -22 suits Click and loses Stop.
    /// </summary>
    [Theory]
    [InlineData("Effect/Stop", -18, true)]
    [InlineData("Effect/Stop", -22, false)]
    [InlineData("Effect/Click", -22, true)]
    [InlineData("Effect/Click", -18, false)]
    [InlineData("Loop/Wind", -18, false)]
    [InlineData("Music/Menu", -10, true)]
    public void Names_effects_that_stand_out_or_are_lost(string name, int loudness, bool isRight)
    {
        string[] faults = Check(new MemorySource
        {
            ["resources/Audio/" + name + ".sound"] =
                $$"""{ "length": 0.5, "loudness": {{loudness}}, "layers": [ { "wave": "sine", "pitch": 440 } ] }""",
        });
        Assert.Equal(isRight, faults.Length == 0);
        Assert.All(faults, fault => Assert.Contains(name, fault, StringComparison.Ordinal));
    }

    [Theory]
    [InlineData(0, "its loudness")]
    [InlineData(short.MaxValue, "full scale")]
    public void Names_silence_and_samples_at_full_scale(short sample, string text)
    {
        const int Rate = 44100, Samples = 1000;
        using MemoryStream file = new();
        using BinaryWriter writer = new(file);
        // The bytes go out as they are. Writing a string instead would put its length in front and
        // spoil the header.
        writer.Write("RIFF"u8);
        // Size of what follows: 4 bytes for WAVE, 24 for the format chunk, 8 for the data chunk's
        // head, then the samples. For 1000 samples of 2 bytes that is 2036.
        writer.Write(36 + Samples * 2);
        writer.Write("WAVEfmt "u8);
        writer.Write(16);
        // Plain samples, one channel.
        writer.Write((short)1);
        writer.Write((short)1);
        writer.Write(Rate);
        // Bytes per second, then bytes per sample frame and bits per sample. The three must agree
        // with one channel of 16 bits.
        writer.Write(Rate * 2);
        writer.Write((short)2);
        writer.Write((short)16);
        writer.Write("data"u8);
        writer.Write(Samples * 2);
        for (int i = 0; i < Samples; i++) writer.Write(sample);
        MemorySource content = new();
        content.Add("resources/Audio/Effect/Stop.wav", file.ToArray());
        Assert.Contains(Check(content), fault => fault.Contains(text, StringComparison.Ordinal));
    }

    private static string[] Check(MemorySource content)
    {
        using TestHost host = new(content, typeof(ResLoad).Assembly);
        return TestHost.CheckContent("C088");
    }
}
