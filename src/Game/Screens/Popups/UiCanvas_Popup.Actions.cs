/*
 * Carries out the player's answer to a popup: OK, close or a video. Each entry point chooses by
 * PopupTypeSet, which SetupPopup has set before. Closing an unanswered reward popup runs the OK
 * path first, so that the giver of the reward still hears of it; okHandled keeps that from
 * happening twice. A video for SaveBonus comes back through AdWatched, one for OutOfCoins through
 * TakeCoinsForVideo. LoadAddon also calls ClosePopupClicked when it finds no add-on.
 */
namespace Game;

// What follows when the player answers, by the kind of the popup.
public sealed partial class UiCanvas_Popup
{
    /// <summary>
    /// Set by the OK path and not reset in this class. Only the reward kinds look at it, when they
    /// are closed.
    /// </summary>
    private bool okHandled;

    private static GeneralConfigsAsset Configs => ResLoad.instance!.generalConfigsAsset;
    private static GameState State => Main.instance!.RuntimeStatisticsValues.GameState;

    /// <summary>
    /// With closePopup false only the consequences follow, and the caller closes the popup itself,
    /// as ClosePopupClicked does.
    /// </summary>
    public void PopupOkClicked(bool closePopup)
    {
        okHandled = true;
        switch (PopupTypeSet)
        {
            // The guard does the work: StartFreeRun runs while the case is being tested. False
            // ends the method here, as the popup is already closing; true matches no case and goes
            // on to the usual close.
            case PopupType.OutOfEnergy when !StartFreeRun(): return;
            case PopupType.OutOfCoins: TellContinueRun(); break;
            case PopupType.ClaimReward: TellRewardClosed(); break;
            case PopupType.ClaimRewardLocation: Open<UiCanvas_MissionJournal>().Live()?.ClaimRewardPopupClosed(); break;
            case PopupType.UpdateAvailable:
                MainBase.OpenURL(Settings.instance!.generalAssetsSettings.androidStoreUrl);
                // A forced update keeps the popup open, so the player finds it again after the
                // store.
                if (Configs.IsFlagEnabled(GeneralConfigFlags.ForcedUpdate)) return;
                break;
        }
        if (closePopup) Close(immediate: false, destroyBackground: false);
    }

    /// <summary>
    /// A forced update cannot be closed. In a run, OutOfCoins and SaveBonus hand the player back to
    /// the continue screen; for other kinds it matters whether the run is still going.
    /// </summary>
    public void ClosePopupClicked()
    {
        switch (PopupTypeSet)
        {
            case PopupType.UpdateAvailable when Configs.IsFlagEnabled(GeneralConfigFlags.ForcedUpdate): return;
            case PopupType.UpdateAvailable when !UiCanvas_Home.LoginCalendarShowed:
                Open<UiCanvas_Home>().Live()?.ShowLoginCalendarAutomatically(true);
                break;
            case PopupType.OutOfCoins: okHandled = true; break;
            // The guard covers both kinds. False is passed because the close follows below.
            case PopupType.ClaimReward or PopupType.ClaimRewardLocation when !okHandled: PopupOkClicked(false); break;
        }
        if (State != GameState.Game)
        {
            // TellOutOfCoins may have shown this advert together with the popup.
            if (PopupTypeSet == PopupType.OutOfCoins) KeldaSdk.Instance.HideBigNative();
        }
        else if (PopupTypeSet == PopupType.OutOfCoins) TellContinueRun();
        else if (PopupTypeSet == PopupType.SaveBonus) Open<UiCanvas_ContinueRun>().Live()?.CloseClicked();
        else if (LevelController.instance.Live() is not { HasEnded: false })
        {
            // From the result of a run the way leads home.
            Main.instance!.loadMenu("", GameState.MainMenu);
            return;
        }
        Close(immediate: false, destroyBackground: false);
    }

