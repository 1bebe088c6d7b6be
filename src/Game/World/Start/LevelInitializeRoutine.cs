namespace Game;

/// <summary>
/// Brings a run from its scene to a player who runs on a road; around him the menu is still being left meanwhile. Everybody
/// else waits for <see cref="LevelController.InitializeDone"/>.
/// </summary>
/// <remarks>
/// Road: what the first blocks are chosen by.<br/>
/// Things: what lies on the road and is taken from pools, and what the mission brings.<br/>
/// Entry: how the player comes into the run, out of the menu's building or down from the sky.
/// </remarks>
internal sealed partial class LevelInitializeRoutine(LevelController level, SiteTemplate? testSite)
{
    private const int FramesBeforeShakes = 10;
    /// <summary>How far the player must have left the station behind before it goes.</summary>
    private const float LeftStation = 10;

    private static RunStatistics RunValues => Main.instance!.RuntimeStatisticsValues;
    private static bool IsTeleport => RunValues.levelStartType == LevelStartType.TeleportToTargetSite;
    private MainCharacterController Player => level.MainCharacterController;

    public IEnumerator<Wait> Run()
    {
        level.InitializeState = StartStep.Begun;
        yield return Wait.NextFrame;

        level.InitializeState = StartStep.PlayerSought;
        level.SetupPlayer();
        // Until the run begins no key reaches the player.
        Player.Enabled = false;
        level.InitializeState = StartStep.PlayerReady;
        level.levelBackground.Node.Active = true;
        level.BackgroundFollow();
        AnimatorParameterCache.ResetTriggers(Player.MyAnimator);
        level.InitializeState = StartStep.BackgroundShown;
        if (!IsTeleport) WalkToTheDoor();
        level.InitializeState = StartStep.EntranceChosen;
        Player.ActiveController = Player.BasicRunner;

        level.InitializeState = StartStep.ControllerChosen;
        CameraController cameras = CameraController.instance!;
        cameras.rigBrain.IgnoreTimeScale = true;
        level.InitializeState = StartStep.CameraUnscaled;
        yield return Wait.NextFrame;
        level.curveController.ChangeCurveSettings(Player.ActiveController.GetCurveSettings());
        level.curveController.CurveStrength = 1;
        level.InitializeLevelData();
        yield return Wait.NextFrame;

        level.InitializeState = StartStep.LevelReady;
        SiteTemplate site = BeginSites();
        BundleLoadRequest block = ResLoad.LoadBundleAssetAsync("Prefabs/Block", ".prefab", bundleIndex: 0, 1);
        while (!block.IsDone) yield return Wait.NextFrame;
        if (block.AssetTransform.Live() is not { } template)
        {
            Log.Error("There is no template for blocks, and so no road.");
            Main.instance!.loadMenu("", GameState.MainMenu);
            yield break;
        }
        level.BlockPrefab = template;
        PlaceStart(site);
        level.InitializeState = StartStep.GroundPlaced;
        PrepareBlockChoice();
        level.InitializeState = StartStep.BlocksPrepared;
        level.ChangeCurrentSiteTemplate(site);
        level.ChangeFogSiteTemplate(site, site.site);
        level.SiteCustomColorEffect = 1;
        level.SiteTemplateForFog = level.NextSiteTemplateForFog;
        yield return Wait.NextFrame;
        level.InitializeState = StartStep.SiteShown;
        DrawPowerUpLimits();
        level.InitializeState = StartStep.PowerUpsDrawn;
        ApplyMission();
        yield return Wait.NextFrame;
        Main.instance!.SetGameState(GameState.Game);
        level.MyMeshCombiner = level.Node.Add<MeshCombinerTamo>();
        yield return Wait.NextFrame;

        level.InitializeState = StartStep.MissionApplied;
        QueueCollectables();
        level.InitializeState = StartStep.CollectablesQueued;
        foreach (Wait wait in LoadMission()) yield return wait;
        level.InitializeState = StartStep.BlocksQueued;
        level.MyJobQueue.AddJob(new DelegateJob(MakeCoinMaterials), afterCurrent: false);
        // The road begins inside the hall: it must not take the floor's place before the player's eyes.
        while (cameraLeaves.IsRunning || IsTeleport && Main.instance.MenuDeparture.IsRunning)
        {
            Pump();
            yield return Wait.NextFrame;
        }
        level.QueueFirstBlocks(level.MyJobQueue, (byte)RandomStream.Default);
        BundleLoadRequest? landing = IsTeleport && !Settings.Features!.DisableParticleEffects
            ? ResLoad.LoadBundleAssetAsync("Prefabs/Effects/Effect_SuperHero_Landing_Land", ".prefab", bundleIndex: 0, 1) : null;
        PathSliceBuilder.Instance.Live()?.ResetToNewYHeight(LevelController.GetGroundYPos());
        while (!level.MyJobQueue.IsEmpty || Main.instance.MenuDeparture.IsRunning)
        {
            Pump();
            // The door sticks for longer than the rest of the street takes.
            if (!IsTeleport && IsStreetInSight) OpenDoors();
            yield return Wait.NextFrame;
            level.CheckEnablePathSliceBuilder();
        }
        // Those who have left the menu needed the clock. From here on it stands still until the run begins.
        Time.Scale = 0;
        Main.instance.GameTime = 0;
        CreateEffectPools();
        JobStep coins = QueuePool(LaneObjectType.Collectable_Coin, CoinBatch, made: 0);

        foreach (Wait wait in IsTeleport ? Land(landing) : LeaveStation()) yield return wait;
        if (Player.Node.Get<ViewPoint>().Live() is { } view) view.Enabled = true;
        level.SetMainCharacterLightingValues();
        level.InitializeState = StartStep.Arrived;
        LetTimeRun();
        foreach (Wait wait in BeginChase()) yield return wait;
        BeginRun(cameras);

        yield return Wait.Frames(FramesBeforeShakes);
        Routines.Shared.Run(cameras.LoadSignalSources());
        while (LayerIds.PlayerTransform.Live() is { } player && player.Position.Z < MainMenuCamera.VambrelBaseWorldPosFarZ + LeftStation)
            yield return Wait.NextFrame;
        if (testSite != null)
        {
            level.NextSiteTemplateForFog = null;
            level.ChangeFogSiteTemplate(testSite, Site.None);
        }
        level.CheckSiteChange();
        while (!coins.IsDone) yield return Wait.NextFrame;
        level.InitializeState = StartStep.CoinsReady;
        foreach (Wait wait in RemoveStation()) yield return wait;
        if (RenderTimeCollector.instance != null) RenderTimeCollector.instance.startDelay = 1;
        Player.EnableShadow(Player.MyTransform.Position);
        cameras.DisableMenuCameras();
        level.InitializeRoutineHandle = default;
        level.InitializeState = StartStep.Over;
    }

