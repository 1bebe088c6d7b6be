/*
 * Passes news of the player's progress to the top bar, the popups and the pause menu. The panels
 * and the bar are looked up afresh at each call, and a target that is not there is passed over, so
 * callers need not know which screens are open. Popups and the pause menu load after the call has
 * returned.
 */
namespace Game;

public static partial class ProgressScreens
{
    private static GUIPanels? Panels => GUIPanels.instance.Live();
    private static UIController? TopBar => UIController.instance.Live();

    public static partial void ShowAll() => TopBar.Live()?.UpdateEverything();

    public static partial void ShowAmount(GlobalType currency)
    {
        // Currencies without a case below change nothing on the bar.
        if (TopBar.Live() is not UIController bar) return;
        switch (currency)
        {
            case GlobalType.Currency_Coins: bar.UpdateCoinsText(true); break;
            case GlobalType.Currency_Energy: bar.UpdateEnergyText(); break;
            case GlobalType.Currency_CharacterToken: bar.UpdateCharacterTokensText(); break;
        }
    }

    /// <summary>
    /// The kind decides what OK does later: OutOfEnergy leads into a free run, the other one just
    /// closes.
    /// </summary>
    public static partial void TellOutOfEnergy(bool noFreeRun) =>
        Panels.Live()?.ShowGUIPopupAsync(noFreeRun ? PopupType.OutOfEnergy_NoFreeRun : PopupType.OutOfEnergy, "", "", "", linkedLoads: null,
        disableExtraObject: false);

    public static partial void TellOutOfCoins()
    {
        Panels.Live()?.ShowGUIPopupAsync(PopupType.OutOfCoins, "", "", LocalizationTable.Get(TextId.txt_ok), linkedLoads: null,
            disableExtraObject: false);
        // The advert stays away while the continue screen is open. ClosePopupClicked hides it
        // again outside a run.
        if (!IsOpen(PanelId.UiCanvas_ContinueRun) && KeldaSdk.Instance.HasBigNative) KeldaSdk.Instance.ShowBigNative();
    }

    /// <summary>
    /// Here forced only hides the add-on's extra object. That the popup refuses to close comes from
    /// the ForcedUpdate flag, which the popup reads itself.
    /// </summary>
    public static partial void TellUpdate(bool forced) =>
        Panels.Live()?.ShowGUIPopupAsync(PopupType.UpdateAvailable, "", "", "", linkedLoads: null, forced);

    public static partial void TellNoVideo() => TopBar.Live()?.ShowTip(LocalizationTable.Get(TextId.txt_no_video));

    public static partial bool TakeVideoForStunt()
    {
        if (TopBar.Live() is not UIController bar) return false;
        // Read before it is cleared: with StuntUp at 1 the first call gives true and the second
        // false.
        bool allowed = bar.StuntUp == 1;
        bar.StuntUp = 0;
        return allowed;
    }

    public static partial void ShowStuntUpgraded()
    {
        // With the upgrade screen closed there is no sound either.
        if (Open<UiCanvas_CharacterUpgrade>().Live() is not { } screen) return;
        screen.UpdateStuntUpgradeButtons();
        AudioSystem.instance.Live()?.playEffectClip(SoundEffectId.Upgrade, force: false);
    }

    public static partial void PauseRun()
    {
        if (Panels.Live() is not GUIPanels panels || !IsOpen(PanelId.UiCanvas_GamePlay) || IsOpen(PanelId.UiCanvas_ContinueRun)) return;
        if (!panels.isPanelActiveOrLoading(PanelId.UiCanvas_PauseMenu))
        {
            // Time stops before the menu is asked for, so the run does not go on while it loads. A
            // second call during the load finds it loading and opens no other.
            Main.instance.Live()?.SetTimescale(scale: 0, endSlowMotion: true);
            panels.ShowGuiPanelAsync(PanelId.UiCanvas_PauseMenu);
        }
        else Open<UiCanvas_PauseMenu>().Live()?.ResetPanel();
    }

    private static bool IsOpen(PanelId panel) => Panels.Live()?.isPanelActive(panel) == true;
    private static T? Open<T>() where T : GUIPanelBase => Panels.Live()?.GetInstance<T>().Live();
}
