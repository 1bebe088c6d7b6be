namespace Game;

/// <summary>
/// Shows the player what happens to his progress, on the screens that are open. His data knows no screen but through this class.
/// </summary>
public static partial class ProgressScreens
{
    private static GUIPanels? Panels => GUIPanels.instance.Live();
    private static UIController? TopBar => UIController.instance.Live();

    /// <summary>Everything may have changed at once.</summary>
    public static void ShowAll() => TopBar.Live()?.UpdateEverything();

    public static void ShowAmount(GlobalType currency)
    {
        if (TopBar.Live() is not UIController bar) return;
        switch (currency)
        {
            case GlobalType.Currency_Coins: bar.UpdateCoinsText(true); break;
            case GlobalType.Currency_Energy: bar.UpdateEnergyText(); break;
            case GlobalType.Currency_CharacterToken: bar.UpdateCharacterTokensText(); break;
        }
    }

    public static void TellOutOfEnergy(bool noFreeRun) =>
        Panels.Live()?.ShowGUIPopupAsync(noFreeRun ? PopupType.OutOfEnergy_NoFreeRun : PopupType.OutOfEnergy, "", "", "", null, false);

    public static void TellOutOfCoins()
    {
        Panels.Live()?.ShowGUIPopupAsync(PopupType.OutOfCoins, "", "", LocalizationTable.Get(TextId.txt_ok), null, false);
        if (!IsOpen(PanelId.UiCanvas_ContinueRun) && KeldaSdk.Instance.HasBigNative) KeldaSdk.Instance.ShowBigNative();
    }

    public static void TellNoVideo() => TopBar.Live()?.ShowTip(LocalizationTable.Get(TextId.txt_no_video));

    /// <summary>Whether a video may pay for the stunt that the player has just asked for. The next answer is no.</summary>
    public static bool TakeVideoForStunt()
    {
        if (TopBar.Live() is not UIController bar) return false;
        bool allowed = bar.StuntUp == 1;
        bar.StuntUp = 0;
        return allowed;
    }

    public static void ShowStuntUpgraded()
    {
        if (Open<UiCanvas_CharacterUpgrade>().Live() is not { } screen) return;
        screen.UpdateStuntUpgradeButtons();
        AudioSystem.instance.Live()?.playEffectClip(SoundEffectId.Upgrade, false);
    }

    /// <summary>Halts a run that nobody sees any more.</summary>
    public static void PauseRun()
    {
        if (Panels.Live() is not GUIPanels panels || !IsOpen(PanelId.UiCanvas_GamePlay) || IsOpen(PanelId.UiCanvas_ContinueRun)) return;
        if (!panels.isPanelActiveOrLoading(PanelId.UiCanvas_PauseMenu))
        {
            Main.instance.Live()?.SetTimescale(0, true);
            panels.ShowGuiPanelAsync(PanelId.UiCanvas_PauseMenu);
        }
        else Open<UiCanvas_PauseMenu>().Live()?.ResetPanel();
    }

    private static bool IsOpen(PanelId panel) => Panels.Live()?.isPanelActive(panel) == true;
    private static T? Open<T>() where T : GUIPanelBase => Panels.Live()?.GetInstance<T>().Live();
}
