/*
 * Checks WavFile by writing a sound and reading it back, by reading files put together byte by
 * byte, and by handing it input it must refuse with a FormatException. The first two compare
 * against the same Samples through Near, each with an error that suits the sample size.
 */
using System.Text;

namespace Engine.Tests.Sounds;

public sealed class WavTests
{
    private static readonly float[] Samples = [0, 0.5f, -0.5f, 0.25f, -1, 0.999f];

    [Fact]
    public void A_sound_reads_back_as_it_was_written()
    {
        SoundData read = WavFile.Read(WavFile.Write(new SoundData(Samples, 2, 22050)));
        Assert.Equal((3, 2, 22050), (read.Frames, read.Channels, read.Rate));
        Near(read.Samples, 1e-4f);
    }

    [Theory]
    [InlineData(1, 8, 0.01f)]
    [InlineData(1, 16, 1e-4f)]
    [InlineData(1, 24, 1e-5f)]
    [InlineData(1, 32, 1e-5f)]
    [InlineData(3, 32, 1e-7f)]
    public void Files_of_other_programs_are_read(short kind, short bits, float by)
    {
        MemoryStream file = new();
        using BinaryWriter to = new(file);
        to.Write("RIFF????WAVE"u8);
        to.Write("LIST"u8);
        to.Write(3);
        // Three bytes of content and one of padding, as chunks start at even offsets; the reader
        // must step over both.
        to.Write([1, 2, 3, 0]);
        to.Write("fmt "u8);
        to.Write(16);
        to.Write(kind);
        to.Write((short)1);
        to.Write(44100);
        to.Write(44100 * bits / 8);
        to.Write((short)(bits / 8));
        to.Write(bits);
        to.Write("data"u8);
        to.Write(Samples.Length * bits / 8);
        foreach (float sample in Samples)
        {
            // Scales to the largest whole number of the size, 127 for 8 bits: 0.5 becomes 64,
            // stored as 192, since 8-bit samples are unsigned around 128.
            double whole = Math.Round(sample * (Math.Pow(2, bits - 1) - 1));
            if (kind == 3) to.Write(sample);
            else if (bits == 8) to.Write((byte)(whole + 128));
            else to.Write(BitConverter.GetBytes((int)whole).AsSpan(0, bits / 8));
        }
        Near(WavFile.Read(file.ToArray()).Samples, by);
    }

    [Theory]
    [InlineData("")]
    [InlineData("RIFF????WAVE")]
    [InlineData("RIFF????WAVEfmt \u0010\0\0\0\u0002\0\u0001\0")]
    [InlineData("ID3, some other kind of sound")]
    public void Anything_else_is_refused(string file) => Assert.Throws<FormatException>(() => WavFile.Read(Encoding.Latin1.GetBytes(file)));

    private static void Near(float[] read, float by)
    {
        Assert.Equal(Samples.Length, read.Length);
        for (int i = 0; i < read.Length; i++) Assert.Equal(Samples[i], read[i], by);
    }
}
