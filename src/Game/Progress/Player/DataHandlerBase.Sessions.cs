namespace Varnel.Base;

// A session lasts from the start, or the window's return, until the window is gone.
public abstract partial class DataHandlerBase
{
    private bool _sessionOpen;

    /// <summary>The save has been loaded, and from now on each return of the window opens a session.</summary>
    public bool _sessionOpenOnce { get; set; }

    protected bool IsSessionOpen => _sessionOpen;

    /// <summary>The time by the player's clock: his day begins at his midnight.</summary>
    protected DateTime PlayerDate
    {
        get
        {
            DateTime now = GetCurrentDateTime();
            SettingsBase.OffsetDateTime(ref now);
            return now;
        }
    }

    /// <summary>
    /// The last login by the player's clock. In a session over midnight it is the beginning of the last day. From 2038 on the saved
    /// number is below 0.
    /// </summary>
    protected DateTime LastLogin
    {
        get => DateTime.UnixEpoch.AddSeconds((uint)userValueStore.getInt(SaveItemId.Time_LastLogin));
        set => userValueStore.setInt(SaveItemId.Time_LastLogin, Tools.SecondsSinceEpoch(value));
    }

    public void OpenSession()
    {
        (DateTime now, DateTime lastLogin) = (PlayerDate, LastLogin);
        userValueStore.addInt(SaveItemId.SessionCount, 1);
        // The end of the last session has counted what the run will count once more.
        Main.instance.Live()?.RuntimeStatisticsBaseValues.CommitRunStatistics(clear: false, subtract: true);
        _sessionOpen = true;
        userValueStore.setInt(SaveItemId.Time_SessionStart, GetCurrentSeconds());
        LastLogin = now;
        GameLog.ExceptionsToLog = 10;
        OnSessionOpened(now, lastLogin);
        BeginServerSession();
    }

    /// <summary>Called when a session begins, with times by the player's own clock.</summary>
    protected virtual void OnSessionOpened(DateTime now, DateTime lastLogin) { }

    protected virtual void OnSessionClosed(int durationSeconds) { }

    /// <summary>The window is gone, whether or not a session was open.</summary>
    protected virtual void OnSessionPaused() { }

    protected override void OnPause(bool paused) => OnApplicationPause(paused);
    protected override void OnQuit() => OnApplicationQuit();

    /// <summary>Whoever turns to another program may leave this one open until the system ends it.</summary>
    protected override void OnFocus(bool focused)
    {
        if (!focused && _sessionOpen) SaveInBackground();
    }

    public void OnApplicationPause(bool paused)
    {
        if (Settings.Networking) ForgetInternetAccess();
        if (!paused)
        {
            MainBase.RecordMainThread();
            // Meanwhile the player may have changed his system's settings.
            MainBase.GetCurrentCultureString();
        }

        if (Main.instance.Live()?._ignoreApplicationPause == true)
        {
            if (paused) savePlayerData(quitting: false, clearRunStatistics: false, commitRunStatistics: false, async: false,
                sendToServer: true, disconnect: false);
        }
        else if (paused)
        {
            CloseSession(quitting: false);
            OnSessionPaused();
        }
        else if (_sessionOpenOnce && !_sessionOpen) Resume();
    }

    public void OnApplicationQuit()
    {
        MainBase.quitting = true;
        if (Main.instance != null) Main.instance.menuIsLoading = true;
        CloseSession(quitting: true);
        if (Settings.Networking) HoldConnection();
        DatabaseBase._instance.Live()?.OnApplicationQuitExternal();
    }

    private void Resume()
    {
        OpenSession();
        SaveInBackground();
        if (Settings.Networking) Reconnect();
    }

    private void CloseSession(bool quitting)
    {
        if (!_sessionOpen) return;
        int now = GetCurrentSeconds(), start = userValueStore.getInt(SaveItemId.Time_SessionStart);
        // The clock may have been set back meanwhile.
        int duration = start == 0 ? 0 : Math.Max(now - start, 0);
        userValueStore.setInt(SaveItemId.Time_SessionEnd, now);
        userValueStore.addInt(SaveItemId.Time_TotalInGame, duration);
        userValueStore.setInt(SaveItemId.Time_SessionStart, now);
        try
        {
            savePlayerData(quitting, clearRunStatistics: quitting, commitRunStatistics: true, async: false, sendToServer: true,
                disconnect: true);
            OnSessionClosed(duration);
        }
        catch (Exception e) { GameLog.LogException(GetType(), e); }
        _sessionOpen = false;
    }
}
