namespace Engine;

/// <summary>Reads sound files that the engine cannot read by itself. Called from any thread.</summary>
public interface ISoundDecoder
{
    /// <summary>Fills the clip from an MP3 file; false when it cannot be read.</summary>
    bool Decode(byte[] file, AudioClip into);
}
