namespace Engine;

public static class Audio
{
    /// <summary>Over all sounds, from 0 to 1.</summary>
    public static float Volume { get => SoundMixer.Current.Volume; set => SoundMixer.Current.Volume = value; }
}
