namespace Varnel.Base;

public abstract partial class SettingsBase
{
    private bool launchCounted;

    /// <summary>Brings loaded data up to date and opens the first session, unless the player's consent is still awaited.</summary>
    public void saveDataLoaded(bool justLaunched, bool saveChanged, bool waitingForConsent)
    {
        GameLog.Write(this, "saveDataLoaded justLaunched " + justLaunched + " " + saveChanged + " " + waitingForConsent);
        if (DataHandler.instance == null) return;
        DataHandler data = DataHandler.instance;
        if (justLaunched || saveChanged)
        {
            int version = data.userData.getInt(SaveItemId.Version);
            if (data.initUserData(version) != version) saveChanged = true;
            // The player's energy and timers count by the values that the server and his test group give.
            if (justLaunched) ApplyServerValues();
            data.checkUserData();
        }
        if (saveChanged)
        {
            data.loadMissions();
            data.SaveInBackground();
        }
        if (!waitingForConsent) BeginSession(data);
    }

    private static void ApplyServerValues()
    {
        if (!Settings.Networking || PacketHandler.instance == null) return;
        PacketHandler.instance.clientConfigsApplied = true;
        PacketHandler.instance.ApplyAllClientConfigs();
    }

    private void BeginSession(DataHandler data)
    {
        if (!data._sessionOpenOnce)
        {
            data._sessionOpenOnce = true;
            data.OpenSession();
        }
        if (launchCounted) return;
        launchCounted = true;
        Run(CountLaunch(data));
    }

    private static IEnumerator<Wait> CountLaunch(DataHandler data)
    {
        yield return Wait.NextFrame;
        data.userData.addInt(SaveItemId.LaunchCount, 1);
        data.SaveInBackground();
    }
}
