namespace Game;

public sealed partial class DataHandler
{
    protected override void OnSessionOpened(bool newDay)
    {
        if (newDay) BeginDay();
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

    protected override void OnSessionPaused()
    {
        if (GUIPanels.instance.Live() is not GUIPanels panels || !panels.isPanelActive(PanelId.UiCanvas_GamePlay)
            || panels.isPanelActive(PanelId.UiCanvas_ContinueRun)) return;
        if (!panels.isPanelActiveOrLoading(PanelId.UiCanvas_PauseMenu))
        {
            Main.instance.Live()?.SetTimescale(0, true);
            panels.ShowGuiPanelAsync(PanelId.UiCanvas_PauseMenu);
        }
        else panels.GetInstance<UiCanvas_PauseMenu>().Live()?.ResetPanel();
    }
}
