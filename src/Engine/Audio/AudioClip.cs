namespace Engine;

/// <summary>A sound: samples from −1 to 1, channel by channel in turn.</summary>
public sealed class AudioClip : Asset
{
    public float[] Samples { get; internal set; } = [];
    public int Channels { get; internal set; } = 1;
    public int Rate { get; internal set; } = 44100;
    public float Length => Samples.Length / (float)(Channels * Rate);
}
