/*
 * Fills the handler table for starting, pausing, continuing and leaving runs, and passes clicks on
 * the run screens to the open screen. StartRun prepares the statistics and then loads the level;
 * LeaveForMenu ends a running level and then loads the menu. Both look at the current GameState
 * first, so the same event can have a different effect in the menu and in a run.
 */
namespace Game;

// How runs begin and end, and what the player does on their screens.
public sealed partial class EventHandler
{
    /// <summary>Seconds from taking something up to its explanation: the player sees it at work first.</summary>
    private const float TutorialDelay = 3;

    private void SetRunHandlers()
    {
        handlers[(int)ID.Button_Menu] = static (_, arg, _) => LeaveForMenu(arg ?? "");
        // Not static like its neighbours, because StartRun changes this handler's own
        // inputPressDelay.
        handlers[(int)ID.Button_StartGame] = (_, arg, _) => StartRun(arg);
        handlers[(int)ID.Button_BackToMenu] = static (_, _, _) => Main.instance!.loadMenu("", GameState.MainMenu);
        handlers[(int)ID.Button_CloseApplication] = static (_, _, _) => MainBase.quit();
        // The screens are asked in this order, and the first call that returns true ends the
        // search, so one click is never handled by two screens. A new screen's place in the chain
        // decides who goes first.
        handlers[(int)ID.Button_RunClicked] = static (_, _, _) => _ =
            TryCall<UiCanvas_CharacterSelect>(static (characters, _) => characters.RunButton_Clicked())
            || TryCall<UiCanvas_SingleRunUnlock>(static (character, _) => character.RunButton_Clicked())
            || TryCall<UiCanvas_GameOver>(static (gameOver, _) => gameOver.RunClicked())
            || TryCall<UiCanvas_CharacterUpgrade>(static (character, _) => character.RunButton_Clicked());

        handlers[(int)ID.Button_ShowPauseMenu] = static (_, _, _) =>
        {
            // A second press while the menu is open or still loading changes nothing.
            if (GUIPanels.instance!.isPanelActiveOrLoading(PanelId.UiCanvas_PauseMenu)) return;
            // Time stops before the panel is requested: it loads asynchronously, and the run would
            // go on until it appears.
            Main.instance!.SetTimescale(scale: 0, endSlowMotion: true);
            GUIPanels.instance.ShowGuiPanelAsync(PanelId.UiCanvas_PauseMenu);
        };
        Set<UiCanvas_PauseMenu>(ID.Button_GiveUp, static (pause, _) => pause.GiveUp_Clicked());
        Set<UiCanvas_ContinueRun>(ID.Button_ContinueRun_AdButton, static (goOn, arg) => goOn.SaveMeClicked(arg));
        Set<UiCanvas_ContinueRun>(ID.Button_ContinueRun_Close, static (goOn, _) => goOn.CloseClicked());
        Set<UiCanvas_ContinueRun>(ID.Button_ContinueRun, static (goOn, _) => goOn.ContinueRunClicked());
        Set<UiCanvas_GameOver>(ID.Button_RestartRunCloseClicked, static (gameOver, _) => gameOver.CloseClicked());
        Set<UiCanvas_GameOver>(ID.Button_DoubleCoinsWithAd, static (gameOver, _) => gameOver.DoubleCoinsWithAd_Clicked());
        Set<UiCanvas_GameOver>(ID.Button_DoubleEnergyWithAd, static (gameOver, _) => gameOver.DoubleEnergyWithAd_Clicked());
        Set<UiCanvas_GameOver>(ID.Button_RestartRunClicked, static (gameOver, arg) =>
        {
            // The origin is set before the call, so it is already in place if that call begins a
            // run.
            if (Analytics.Instance != null) Analytics.Instance.gameStartedFrom = "free_run";
            gameOver.RestartRunClicked(arg);
        });
        Set<UiCanvas_MissionCompleted>(ID.Event_MissionCompletePanelClicked, static (won, _) => won.PanelClicked());
        Set<UiCanvas_MissionCompleted>(ID.Button_MissionCompleted, static (won, _) => won.ButtonMissionCompleted());

        handlers[(int)ID.Event_Mission_Collectable_Tutorial] = static (_, _, _) =>
            TutorialSystem.GetOrCreateInstance().ShowCollectableInfoDelay(TutorialDelay, TutorialType.CollectHammer);
        handlers[(int)ID.Event_Mission_Letter_Tutorial] = static (_, _, _) =>
            TutorialSystem.GetOrCreateInstance().ShowCollectableInfoDelay(TutorialDelay, TutorialType.CollectLetter);
        handlers[(int)ID.Event_Mission_StuntTutorial] = static (_, _, _) =>
        {
            if (!DataHandler.instance!.IsStuntTutorialDone) TutorialSystem.GetOrCreateInstance().StartStuntTutorial();
        };
    }

