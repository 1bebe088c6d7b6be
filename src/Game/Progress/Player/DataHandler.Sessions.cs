namespace Game;

public sealed partial class DataHandler
{
    /// <summary>The player's runs up to the beginning of this session.</summary>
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

    /// <summary>A window can stay open for days. A run belongs to the day in which it began.</summary>
    protected override void OnFrame()
    {
        if (!IsSessionOpen || Main.instance.Live()?.RuntimeStatisticsValues.GameState == GameState.Game
            || PlayerDate.Date <= LastLogin.Date) return;
        LastLogin = PlayerDate;
        BeginDay();
    }

    protected override void OnSessionPaused() => ProgressScreens.PauseRun();
}
