/*
 * Runs the home screen: it may open a follow-up panel when it is set up, shows the coin display
 * while it is open, and starts free runs. A start may first detour to the leaderboard, then closes
 * this screen and hands over to EventHandler.
 */
namespace Game;

public sealed partial class UiCanvas_Home : GUIPanel
{
    /// <summary>To be shown when the player comes back from the mission.</summary>
    public static CharacterType characterUnlockedInPreviousMission { get; set; }

    public InputListener FreeRunButton = null!;

    /// <summary>With a panel to open once the home screen stands.</summary>
    public static object?[]? GetArgs(PanelId followUp) => followUp == PanelId.None ? null : [followUp];

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        // Hidden before the screen is shown; the flag is read once for each init.
        if (ResLoad.instance!.generalConfigsAsset.IsFlagEnabled(GeneralConfigFlags.TightEnergy)) FreeRunButton.Node.Active = false;
        // Matches only an array of exactly one PanelId. The null that GetArgs gives for
        // PanelId.None fails the pattern, so no panel opens.
        if (args is [PanelId followUp]) GUIPanels.instance!.ShowGuiPanelAsync(followUp);
    }

    public override void show() => ShowCoinVideo(true);
    /// <summary>
    /// Undoes what show did, as soon as closing starts and not when the animation ends.
    /// </summary>
    public override void OnCloseStarted() => ShowCoinVideo(false);

    /// <summary>
    /// With MissionEnergyDisabled set, the first click opens the leaderboard and returns; a click
    /// while that panel is active or loading goes on to the run. Without the flag the first click
    /// goes straight on.
    /// </summary>
    public void ButtonStartFreeRunClicked()
    {
        GUIPanels panels = GUIPanels.instance!;
        // The scores come first; the same action there starts the run.
        if (ResLoad.instance!.generalConfigsAsset.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled)
            && !panels.isPanelActiveOrLoading(PanelId.UiCanvas_FreeRunLeaderboard))
        {
            panels.ShowGuiPanelAsync(PanelId.UiCanvas_FreeRunLeaderboard);
            return;
        }
        // Closed without a run, the screen would leave an empty menu.
        if (!EventHandler.CanStartRun) return;
        KeldaSdk.Instance.DoEventMultiple("LevelStart", "scene", "EndlessStart", "level_num", DataHandler.instance!.SelectedMissionIndex,
            "Is_endless", "False");
        // Set before the start action below, so that whatever it triggers can already read how the
        // game was started.
        Main.instance!.GameStartType = "EndlessStart";
        Log.Info("SDK：EndlessStart  ");
        if (Analytics.Instance != null) Analytics.Instance.gameStartedFrom = "main_menu";
        panels.CloseGUIPanel(PanelId.UiCanvas_Home, false, false);
        // Comes last, after the start has been recorded and the closing of this screen requested.
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame, "1", Node);
    }

    public void ButtonStartMissionClicked() => NotYet.Say();
    public void CharacterClicked(string? arg) => NotYet.Say();
    public void Button_Offer_Clicked(string? arg) => NotYet.Say();
    public void PerformCharacterSwap(CharacterType newCharacter, CharacterType oldCharacter, bool startRunAfterSwap) => NotYet.Say();
    public void SetCharacterButtonsArgs() => NotYet.Say();
    public void EnableCharacterButtons(bool enable) => NotYet.Say();
    public void SetCharacterButtonText(bool show, bool isSelected, string text, string secondText, int buttonIndex) => NotYet.Say();
    public void CheckOfferButtons() => NotYet.Say();
    public void CheckNotificationsAndHints(bool checkCharacterUpgrades) => NotYet.Say();
    public void CheckHints() => NotYet.Say();
    public void LeaderboardShown() => NotYet.Say();

    private static void ShowCoinVideo(bool visible)
    {
        // Without a UIController there is nothing to switch, and opening or closing the screen
        // still goes through.
        if (UIController.instance != null) UIController.instance.CoinAdd.Active = visible;
    }
}
