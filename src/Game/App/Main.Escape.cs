/*
 * Turns a press of the back key into the one step back that fits what is open. HandleEscapeButton
 * chooses by game state: a run goes to LeaveInRun, the menu to LeaveInMenu, which leaves to
 * LeaveFront whatever none of its own cases has claimed. Nothing is remembered between presses;
 * the open panels are read afresh from GUIPanels, and the order of the cases is their precedence.
 * In a state without a case, such as LoadingScreen, the key does nothing.
 */
namespace Game;

// The back key. In each state the first case that applies acts, and only that one.
public sealed partial class Main
{
    /// <summary>
    /// LeaveInMenu closes the first of these that is active, and looks only while exactly two
    /// panels are. When none is, Array.Find gives the enum's default, so the test there relies on
    /// PanelId.None being zero.
    /// </summary>
    private static readonly PanelId[] ClosedAboveHome =
    [
        PanelId.UiCanvas_AvailableChests, PanelId.UICanvas_SpecialOffer, PanelId.UiCanvas_OfferView, PanelId.UiCanvas_IntroComic,
        PanelId.UiCanvas_LoginCalendar, PanelId.UiCanvas_DailyMissions, PanelId.UiCanvas_AgeGate,
    ];

    public override void HandleEscapeButton()
    {
        if (GUIPanels.instance.Live() is not GUIPanels panels) return;
        switch (RuntimeStatisticsValues.GameState)
        {
            case GameState.Game: LeaveInRun(panels); break;
            // The condition holds for both states. While a panel is loading the key is ignored,
            // because the count and the front panel that LeaveInMenu goes by are about to change.
            case GameState.MainMenu or GameState.MissionArea when panels.loadingPanelsCount == 0: LeaveInMenu(panels); break;
            // The first questions can't be left, what the player opens over them can.
            case GameState.Init when panels.GetLatestPanel().Live() is UiCanvas_Settings or UiCanvas_Popup: LeaveInMenu(panels); break;
        }
    }

    /// <summary>
    /// With the gameplay panel alone, no case before the last applies and the pause menu is opened.
    /// Once that makes two active panels, the next press reaches its own case and closes it. A
    /// popup comes first, since it has to be answered before what it covers.
    /// </summary>
    private void LeaveInRun(GUIPanels panels)
    {
        int open = panels.activePanelCount;
        if (panels.GetInstance<UiCanvas_Popup>().Live() is { } popup) popup.ClosePopupClicked();
        else if (open is 2 or 3 && panels.GetInstance<UiCanvas_PauseMenu>().Live() is { } pause) pause.closeButton_Clicked();
        else if (panels.GetInstance<UiCanvas_Leaderboards>().Live() is { } ranks) ranks.closeButton_Clicked();
        else if (panels.GetInstance<UiCanvas_FreeRunLeaderboard>().Live() is { } scores) scores.closeButton_Clicked();
        else if (panels.GetInstance<UiCanvas_GameOver>().Live() is { } gameOver) gameOver.CloseClicked();
        else if (panels.GetInstance<UiCanvas_RateMe>().Live() is { } rating) rating.RateMeNoClicked();
        else if (open == 2 && panels.GetInstance<UiCanvas_ContinueRun>().Live() is { } goOn) goOn.CloseClicked();
        else if (open == 1 && panels.GetInstance<UiCanvas_MissionCompleted>().Live() is { } won)
            won.ButtonMissionCompleted();
        else if (panels.GetInstance<UiCanvas_Tutorial>().Live() is { } tutorial) LeaveTutorial(panels, tutorial.tutorialType);
        else if (IsPlain(panels, open) && !panels.isPanelActiveOrLoading(PanelId.UiCanvas_PauseMenu))
        {
            // Time stops at once, though the panel may still be loading; the test for a loading
            // pause menu keeps a second press from asking for it again. Without ending slow
            // motion, SetTimescale would leave the scale as it is while one runs.
            SetTimescale(scale: 0, endSlowMotion: true);
            panels.ShowGuiPanelAsync(PanelId.UiCanvas_PauseMenu);
        }
    }

