namespace Varnel.Base;

public abstract partial class DataHandlerBase
{
    private const int MostChecksOfSends = 60;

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

    protected virtual void SendSaveToServer(int version, byte[] data, int timestamp) { }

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

    /// <summary>The connection may be closed next, or the whole application.</summary>
    private static void WaitForSends()
    {
        for (int i = 0; i < MostChecksOfSends && NetworkClient.instance.Live()?.hasUnsentData == true; i++) Thread.Sleep(1);
    }

    private static void Disconnect()
    {
        if (NetworkPacketHandler.instance != null)
        {
            NetworkPacketHandler.instance.disconnect();
            NetworkPacketHandler.instance.reset();
        }
        if (NetworkClient.instance != null) NetworkClient.instance.timeSinceLastConnectTry = 0;
    }
}
