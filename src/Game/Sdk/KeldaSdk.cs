namespace Game;

/// <summary>The one way to the channel that publishes the game: adverts, login, reports.</summary>
public sealed partial class KeldaSdk : Component
{
    private static KeldaSdk? _instance;

    /// <summary>Made on first use.</summary>
    public static KeldaSdk Instance
    {
        get
        {
            if (_instance != null) return _instance;
            Node node = new("KeldaSdk") { Persistent = true };
            return _instance = node.Add<KeldaSdk>();
        }
    }

    public static bool HasInstance => _instance != null;
    public static void SetInstanceNull() => _instance = null;
}
