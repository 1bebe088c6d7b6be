namespace Game;

public enum ClientEvent
{
    /// <summary>A video is about to take the player away from the game, and will bring him back.</summary>
    ReturnGame = 0,
    ShowBanner = 1,
    HideBanner = 2,
    ShowInter = 3,
    ShowVideo = 4,
    ShowBigNative = 5,
}

public interface IClientEventListener
{
    void OnClientEventHandler(ClientEvent clientEvent, object[] arguments);
}

/// <summary>Tells whoever wants to know what happens to adverts.</summary>
public sealed class ClientEventRegistry : Singleton<ClientEventRegistry>
{
    private readonly Dictionary<ClientEvent, List<IClientEventListener>> listeners = [];

    public void AddListener(ClientEvent clientEvent, IClientEventListener listener)
    {
        if (!listeners.TryGetValue(clientEvent, out List<IClientEventListener>? list)) listeners[clientEvent] = list = [];
        if (list.Contains(listener))
            Log.Info($"The listener({listener}) has been registered for Client Event({clientEvent}).");
        else list.Add(listener);
    }

    public void RemoveListener(ClientEvent clientEvent, IClientEventListener listener)
    {
        if (listeners.TryGetValue(clientEvent, out List<IClientEventListener>? list)) list.Remove(listener);
    }

    /// <summary>The listener that came last hears first. Listeners can leave meanwhile, and take others with them.</summary>
    public void Dispatch(ClientEvent clientEvent, object[] arguments)
    {
        if (!listeners.TryGetValue(clientEvent, out List<IClientEventListener>? list)) return;
        foreach (IClientEventListener listener in list.AsEnumerable().Reverse().ToArray())
            if (list.Contains(listener)) listener.OnClientEventHandler(clientEvent, arguments);
    }
}
