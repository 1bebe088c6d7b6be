namespace Game;

public sealed partial class DataHandler
{
    /// <summary>Seconds between a change and its save: what comes in one go is saved in one.</summary>
    private const float LongestUnsaved = 1;

    private float unsavedSeconds;

    /// <summary>The player's runs up to the beginning of this session. Nothing in the game asks for them yet.</summary>
    public int runCountSessionStart { get; private set; }

    protected override void OnSessionOpened(DateTime now, DateTime lastLogin)
    {
        BringBackFromFuture();
        runCountSessionStart = (int)userData.getStat(StatId.CountRuns);
        if (Main.instance != null) (Main.instance.onLowMemoryCount, Main.instance.onLowMemoryTime) = (0, 0);
        if (now.Date > lastLogin.Date) BeginDay();
        Main.instance.Live()?.CreateOrClearSessionStatistics();
    }

    private void BeginDay()
    {
        userData.addInt(SaveItemId.DaysAfterInstall, 1);
        userData.setInt(SaveItemId.CurrentFreeRunCheckpointsReached, 0);
        userData.setFlag(SaveFlagId.LoginRewardCollected, false);
        RandomizeNewDailyMissions(-1);
        userData.setInt(SaveItemId.DailyFailCount, 0);
        userData.setInt(SaveItemId.DailyHomeOpenedCount, 0);
        userData.setInt(SaveItemId.DailyLaunchCount, 0);
        userData.setFlag(SaveFlagId.ContinueWithAdOfferShowed, false);
        userData.setFlag(SaveFlagId.MenuBackgroundCharacterOfferShowed, false);
        userData.setFlag(SaveFlagId.DailyFirstBootDone, false);
        userData.addInt(Configs.shop.offersForcedDaysSaveValue, 1);
    }

    protected override void OnFrame()
    {
        if (!IsSessionOpen) return;
        CheckDay();
        SaveChanges();
    }

    /// <summary>A window can stay open for days. A run belongs to the day in which it began.</summary>
    private void CheckDay()
    {
        if (Main.instance.Live()?.RuntimeStatisticsValues.GameState == GameState.Game || PlayerDate.Date <= LastLogin.Date) return;
        LastLogin = PlayerDate;
        BeginDay();
    }

    /// <summary>
    /// What the player wins and buys outside of his runs is his, even if the program is killed. A save that has failed waits for the
    /// next change.
    /// </summary>
    private void SaveChanges()
    {
        bool hasChanged = userData.generationCount != userData.generationCountLoaded && Main.instance.Live()?.GameStartTiming != true;
        unsavedSeconds = hasChanged ? unsavedSeconds + Time.UnscaledDelta : 0;
        if (unsavedSeconds < LongestUnsaved) return;
        // What changes in each frame is saved once a second, too.
        unsavedSeconds = 0;
        SaveInBackground();
    }

    protected override void OnSessionPaused() => ProgressScreens.PauseRun();
}
