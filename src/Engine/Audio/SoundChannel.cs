namespace Engine;

/// <summary>What a source may change while its sounds play. The mixer reads it on the sound card's thread.</summary>
internal sealed class SoundChannel
{
    public volatile float Volume = 1;
    public volatile float Pitch = 1;
    public volatile bool Loop;
    public volatile bool Paused;
    public volatile SoundGroup? Group;
}
