/*
 * Joins a PlayerHost, which has the save and the game's objects, with a NetworkHost that speaks
 * with the given server. The constructor begins the player first, then sets the account, and
 * starts the network last, so that the first login already uses them. Tests change Coins, call
 * Save and let time pass with Until.
 */
namespace Game.Tests;

/// <summary>A player with a save on his disk who speaks with a server.</summary>
internal sealed class OnlinePlayer : IDisposable
{
    private readonly PlayerHost player;
    private readonly NetworkHost network;
    private bool wasConnected;

    /// <param name="account">For a device that knows nothing but who the player is.</param>
    public OnlinePlayer(GameServer server, string? folder = null, (long Id, string Password)? account = null)
    {
        player = new PlayerHost(folder).Begin();
        player.Loader.FirstLoadDone = true;
        // Replaces whatever account Begin has left, and must happen before the network starts.
        if (account is var (id, password)) (MainBase.account.accountId, MainBase.account.password) = (id, password);
        network = new NetworkHost(server.Peer, player);
        // Configurations wait while a run lasts; in the menu they are applied.
        Main.instance!.SetGameState(GameState.MainMenu);
        network.Client.setNewServer("127.0.0.1", server.Peer.Port, "", 0);
        network.Client.startCheckingNetwork();
    }

    public PacketHandler Handler => network.Handler;
    public NetworkClient Client => network.Client;
    public TestHost Host => player.Host;
    public GeneralConfigsAsset Configs => player.Configs;
    public string SavedGeneration => player.SavedGeneration;

    public int Coins
    {
        get => player.Int(SaveItemId.Coins);
        set => player.Saved.setInt(SaveItemId.Coins, value);
    }

    public void Save()
    {
        // Does not wait for the server; a test that needs the save there waits with Until.
        player.Player.SaveInBackground();
        Host.Frame();
    }

    /// <summary>Without the pause between two connections.</summary>
    public void Until(Func<bool> condition) => network.Until(() =>
    {
        // Acts just in the step from connected to not connected, so the first attempt and repeated
        // failures keep their usual pace.
        if (wasConnected && !Client.connected) Client.timeSinceLastConnectTry = 6;
        wasConnected = Client.connected;
        return condition();
    });

    public void Dispose() => network.Dispose();
}
