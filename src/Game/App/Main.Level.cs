namespace Game;

public sealed partial class Main
{
    private bool runFailed;

    protected override IEnumerator<Wait> TravelToLevel()
    {
        SetGameState(GameState.LoadingScreen);
        Routines.Shared.Kill(firstPanel);
        PrepareRun();
        bool teleports = RuntimeStatisticsValues.levelStartType == LevelStartType.TeleportToTargetSite;
        // On the way to another place the dark goes below the panels: those that it still covers would flash up.
        bool inDark = teleports && LoadingScreenBase.instance.Live() is { DarkensPanels: true };
        // Some screens leave their closing to the run; behind them the player would wait for nothing.
        ClosePanels(immediate: inDark);
        if (inDark) RemovePanels();
        // On the way to another place it gets dark, or stays so.
        if (!teleports) Lighten();
        SceneLoad level = ResLoadBase.LoadBundledSceneAsync("Level");
        if (MainMenuCamera.instance.Live()?.MenuCharacterController.Live() is MenuCharController characters)
        {
            characters.CancelSwap();
            characters.CancelEntranceAnims();
            MenuDeparture = Run(LeaveMenu(characters, teleports));
            if (!teleports)
                foreach (Wait wait in characters.WaitForRunner()) yield return wait;
        }
        while (!level.IsOver) yield return Wait.NextFrame;
        if (level.Failed) throw new FileNotFoundException("There is no scene \"Level\".");
        if (EventHandler.instance != null) EventHandler.instance.inputPressDelay = 0;
        // This closes what was still loading at the first time.
        ClosePanels(immediate: false);
        // The player's shadow lies in the menu's scene, also when he stays there for a while yet.
        if (LayerIds.PlayerTransform.Live()?.Get<MainCharacterController>()!.Shadow.Live() is Node shadow) shadow.Persistent = true;
        if (!teleports) LevelController.TakePlayerAlong();
        KeepStation();
        level.Activate();

        menuIsLoading = false;
        GameTime = 0;
        GameStartTiming = true;
        IsResurrection = false;
        AudioSystem.instance.Live()?.playBackgroundMusic(MusicTrack.Game, -1, MusicFiles, loop: true);
        LevelController.instance.Live()?.energyController.InitMission(RuntimeStatisticsValues.CurrentMissionType);
        UIController.instance.Live()?.ResetCurrencyView();
        GUIPanels.instance.Live()?.ShowGuiPanelAsync(PanelId.UiCanvas_GamePlay);
    }

    /// <summary>The player can go on in the menu, and hears why he is there again.</summary>
    protected internal override void ReturnFromFailedStart()
    {
        menuIsLoading = false;
        runFailed = true;
        loadMenu("", GameState.MainMenu);
    }

    private static void ClosePanels(bool immediate)
    {
        if (GUIPanels.instance.Live() is not GUIPanels panels) return;
        panels.CloseAllGUIPanels(PanelId.None, immediate);
        panels.DestroyBackground();
    }

    private static IEnumerator<Wait> LeaveMenu(MenuCharController characters, bool teleports)
    {
        // Where nobody stands, behind some screens and after a run that is played again, it is dark at once.
        float seconds = LayerIds.PlayerTransform!.LocalScale == Vector3.Zero ? 0 : FadeDuration;
        foreach (Wait wait in characters.SendAway(playerToo: teleports)) yield return wait;
        if (!teleports || LoadingScreenBase.instance.Live() is not { } screen)
        {
            yield return Wait.Seconds(MenuCharController.TimeToGo);
            yield break;
        }
        // The start of the run takes the black over as its own flash. The player reads his goal meanwhile.
        screen.ShowScreenDarken(show: true, Color.Black, seconds, belowPanels: true);
        yield return Wait.RealSeconds(seconds);
    }

    /// <summary>The menu's building stays in view around the player until he has run out of it.</summary>
    private void KeepStation()
    {
        LoadingScreenObjects.Clear();
        if (MainMenuCamera.instance.Live()?.VambrelBase.Live() is not Node building) return;
        building.SetParent(null);
        building.Persistent = true;
        LoadingScreenObjects.Add(building);
    }
}
