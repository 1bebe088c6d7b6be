namespace Engine;

/// <summary>Readers of ".sound", ".wav" and ".mp3".</summary>
internal static class AudioContent
{
    /// <summary>What lasts so many seconds holds up nothing that is loaded after it.</summary>
    private const float LongSound = 10;

    public static void Register(ISoundDecoder? decoder)
    {
        Add(".sound", static file => new RecipeReader(file.Doc).Read().Play());
        Add(".wav", static file => WavFile.Read(file.Bytes));
        Add(".mp3", file => decoder?.Decode(file.Bytes, out int channels, out int rate) is { } samples
            ? new SoundData(samples, channels, rate) : throw new FormatException("the MP3 file cannot be read"));
        ContentReaders.AddPacking(".sound", static file => WavFile.Write(new RecipeReader(file.Doc).Read().Play()));
    }

    private static void Add(string ending, Func<ContentFile, SoundData> decode) =>
        ContentReaders.Add(ending, static file => new AudioClip((SoundData)file.Decoded!), file =>
        {
            SoundData sound = decode(file);
            // What takes long belongs in the background, and is not worth doing where nobody listens.
            if (!SoundMixer.Current.IsHeard) return sound;
            if (sound.Length < LongSound) _ = sound.Samples;
            else Work.Start("sound", () => _ = sound.Samples);
            return sound;
        });
}
