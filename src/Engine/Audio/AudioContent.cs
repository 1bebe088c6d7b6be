namespace Engine;

/// <summary>Readers of ".sound", ".wav" and ".mp3".</summary>
internal static class AudioContent
{
    public static void Register() { }
}