    private static void LeaveForMenu(string arg)
    {
        Main main = Main.instance!;
        if (main.RuntimeStatisticsValues.GameState == GameState.Game && LevelController.instance.Live() is LevelController level)
        {
            GUIPanels panels = GUIPanels.instance!;
            // In a level that is already won, leaving from the pause menu only closes that menu;
            // the level is neither ended nor left here.
            if (level.IsWon && panels.isPanelActive(PanelId.UiCanvas_PauseMenu))
            {
                panels.CloseGUIPanel(PanelId.UiCanvas_PauseMenu, immediate: false, destroyBackground: false);
                return;
            }
            // The run is ended while its level still exists, before the menu is loaded below.
            level.RunEnded(RunEndReason.give_up);
        }
        // The state is read afresh after RunEnded. Someone already in the menu only loses the
        // remains of the loading screen, and the menu is not loaded again.
        if (main.RuntimeStatisticsValues.GameState == GameState.MainMenu) main.DestroyLoadingScreenObjects();
        else main.loadMenu(arg, GameState.MainMenu);
    }

    /// <summary>Whether the player is in the menu and in view.</summary>
    internal static bool CanStartRun => Main.instance!.RuntimeStatisticsValues.GameState == GameState.MainMenu
        && LayerIds.PlayerTransform.Live() is Node { ActiveInTree: true };

    /// <summary>Leaves the menu for a run. The argument is the number of its <see cref="PlayMode"/>.</summary>
    private void StartRun(string? arg)
    {
        // Tested before anything is written, so a refused start counts neither as a run nor as an
        // attempt at the mission.
        if (!CanStartRun) return;
        Main main = Main.instance!;
        DataHandler data = DataHandler.instance!;
        RunStatistics run = main.RuntimeStatisticsValues;
        // The result of the parse can be ignored, because a failure leaves 0: null, an empty text
        // or "abc" all end as a free run below.
        _ = int.TryParse(arg, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number);
        PlayMode mode = (PlayMode)number;
        if (mode == 0) mode = PlayMode.free_run;
        // The last run's result is cleared before the new mission is entered.
        run.ResetRunResult();
        // Only a mission run raises the count of attempts; a free run sets no mission here.
        if (mode == PlayMode.mission)
        {
            run.SetMission(data.SelectedMissionIndex);
            data.userData.addInt(SaveItemId.CurrentMissionAttempts, 1);
        }
        // The daily missions are tracked in every mode. The list is emptied first and then filled
        // by slot: the entry at position 0 goes to slot 0, with the mission index the player has
        // saved for it.
        run.ClearDailyMissions();
        CurrentDailyMission[] days = ResLoad.instance!.dailyMissionsAsset.CurrentDailyMissions;
        for (int slot = 0; slot < days.Length; slot++) run.TrackDailyMission(data.userData.getInt(days[slot].MissionIndexSaveValue), slot);

        main.StartingGameMode = GameMode.Default;
        run.PlayMode = mode;
        MainMenuCamera.instance.Live()?.ShowMenuCharacter(false);
        GameStateFlags.AddRunStatistic(StatId.CountRuns, 1);
        // No input until the menu has been left.
        inputPressDelay = float.PositiveInfinity;
        // Read before the level loads, so it is the score without this run.
        run.PlayerLeaderboardScoreBeforeRun = data.Leaderboard_UserScore;
        // Comes last, as mode, mission and statistics have to be set when the level loads.
        main.loadLevel();
    }
}
