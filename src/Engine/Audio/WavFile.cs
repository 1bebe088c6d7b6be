/*
 * Turns the bytes of a WAV file into samples around the range −1 to 1 and back, all in memory.
 * Read walks the file's parts, keeps the format and the data, refuses what it cannot decode and
 * only then has Sample convert value by value. Write puts a fixed head before 16-bit samples, so a
 * sound read with more bits loses precision on the way out.
 */
using System.Buffers.Binary;

namespace Engine;

/// <summary>Reads and writes sounds as WAV files without compression.</summary>
internal static class WavFile
{
    private const int Head = 44;
    private const ushort Whole = 1, Real = 3, Extended = 0xFFFE;

    /// <summary>Throws a <see cref="FormatException"/> for anything but samples of 8 to 32 bits.</summary>
    public static SoundData Read(byte[] file)
    {
        ReadOnlySpan<byte> rest = file;
        if (rest.Length < 12 || !rest.StartsWith("RIFF"u8) || !rest[8..].StartsWith("WAVE"u8))
            throw new FormatException("this is no WAV file");
        ReadOnlySpan<byte> format = default, data = default;
        for (rest = rest[12..]; rest.Length >= 8;)
        {
            // A size that claims more than is left is cut to what is there, so a file that breaks
            // off still gives the samples it has, and the slice below stays in range.
            uint size = Math.Min(BinaryPrimitives.ReadUInt32LittleEndian(rest[4..]), (uint)rest.Length - 8);
            ReadOnlySpan<byte> part = rest.Slice(8, (int)size);
            if (rest.StartsWith("fmt "u8)) format = part;
            if (rest.StartsWith("data"u8)) data = part;
            // Parts begin at even places.
            rest = rest[Math.Min(8 + part.Length + part.Length % 2, rest.Length)..];
        }
        if (format.Length < 16) throw new FormatException("the WAV file does not say how it is written");
        ushort kind = BinaryPrimitives.ReadUInt16LittleEndian(format), bits = BinaryPrimitives.ReadUInt16LittleEndian(format[14..]);
        // The extended form keeps its real kind further back. If the part is too short for that,
        // the kind stays Extended and is refused below.
        if (kind == Extended && format.Length >= 26) kind = BinaryPrimitives.ReadUInt16LittleEndian(format[24..]);
        int channels = BinaryPrimitives.ReadUInt16LittleEndian(format[2..]), rate = BinaryPrimitives.ReadInt32LittleEndian(format[4..]);
        bool known = kind == Whole && bits is 8 or 16 or 24 or 32 || kind == Real && bits == 32;
        if (!known || channels == 0 || rate <= 0) throw new FormatException("a WAV file has to hold plain samples");
        // Whole divisions drop an unfinished frame at the end: 10 bytes of 16-bit stereo give 10 /
        // 2 / 2 = 2 frames, and the last 2 bytes are ignored.
        int width = bits / 8, frames = data.Length / width / channels;
        float[] samples = new float[frames * channels];
        for (int i = 0; i < samples.Length; i++) samples[i] = Sample(data.Slice(i * width, width), kind == Real);
        return new SoundData(samples, channels, rate);
    }

    /// <summary>With 16 bits a sample.</summary>
    public static byte[] Write(SoundData sound)
    {
        float[] samples = sound.Samples;
        byte[] file = new byte[Head + samples.Length * 2];
        Span<byte> head = file;
        "RIFF"u8.CopyTo(head);
        BinaryPrimitives.WriteInt32LittleEndian(head[4..], file.Length - 8);
        "WAVEfmt "u8.CopyTo(head[8..]);
        BinaryPrimitives.WriteInt32LittleEndian(head[16..], 16);
        BinaryPrimitives.WriteUInt16LittleEndian(head[20..], Whole);
        BinaryPrimitives.WriteUInt16LittleEndian(head[22..], (ushort)sound.Channels);
        BinaryPrimitives.WriteInt32LittleEndian(head[24..], sound.Rate);
        // Bytes in a second: 44100 frames of 2 channels make 176400.
        BinaryPrimitives.WriteInt32LittleEndian(head[28..], sound.Rate * sound.Channels * 2);
        BinaryPrimitives.WriteUInt16LittleEndian(head[32..], (ushort)(sound.Channels * 2));
        BinaryPrimitives.WriteUInt16LittleEndian(head[34..], 16);
        "data"u8.CopyTo(head[36..]);
        BinaryPrimitives.WriteInt32LittleEndian(head[40..], samples.Length * 2);
        // Clamping comes first, as a louder sample would not fit into a short. 1 becomes 32767,
        // which Read divides by 32768, so it comes back slightly below 1.
        for (int i = 0; i < samples.Length; i++)
            BinaryPrimitives.WriteInt16LittleEndian(head[(Head + 2 * i)..],
                (short)MathF.Round(Math.Clamp(samples[i], -1, 1) * short.MaxValue));
        return file;
    }

    /// <summary>
    /// The width alone picks the case. 8 bits are unsigned around 128, so 0 gives −1; with 24 bits
    /// the signed top byte carries the sign, so FF FF FF is −1 before the division. Real samples
    /// pass unchanged and may exceed 1.
    /// </summary>
    private static float Sample(ReadOnlySpan<byte> bytes, bool real) => bytes.Length switch
    {
        1 => (bytes[0] - 128) / 128f,
        2 => BinaryPrimitives.ReadInt16LittleEndian(bytes) / 32768f,
        3 => (bytes[0] | bytes[1] << 8 | (sbyte)bytes[2] << 16) / 8388608f,
        _ => real ? BinaryPrimitives.ReadSingleLittleEndian(bytes) : BinaryPrimitives.ReadInt32LittleEndian(bytes) / 2147483648f,
    };
}
