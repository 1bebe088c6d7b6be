namespace Game;

/// <summary>The effects whose sounds are loaded at the start.</summary>
public sealed class AudioBaseAsset : DataAsset
{
    public SoundEffectId[] effectClips = [];
}
