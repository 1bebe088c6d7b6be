namespace Game;

/// <summary>
/// This part keeps what the server has configured: the server lists its versions, the client asks for those that it lacks and stores
/// them.
/// </summary>
public abstract partial class NetworkPacketHandler
{
    private const float SecondsForConfigs = 5;

    /// <summary>Takes a list, or the content that was asked for.</summary>
    private void handlePacket_ClientConfigs(ClientConfigsPacket packet)
    {
        if (!clientConfigsReceived && clientConfigsRequested)
        {
            storeClientConfigs(packet);
            return;
        }
        ClientConfigEntry[] wanted = [.. packet.configs.Where(IsWanted)];
        clientConfigsRequested = true;
        clientConfigsReceived = wanted.Length == 0;
        if (clientConfigsReceived) return;
        if (canSendPackets) send(new ClientConfigsPacket { configs = wanted });
        customTimeoutList.addTimeout(SecondsForConfigs, LoginStep.RequestClientConfigs);
    }

    private bool IsWanted(ClientConfigEntry config)
    {
        if (config.configType is <= ClientConfigType.None or >= ClientConfigType.MAX) return false;
        string name = clientConfigTypeToString(config.configType);
        if (DatabaseBase._instance!.findClientConfig(name) is not ClientConfigRow stored) return config.version != 0 && config._id != 0;
        if (stored.version != config.version || stored.id != config._id) return true;
        GameLog.Write(this, GameLogLevel.DNetwork, $"client config up to date {name} {config.version}.{config._id}");
        return false;
    }

    private void storeClientConfigs(ClientConfigsPacket packet)
    {
        foreach ((short version, short id, ClientConfigType type, byte[] data) in packet.configs)
            storeClientConfig(clientConfigTypeToString(type), Convert.ToBase64String(data), version, id);
        clientConfigsReceived = true;
        clientConfigsApplied = false;
        customTimeoutList.removeTimeouts(LoginStep.RequestClientConfigs);
    }

    private static void storeClientConfig(string name, string base64Data, short version, short id)
    {
        DatabaseBase database = DatabaseBase._instance!;
        if (database.findClientConfig(name) is not ClientConfigRow stored)
        {
            database.createClientconfig(new ClientConfigRow(-1, version, id, name, base64Data), execute: true);
            return;
        }
        stored.version = version;
        stored.id = id;
        stored.data = base64Data;
        stored._applied = 0;
        database.updateClientconfig(stored, execute: true);
    }

    /// <summary>Applies a configuration once after it has come. A damaged one must not keep the game from starting.</summary>
    protected void applyClientConfig(ClientConfigRow config)
    {
        if (config._applied != 0) return;
        config._applied = 1;
        try { _applyClientConfig(config); }
        catch (Exception e) { GameLog.LogException(GetType(), e); }
    }
}
