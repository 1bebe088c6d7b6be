/*
 * Reacts when a play session opens or pauses. Opening notes the run count, starts a new day if the
 * date has moved on, and then clears the session statistics. Pausing stops a running game and
 * brings up the pause menu.
 */
namespace Game;

public sealed partial class DataHandler
{
    /// <summary>The player's runs up to the beginning of this session.</summary>
    public int runCountSessionStart { get; private set; }

    protected override void OnSessionOpened(DateTime now, DateTime lastLogin)
    {
        runCountSessionStart = (int)userData.getStat(StatId.CountRuns);
        if (Main.instance != null) (Main.instance.onLowMemoryCount, Main.instance.onLowMemoryTime) = (0, 0);
        // Compares calendar dates, not hours: 23:59 to 00:01 is a new day, while a clock set back
        // starts none.
        if (now.Date > lastLogin.Date) BeginDay();
        Main.instance.Live()?.CreateOrClearSessionStatistics();
    }

    private void BeginDay()
    {
        // Goes up by one per day on which the player comes, so a login after three days away adds
        // 1, not 3.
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

    protected override void OnSessionPaused()
    {
        // Outside a run, or while the player is asked whether to continue, there is nothing to
        // pause.
        if (GUIPanels.instance.Live() is not GUIPanels panels || !panels.isPanelActive(PanelId.UiCanvas_GamePlay)
            || panels.isPanelActive(PanelId.UiCanvas_ContinueRun)) return;
        // A menu that is still loading counts too, so it is not requested twice.
        if (!panels.isPanelActiveOrLoading(PanelId.UiCanvas_PauseMenu))
        {
            // Time stops first, because the menu appears only after an asynchronous load.
            Main.instance.Live()?.SetTimescale(0, true);
            panels.ShowGuiPanelAsync(PanelId.UiCanvas_PauseMenu);
        }
        else panels.GetInstance<UiCanvas_PauseMenu>().Live()?.ResetPanel();
    }
}
