namespace Game;

public sealed partial class Main
{
    /// <summary>Seconds that each character takes to leave the menu.</summary>
    private const float LeavingTime = 0.2f;

    private bool runFailed;

    protected override IEnumerator<Wait> TravelToLevel()
    {
        SetGameState(GameState.LoadingScreen);
        Routines.Shared.Kill(firstPanel);
        PrepareRun();
        bool teleports = RuntimeStatisticsValues.levelStartType == LevelStartType.TeleportToTargetSite;
        if (MainMenuCamera.instance.Live()?.MenuCharacterController.Live() is MenuCharController characters)
            yield return Wait.For(Run(SendAway(characters, playerToo: teleports)));
        if (EventHandler.instance != null) EventHandler.instance.inputPressDelay = 0;
        if (teleports && LoadingScreenBase.instance != null)
        {
            // The start of the run takes the black over as its own flash.
            LoadingScreenBase.instance.ShowScreenDarken(true, Color.Black, FadeDuration);
            yield return Wait.RealSeconds(FadeDuration);
        }
        if (GUIPanels.instance.Live() is GUIPanels panels)
        {
            panels.CloseAllGUIPanels(PanelId.None, false);
            panels.DestroyBackground();
        }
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

    /// <summary>Lets the characters leave one after another, the front one last and only when he does not run.</summary>
    private static IEnumerator<Wait> SendAway(MenuCharController characters, bool playerToo)
    {
        GUIPanels.instance.Live()?.GetInstance<UiCanvas_Home>().Live()?.EnableCharacterButtons(false);
        characters.CancelSwap();
        characters.CancelEntranceAnims();
        for (int i = characters.characterTeleportSlots.Length - 1; i >= (playerToo ? 0 : 1); i--)
        {
            Animator slot = characters.characterTeleportSlots[i];
            if (slot == null || slot.Node.ChildCount == 0) continue;
            slot.SetTrigger("Play");
            characters.PlayMenuEffect(EffectId.Effect_Teleport_Out, slot.Node.Position);
            AudioSystem.instance.Live()?.playEffectClip(SoundEffectId.ChuangChu, false);
            yield return Wait.Seconds(LeavingTime);
            if (slot != null && slot.Node.ChildCount > 0) slot.Node.Child(0).LocalScale = Vector3.Zero;
        }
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
        }
        LoadingScreenObjects.Clear();
        if (MainMenuCamera.instance.Live()?.VambrelBase.Live() is not Node building) return;
        building.SetParent(null);
        building.Persistent = true;
        LoadingScreenObjects.Add(building);
    }
}
