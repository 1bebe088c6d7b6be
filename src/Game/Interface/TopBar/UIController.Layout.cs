namespace Game;

// What the bar shows on which screen.
public sealed partial class UIController
{
    public void UpdateUI(UIUpdateReason reason, PanelId panel, string resources)
    {
        switch (reason, resources)
        {
            case (UIUpdateReason.GUIPanelActivation, _): ShowFor(panel); break;
            case (UIUpdateReason.ShowDifferentResources, "default"): ShowGroups(energy: true, characterTokens: false); break;
            case (UIUpdateReason.ShowDifferentResources, "characters"): ShowGroups(energy: false, characterTokens: true); break;
        }
    }

    public void EnableDisableResources(bool visible)
    {
        CoinsHolder.Node.Active = visible;
        UIResourceCanvas.Node.Active = visible;
    }

    /// <summary>Shows both with their numbers: the home screen, which writes them as well, may not have been seen yet.</summary>
    public void ShowCoinsAndEnergy()
    {
        EnableDisableResources(true);
        SetEnergyVisible(true);
        UpdateCoinsText(true);
        UpdateEnergyText();
    }

    public void SetEnergyVisible(bool visible)
    {
        if (Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled)) return;
        EnergyHolder.Node.Active = visible;
        if (visible) StartMissionTimer();
        else StopMissionTimer();
    }

    /// <summary>The signs of a run. Where each hit ends it, there is no power to show.</summary>
    public void SetGameplayItemsVisibility(bool visible)
    {
        bool hasPower = !Configs.IsFlagEnabled(GeneralConfigFlags.EnableInstakill);
        PowerIcon.Node.Active = visible && hasPower;
        if (hasPower) StopPowerDecreaseAnim();
        PauseButton.Node.Active = visible;
    }

    /// <summary>Only the close button is shown or hidden: the bar has no background.</summary>
    public void EnableDisableTopBarBackground(bool ignored, bool closeButton) => CloseButton.Node.Active = closeButton;

    private void ShowFor(PanelId panel)
    {
        switch (panel)
        {
            case PanelId.UiCanvas_Home:
                EnableDisableResources(true);
                SetGameplayItemsVisibility(false);
                SettingsButton.Node.Active = true;
                ShowGroups(energy: true, characterTokens: false);
                UpdateCurrencyTexts();
                break;
            // The button is gone only while the comic is read.
            case PanelId.UiCanvas_IntroComic: SettingsButton.Node.Active = false; return;
            case PanelId.UiCanvas_GamePlay:
                EnableDisableResources(true);
                ShowGroups(energy: false, characterTokens: false);
                SetGameplayItemsVisibility(true);
                // The pause button stands in its place.
                SettingsButton.Node.Active = false;
                UpdateCoinsText(true);
                break;
            case PanelId.UiCanvas_MissionCompleted or PanelId.UiCanvas_Leaderboards or PanelId.UiCanvas_FreeRunLeaderboard:
                EnableDisableResources(false);
                SetGameplayItemsVisibility(false);
                break;
            case PanelId.UiCanvas_MissionArea:
                EnableDisableResources(true);
                SetGameplayItemsVisibility(false);
                SettingsButton.Node.Active = false;
                ShowGroups(energy: true, characterTokens: false);
                break;
            case PanelId.UiCanvas_MissionRewards:
                EnableDisableResources(false);
                SetEnergyVisible(false);
                // The button belongs to the journal, which shows it again.
                CloseButton.Node.Active = false;
                break;
            case PanelId.UiCanvas_AvailableChests:
                EnableDisableResources(true);
                SetEnergyVisible(true);
                UpdateCurrencyTexts();
                break;
            case PanelId.UiCanvas_LoginCalendar: EnableDisableResources(false); break;
            case PanelId.UiCanvas_Shop:
                EnableDisableResources(true);
                SetEnergyVisible(false);
                break;
            case PanelId.UiCanvas_WheelOfFortune:
                // Nothing calls the player away while it turns.
                SettingsButton.Node.Active = false;
                SetEnergyVisible(false);
                break;
            case PanelId.UiCanvas_CharacterSelect:
                EnableDisableResources(true);
                ShowGroups(energy: true, characterTokens: false);
                break;
            default: return;
        }
        if (GUIPanels.instance != null) GUIPanels.instance.previousPanel = panel;
    }

    private void ShowGroups(bool energy, bool characterTokens)
    {
        SetEnergyVisible(energy);
        CharacterTokensHolder.Node.Active = characterTokens;
        PowerUpTokensHolder.Node.Active = false;
    }
}