    private void BeginRun(CameraController cameras)
    {
        Player.trackStuntLaneMisses = DataHandler.instance!.IsStuntsUnlocked;
        Player.EnableCharacter();
        level.InitializeState = StartStep.Running;
        cameras.rigBrain.IgnoreTimeScale = false;
        Player.MyAnimator.Unscaled = false;
        if (Player.CapeAnimator != null) Player.CapeAnimator.Unscaled = false;
        Player.MyAnimator.SetTrigger(MovementController.RunId);
        Player.SetCapeTrigger(MovementController.RunId);
    }

    /// <summary>Lets the job queue work: nobody else does before the run has begun.</summary>
    private void Pump()
    {
        if (!level.InitializeDone) level.RunJobQueue(0);
    }

    /// <summary>Lets the time run. A player who has paused meanwhile says himself when it goes on.</summary>
    private static void LetTimeRun()
    {
        if (GUIPanels.instance.Live()?.isPanelActive(PanelId.UiCanvas_PauseMenu) != true) Time.Scale = 1;
    }

    private static bool IsOpening(PanelId panel) => GUIPanels.instance.Live()?.isPanelActiveOrLoading(panel) == true;

    /// <summary>Covers the picture with black.</summary>
    private void Flash(float alpha) => level.energyController.gameplayCanvas.Live()?.SetFlashColor(Color.Black.WithAlpha(alpha));
}
