namespace Engine;

/// <summary>A sound that sources play.</summary>
public sealed class AudioClip : Asset
{
    internal AudioClip(SoundData data) => Data = data;

    /// <param name="samples">From −1 to 1, of all channels in turn.</param>
    public AudioClip(float[] samples, int channels = 1, int rate = SoundMixer.Rate) : this(new SoundData(samples, channels, rate)) { }

    /// <summary>In seconds.</summary>
    public float Length => Data.Length;

    internal SoundData Data { get; }
}
