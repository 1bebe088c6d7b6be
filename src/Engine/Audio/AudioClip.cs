namespace Engine;

/// <summary>A sound that sources play.</summary>
public sealed class AudioClip : Asset
{
    internal AudioClip(SoundData data) => Data = data;

    /// <param name="samples">From −1 to 1, of all channels in turn.</param>
    public AudioClip(float[] samples, int channels = 1, int rate = SoundMixer.Rate) : this(new SoundData(samples, channels, rate)) { }

    /// <summary>In seconds.</summary>
    public float Length => Data.Length;

    /// <summary>Whether it can be played at once. A piece of music may still be worked out when it has been loaded.</summary>
    public bool IsReady => Data.IsReady || !SoundMixer.Current.IsHeard;

    /// <summary>Of its loudest moment, in decibels: 0 would be the loudest square wave. Works out all samples.</summary>
    public float Loudness => SoundLevel.Of(Data.Samples, Data.Channels, Data.Rate);

    /// <summary>The highest of all samples, 1 at full scale.</summary>
    public float Peak => SoundLevel.Peak(Data.Samples);

    internal SoundData Data { get; }
}
