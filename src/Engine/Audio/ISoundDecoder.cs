namespace Engine;

/// <summary>Reads sound files that the engine cannot read by itself. Called from any thread.</summary>
public interface ISoundDecoder
{
    /// <summary>The samples of an MP3 file, from −1 to 1 and of all channels in turn; null when it cannot be read.</summary>
    float[]? Decode(byte[] file, out int channels, out int rate);
}
