namespace Game;

/// <summary>This part is what the game supplies.</summary>
public abstract partial class NetworkPacketHandler
{
    /// <summary>The version of the protocol that this game speaks.</summary>
    public abstract short networkVersion { get; }
    public abstract long getProjectUniqueId();
    public abstract long getMainAccountId();
    public abstract string getMainAccountPass();

    /// <summary>Sees the transport's messages before the handler acts on them.</summary>
    protected abstract void onNetworkMessages(List<QueuedMessage> messages);

    /// <summary>Forgets the session with the server.</summary>
    public abstract void reset();

    // How a login ends, with the server's answer.
    public abstract void registerOk(LoginClientPacket packet);
    public abstract void loginOk(LoginClientPacket packet);
    public abstract void loginFailed_wrongPass(LoginClientPacket packet);
    public abstract void serverInMaintenanceMode(LoginClientPacket packet);

    public abstract string clientConfigTypeToString(ClientConfigType type);
    public abstract void ApplyAllClientConfigs();
    protected abstract void _applyClientConfig(ClientConfigRow config);
}