    /// <summary>Nothing lies over the run but its own signs, and no result is on its way.</summary>
    private static bool IsPlain(GUIPanels panels, int open) => LevelController.instance.Live() is not { IsLost: true }
        && panels.isPanelActive(PanelId.UiCanvas_GamePlay)
        && (open == 1 || open == 2 && panels.isPanelActive(PanelId.UiCanvas_MissionTargetInfo));

    /// <summary>Explanations can be closed. The others wait for the move that they teach.</summary>
    private static void LeaveTutorial(GUIPanels panels, TutorialType type)
    {
        // For the other types the press is used up without effect: LeaveInRun has already chosen
        // this case, so the pause menu does not open either.
        if (type is TutorialType.CollectHammer or TutorialType.Stunt or TutorialType.CollectLetter)
            panels.CloseGUIPanel(PanelId.UiCanvas_Tutorial, immediate: false, destroyBackground: false);
    }

    /// <summary>
    /// Counts tell apart what lies over what. With home, daily missions and available chests open
    /// there are three: the first press closes the chests, the next finds two and closes the
    /// missions through ClosedAboveHome.
    /// </summary>
    private static void LeaveInMenu(GUIPanels panels)
    {
        int open = panels.activePanelCount;
        // The settings' button lies above everything, so they can cover any other panel.
        if (panels.GetLatestPanel().Live() is UiCanvas_Settings settings) Do(ID.Button_ClosePanel, settings.Node);
        else if (panels.GetInstance<UiCanvas_Popup>().Live() is { } popup) popup.ClosePopupClicked();
        else if (panels.isPanelActive(PanelId.UiCanvas_MissionRewards)) Do(ID.Button_Chests);
        else if (open == 2 && Array.Find(ClosedAboveHome, panels.isPanelActive) is var above and not PanelId.None)
        {
            // The comic is left by the event of a click on it, so that what follows a click
            // follows here too.
            if (above == PanelId.UiCanvas_IntroComic) Do(ID.Event_ComicIntroPanelClicked);
            else panels.CloseGUIPanel(above, immediate: false, destroyBackground: false);
        }
        else if (open == 3 && panels.isPanelActive(PanelId.UiCanvas_AvailableChests)
            && panels.isPanelActive(PanelId.UiCanvas_DailyMissions))
            panels.CloseGUIPanel(PanelId.UiCanvas_AvailableChests, immediate: false, destroyBackground: false);
        else if (panels.GetInstance<UiCanvas_RateMe>().Live() is { } rating) rating.RateMeNoClicked();
        else if (panels.GetLatestPanel().Live() is GUIPanelBase front) LeaveFront(front);
    }

    private static void LeaveFront(GUIPanelBase front)
    {
        switch (front)
        {
            // Home is the bottom of the menu. Without this case the default would ask for it to be
            // closed.
            case UiCanvas_Home: break;
            case UiCanvas_CharacterSelect characters: characters.CloseButtonClicked(); break;
            case UiCanvas_MissionJournal: Do(ID.Button_CloseJournal); break;
            // The condition itself does the work: PutAway is called here, and true means that the
            // press is spent. On false the switch goes on, down to the default that closes the
            // panel.
            case UiCanvas_MissionArea area when area.PutAway(): break;
            case UiCanvas_SingleRunUnlock or UiCanvas_CharacterUpgrade or UiCanvas_StuntUpgrade or UiCanvas_WheelOfFortune or UiCanvas_Shop
                or UiCanvas_Leaderboards or UiCanvas_FreeRunLeaderboard:
                front.closeButton_Clicked(); break;
            default: Do(ID.Button_ClosePanel, front.Node); break;
        }
    }

    /// <summary>
    /// Goes straight to the handler's default action; without a live handler the press is lost
    /// silently.
    /// </summary>
    private static void Do(ID action, Node? instance = null) => EventHandler.instance.Live()?.DefaultBehaviour(action, "", instance);
}
