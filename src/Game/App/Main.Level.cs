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
        // Some screens leave that to the run; behind them the player would wait for nothing.
        ClosePanels();
        if (MainMenuCamera.instance.Live()?.MenuCharacterController.Live() is MenuCharController characters)
            yield return Wait.For(Run(characters.SendAway(playerToo: teleports)));
        if (EventHandler.instance != null) EventHandler.instance.inputPressDelay = 0;
        if (teleports && LoadingScreenBase.instance != null)
        {
            // The start of the run takes the black over as its own flash.
            LoadingScreenBase.instance.ShowScreenDarken(true, Color.Black, FadeDuration);
            yield return Wait.RealSeconds(FadeDuration);
        }
        // What was still loading at the first time.
        ClosePanels();
        TakeAlong(hidePlayer: teleports);

        SceneLoad level = ResLoadBase.LoadBundledSceneAsync("Level");
        while (!level.IsOver) yield return Wait.NextFrame;
        if (level.Failed) throw new FileNotFoundException("There is no scene \"Level\".");
        level.Activate();

        menuIsLoading = false;
        GameTime = 0;
        GameStartTiming = true;
        IsResurrection = false;
        AudioSystem.instance.Live()?.playBackgroundMusic(MusicTrack.Game, -1, MusicFiles, true);
        LevelController.instance.Live()?.energyController.InitMission(RuntimeStatisticsValues.CurrentMissionType);
        UIController.instance.Live()?.ResetCurrencyView();
        GUIPanels.instance.Live()?.ShowGuiPanelAsync(PanelId.UiCanvas_GamePlay);
    }

    /// <summary>The player can go on in the menu, and hears why he is there again.</summary>
    protected override void ReturnFromFailedStart()
    {
        menuIsLoading = false;
        runFailed = true;
        loadMenu("", GameState.MainMenu);
    }

    private static void ClosePanels()
    {
        if (GUIPanels.instance.Live() is not GUIPanels panels) return;
        panels.CloseAllGUIPanels(PanelId.None, false);
        panels.DestroyBackground();
    }

    /// <summary>The player stays in view inside the menu's building while the level loads.</summary>
    private void TakeAlong(bool hidePlayer)
    {
        if (LayerIds.PlayerTransform.Live() is Node player)
        {
            player.SetParent(null);
            player.Persistent = true;
            player.ResetLocalTransform();
            if (hidePlayer) player.LocalScale = Vector3.Zero;
            if (player.Get<MainCharacterController>()!.Shadow.Live() is Node shadow) shadow.Persistent = true;
        }
        LoadingScreenObjects.Clear();
        if (MainMenuCamera.instance.Live()?.VambrelBase.Live() is not Node building) return;
        building.SetParent(null);
        building.Persistent = true;
        LoadingScreenObjects.Add(building);
    }
}