    public void WatchAdClicked()
    {
        switch (PopupTypeSet)
        {
            // Without adverts the bonus is given at once, as if the video had been seen. With
            // adverts on but none available, neither SaveBonus case matches and the click does
            // nothing.
            case PopupType.SaveBonus when !AdvertsAreOn: AdWatched(); break;
            case PopupType.SaveBonus when Main.instance!.IsAdAvailable:
                Main.instance.WatchAd(AdPlacement.save_bonus, AdKind.video, "", keepPaused: false);
                break;
            case PopupType.OutOfCoins: RewardVideo.Show("Addcoin", "OutOfCoins", TakeCoinsForVideo); break;
        }
    }

    public void AdWatched()
    {
        if (PopupTypeSet == PopupType.SaveBonus) Open<UiCanvas_ContinueRun>().Live()?.AdWatched();
        if (PopupTypeSet == PopupType.OutOfCoins) GiveCoinsForVideo();
        Close(immediate: false, destroyBackground: false);
        // PopupTypeSet still holds its value after Close, and the reward is announced only once
        // this popup is on its way out.
        if (PopupTypeSet == PopupType.OutOfCoins)
            GUIPanels.instance!.ShowRewardAsync(Configs.CoinsFromAd, ResLoad.GetImageAsync(SpriteId.Icon_Coins), canBeDoubled: true);
    }

    /// <summary>Leads into a free run. False when the way there closes this popup, too.</summary>
    private bool StartFreeRun()
    {
        Main main = Main.instance!;
        Open<UiCanvas_CharacterUpgrade>().Live()?.OutOfEnergy_StartFreeRunClicked();
        // No run can start now, so only this popup closes and the other panels stay.
        if (State == GameState.MainMenu && !EventHandler.CanStartRun) return true;
        // This closes the present popup as well.
        GUIPanels.instance!.CloseAllGUIPanels(PanelId.None, immediate: false);
        switch (State)
        {
            case GameState.MainMenu: StartRun(PlayMode.free_run); return true;
            case GameState.MissionArea:
                // The argument is the number of the panel, as text, for the main menu that loads
                // next.
                main.loadMenu(ByteOrderUtil.IntToText((int)PanelId.UiCanvas_SingleRunUnlock), GameState.MainMenu);
                return false;
            default:
                if (main.RuntimeStatisticsValues.CurrentMissionType != MissionType.None && Analytics.Instance.Live() is Analytics reports)
                    reports.gameStartedFrom = "free_run";
                main.loadMenu("0", GameState.Game);
                return false;
        }
    }

    /// <summary>The panel that gave the reward goes on: the uppermost one that gives any.</summary>
    private static void TellRewardClosed() => GUIPanels.instance!.activePanels.OfType<IRewardGiver>().LastOrDefault()?.RewardPopupClosed();

    /// <summary>
    /// Reports bought: false for every way out, even when a video has paid for coins.
    /// </summary>
    private static void TellContinueRun() =>
        Open<UiCanvas_ContinueRun>().Live()?.PopupClosed(PanelId.UiCanvas_Popup, PopupType.OutOfCoins, bought: false);

    /// <summary>
    /// updateUi: false leaves the display to the callers: TakeCoinsForVideo refreshes the coins
    /// text itself, AdWatched shows a reward.
    /// </summary>
    private static void GiveCoinsForVideo() => DataHandler.instance!.GiveCurrency(GlobalType.Currency_Coins, Configs.CoinsFromAd,
        CurrencyGainReason.ad_watched, updateUi: false);

    /// <summary>The video can end after the popup has gone: the coins are the player's all the same.</summary>
    private void TakeCoinsForVideo()
    {
        GiveCoinsForVideo();
        // isClosing keeps a popup that is already on its way out from being closed a second time.
        if (this != null && !isClosing) Close(immediate: false, destroyBackground: false);
        TellContinueRun();
        UIController.instance.Live()?.UpdateCoinsText(true);
        // There may be more that the player can pay for.
        GUIPanels.instance!.UpdateAllGUIPanelsData(PanelUpdateKind.Everything);
    }

    /// <summary>
    /// The result may be null or gone, so callers ask Live() before they use it.
    /// </summary>
    private static T? Open<T>() where T : GUIPanelBase => GUIPanels.instance!.GetInstance<T>();
}
