namespace Engine;

public interface ISoundOutput
{
    /// <summary>False without a sound card; the frames then let the time of sounds pass.</summary>
    bool Start(SoundMixer mixer);
    void Stop();
}
