namespace Game;

// What this channel does not offer: whoever asks is answered at once.
public sealed partial class KeldaSdk
{
    public static event Action? OnRecordCompleteEvent { add { } remove { } }

    public void ShowBanner(string sceneName) { }
}
