namespace Game;

// What the home screen does for the player on his first visit, and once for each start of the program.
public sealed partial class UiCanvas_Home
{
    /// <summary>A preference, which is kept beside the player's data: who begins anew knows the way.</summary>
    private const string HasBegun = "NewGame";

    /// <summary>The screen has been shown once since the program started.</summary>
    public static bool PanelActivatedOnce { get; set; }
    public static bool LoginCalendarShowed { get; set; }

    private static bool IsUpdateOffered => Panels.GetInstance<UiCanvas_Popup>().Live()?.PopupTypeSet == PopupType.UpdateAvailable;

    public void CheckStartUpRewards()
    {
        UserData saved = Data.userData;
        if (Configs.IsFlagEnabled(GeneralConfigFlags.ShowLeaderboardOnApplicationStart)
            || saved.getInt(SaveItemId.Time_LeaderboardStart) == 0)
        {
            Data.LeaderboardStartUpCheck(false);
            UiCanvas_Leaderboards.leaderboardsStartUpCheckDone = true;
        }
        if (saved.getInt(SaveItemId.LoginCalendarCycleStart) == 0) Data.StartNewLoginCalendarCycle();
        if (LoadingBase.fastStartup) return;
        if (saved.getStat(StatId.CountRuns) < 1) LoginCalendarShowed = true;
        else ShowLoginCalendarAutomatically(false);
    }

    /// <summary>Opens the calendar when a reward waits there. A new version of the game comes first.</summary>
    public void ShowLoginCalendarAutomatically(bool force)
    {
        Log.Info("SDK：Login");
        if (!force && IsUpdateOffered) return;
        Log.Info("SDK：Login1");
        LoginCalendarShowed = true;
        Log.Info("SDK：Login2");
        if (Data.IsLoginRewardWaiting) Panels.ShowGuiPanelAsync(PanelId.UiCanvas_LoginCalendar);
    }

    internal void FirstShowOfLaunch()
    {
        Data.CheckForExtraFreeSpin();
        Data.SelectNextMission();
        CheckStartUpRewards();
    }

    /// <summary>A new player gets into his first mission without touching a button, as soon as his character stands there.</summary>
    internal IEnumerator<Wait> FirstGameStart()
    {
        yield return Wait.NextFrame;
        // The run doesn't begin while the player is in the settings, either.
        while (!EventHandler.CanStartRun || !Characters.AllowInput || Panels.GetLatestPanel() != this) yield return Wait.NextFrame;
        ButtonStartMissionClicked();
    }

    private void CheckFirstGameStart()
    {
        if (Data.GetClaimedMissionsCount() > 0 || Preferences.GetInt(HasBegun) != 0) return;
        Preferences.Set(HasBegun, 1);
        Run(FirstGameStart());
    }

    /// <summary>Every few runs an offer meets who comes back to the menu. Answers whether it does now.</summary>
    private bool ShowReturnOffer()
    {
        if (!Data.AreOffersStillForced || !PanelActivatedOnce || Panels.activePanelCount != 1 || Panels.loadingPanelsCount != 1)
            return false;
        ShopItem offer = FindOffer(IAPPlacement.ReturnToMainMenu_Autom);
        int runs = (int)Data.userData.getStat(StatId.CountRuns);
        if (offer.nonConsumableSaveValue == SaveFlagId.None || runs
            < Data.userData.getInt(SaveItemId.ForcedReturnToMainMenuOfferShowedOnRun) + Configs.ForcedReturnToMainMenuOfferInterval)
            return false;
        Data.userData.setInt(SaveItemId.ForcedReturnToMainMenuOfferShowedOnRun, runs);
        Panels.ShowGuiPanelAsync(PanelId.UiCanvas_OfferView, UiCanvas_OfferView.GetArgs(offer, triggered: true, panelType));
        return true;
    }
}
