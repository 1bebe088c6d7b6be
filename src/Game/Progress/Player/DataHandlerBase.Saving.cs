namespace Varnel.Base;

public abstract partial class DataHandlerBase
{
    /// <summary>Saves what has changed since the last time. With <paramref name="async"/> the game goes on meanwhile.</summary>
    public void savePlayerData(bool quitting, bool clearRunStatistics, bool commitRunStatistics, bool async, bool sendToServer,
        bool disconnect)
    {
        if (commitRunStatistics)
            Main.instance.Live()?.RuntimeStatisticsBaseValues.CommitRunStatistics(clearRunStatistics, subtract: false);
        if (userValueStore.HasUnsavedChanges) Save(async, sendToServer && Settings.Networking);
        if ((quitting || disconnect) && Settings.Networking) Disconnect();
    }

    /// <summary>The usual save: the game goes on meanwhile.</summary>
    internal void SaveInBackground() => savePlayerData(quitting: false, clearRunStatistics: false, commitRunStatistics: false,
        async: true, sendToServer: true, disconnect: false);

    // What a player's progress asks of the network.
    protected virtual void SendSaveToServer(int version, byte[] data, int timestamp) { }
    /// <summary>Waits until the save is sent: the connection may be closed next, or the whole application.</summary>
    protected virtual void WaitForSends() { }
    protected virtual void Disconnect() { }
    protected virtual void BeginServerSession() { }
    protected virtual void ForgetInternetAccess() { }
    protected virtual void HoldConnection() { }
    protected virtual void Reconnect() { }

    private void Save(bool async, bool sendToServer)
    {
        byte[] data = userValueStore.serialize(out int version);
        int timestamp = Tools.getSecondsSinceEpoch();
        if (sendToServer) SendSaveToServer(version, data, timestamp);
        UpdateSaveDataJob job = userValueStore.createSaveDataJob(version, timestamp, data, execute: async);
        if (async) return;
        DatabaseBase._instance.Live()?.executeNonSelect(job, markDone: true);
        userValueStore.CheckSaved(job);
        if (sendToServer) WaitForSends();
    }
}
