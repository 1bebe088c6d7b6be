/*
 * Brings the player to the menu and opens the panel it was loaded for. The loadMenu overload
 * stores a state and an argument, TravelToMenu clears the run away and loads the scene, and
 * BeginMenu uses both values up. While menuIsLoading is set, further requests are refused; if it
 * is set again after BeginMenu, a new run is under way. The routine that opens the first panel is
 * kept in firstPanel, so that the next journey can stop it.
 */
namespace Game;

public sealed partial class Main
{
    private const string MusicFiles = ".wav";
    private const PanelId Journal = PanelId.UiCanvas_MissionJournal;

    private RoutineHandle firstPanel;

    public partial void loadMenu(string argument, GameState state)
    {
        // Checked before anything is stored: a refused request must not change what the journey
        // under way will open.
        if (menuIsLoading) return;
        MenuArgument = argument;
        OverrideGameStateOnMenuLoaded = state;
        if (LevelController.instance.Live() is LevelController level)
        {
            // A level may still be setting itself up, and must not go on with that while its scene
            // is being left.
            Routines.Shared.Kill(level.InitializeRoutineHandle);
            level.InitializeRoutineHandle = default;
        }
        loadMenu();
    }

    /// <summary>
    /// The journal's number travels as text, and BeginMenu reads it back into a PanelId.
    /// </summary>
    public partial void loadMenuMissionCompleted()
    {
        if (Configs.Live()?.IsFlagEnabled(GeneralConfigFlags.SimplifiedUIFlow) == true)
            loadMenu("", GameState.MainMenu);
        else loadMenu(ByteOrderUtil.IntToText((int)Journal), GameState.MenuWithoutHome);
    }

    protected override IEnumerator<Wait> TravelToMenu()
    {
        SetGameState(GameState.LoadingScreen);
        Routines.Shared.Kill(firstPanel);
        // The first menu comes out from behind the start picture, all others from the dark.
        if (LoadingScreenBase.instance.Live() is { ShowsStartPicture: false } screen)
            screen.ShowScreenDarkenImmediate(show: true, Color.Black);

        runValueCleanOngoing = true;
        skillExecuter.KillAllSkills();
        yield return Wait.NextFrame;
        CloseRun();
        runValueCleanOngoing = false;
        // Routines end before the objects that they may be working on are destroyed.
        EndRoutines();
        ResetSurroundings();
        RemoveRunObjects();

        SceneLoad menu = ResLoadBase.LoadBundledSceneAsync("Menu");
        while (!menu.IsOver) yield return Wait.NextFrame;
        // On failure Open has already begun to quit, and menuIsLoading stays set, so that no other
        // journey can start.
        if (!Open(menu, "Menu")) yield break;

        // Before the first calls of the new objects, which light the player they find.
        menuIsLoading = false;
        SetGameState(GameState.MainMenu);
        CameraController.instance.Live()?.EnableMenuCameras();
        MainMenuCamera.instance.Live()?.ShowMenuCharacter(true);
        if (AudioSystem.instance.Live() is { } audio)
        {
            audio.playBackgroundMusic(MusicTrack.Menu, -1, MusicFiles, loop: true);
            // Made ready here because TravelToLevel plays this track as soon as the level opens.
            audio.PrepareMusic(MusicTrack.Game, MusicFiles);
        }
        UIController.instance.Live()?.ResetCurrencyView();
        BeginMenu();
        // Set by ReturnFromFailedStart alone, and cleared below so that the hint is shown once.
        if (runFailed) UIController.instance.Live()?.ShowTip(LocalizationTable.Get(TextId.txt_try_again));
        runFailed = false;
        // One panel can lead to the next: only the last one is to be seen, and no hall behind it.
        while (!menuIsLoading && GUIPanels.instance.Live() is { loadingPanelsCount: > 0 }) yield return Wait.NextFrame;
        // A run that has begun meanwhile decides itself how long it stays dark.
        if (menuIsLoading) yield break;
        GUIPanels.instance.Live()?.CoverScene();
        Lighten();
    }

    private static void Lighten() => LoadingScreenBase.instance.Live()?.ShowScreenDarken(show: false, Color.Black, FadeDuration);

    internal static float FadeDuration => Configs.Live()?.uiSettings.MenuLoadingScreenFadeDuration ?? 0;

    /// <summary>Does what the menu was loaded for, once.</summary>
    private void BeginMenu()
    {
        (GameState state, string argument) = (OverrideGameStateOnMenuLoaded, MenuArgument);
        // Put back before the switch acts, so that a later loadMenu without arguments finds the
        // plain menu and not this errand.
        OverrideGameStateOnMenuLoaded = GameState.MainMenu;
        MenuArgument = "";
        // Text that is not a number gives 0, and the cases below go on with that.
        _ = int.TryParse(argument, NumberStyles.Integer, CultureInfo.InvariantCulture, out int number);
        switch (state)
        {
            case GameState.Game:
                EventHandler.instance.Live()?.DefaultBehaviour(ID.Button_StartGame, argument);
                // When no run has begun, menuIsLoading is still false, and the player needs a
                // panel to go on from.
                if (!menuIsLoading) OpenFirst(PanelId.UiCanvas_Home);
                break;
            case GameState.MenuWithoutHome:
                UIController.instance.Live()?.EnableDisableResources(false);
                // The mission is chosen before the journal opens, so that the panel finds the new
                // choice.
                if ((PanelId)number == Journal) DataHandler.instance!.SelectNextMission();
                OpenFirst((PanelId)number);
                break;
            case GameState.RestartMission:
                OpenFirst(PanelId.UiCanvas_CharacterSelect,
                    UiCanvas_CharacterSelect.GetArgs(1, (int)SelectedMissionType, characterSelected: false));
                break;
            case GameState.MissionArea: OpenFirst(PanelId.UiCanvas_MissionArea); break;
            default: OpenFirst(PanelId.UiCanvas_Home, UiCanvas_Home.GetArgs((PanelId)number)); break;
        }
    }

    /// <summary>
    /// The type follows from the goal of the selected mission. Without data, or without a mission
    /// at that index, it is None.
    /// </summary>
    private static MissionType SelectedMissionType =>
        DataHandler.instance.Live() is DataHandler data && MissionsAsset.Find(data.SelectedMissionIndex) is { } selected
            ? ResLoad.instance!.missionsInfoAsset.GetMissionType(selected.MissionGoal) : MissionType.None;

    private void OpenFirst(PanelId panel, object?[]? args = null)
    {
        // Run by this object, the routine is not reached by the KillAll in EndRoutines; both
        // journeys therefore stop it by its handle.
        if (GUIPanels.instance.Live() is GUIPanels panels) firstPanel = Run(StayUntilOpen(panels, panel, args));
    }

    /// <summary>
    /// A menu without any panel has no way out: when the one asked for does not come up, the home screen is tried until it does.
    /// </summary>
    private static IEnumerator<Wait> StayUntilOpen(GUIPanels panels, PanelId panel, object?[]? args)
    {
        while (true)
        {
            // The id stands for this one request, so another request for the same panel is not
            // mistaken for it.
            int id = panels.ShowGuiPanelAsync(panel, args);
            while (panels.isPanelActiveOrLoading(id))
            {
                if (panels.isPanelActive(id)) yield break;
                yield return Wait.NextFrame;
            }
            // If the journal fails, home is asked for at once; only a failed home screen waits a
            // second before the next try. Real seconds pass even when the time scale is 0.
            if (panel == PanelId.UiCanvas_Home) yield return Wait.RealSeconds(1);
            (panel, args) = (PanelId.UiCanvas_Home, null);
        }
    }
}
