namespace Game;

// What has to end with a run, so that the next one begins like the first.
public sealed partial class Main
{
    private void CloseRun()
    {
        GameStartTiming = false;
        RuntimeStatisticsValues.CommitRunStatistics(clear: true, subtract: false);
        RuntimeStatisticsValues.CurrentRunBonus = default;
        // A character can be lent for one run.
        if (DataHandler.instance.Live() is not DataHandler data) return;
        if (!data.IsCharacterUnlocked(data.SelectedCharacter)) data.SelectedCharacter = CharacterType.Korvel;
        data.SaveInBackground();
    }

    /// <summary>Ends all routines, and forgets them: whoever still waited for one would wait for ever.</summary>
    private void EndRoutines()
    {
        Routines.Shared.KillAll();
        Routines.Shared.Kill(MenuDeparture);
        SlowMotionController.SlowMotionHandle = default;
        if (AudioSystem.instance.Live() is AudioSystem audio) audio.BGMusicHandle = audio.LoopingSoundLoadHandle = default;
        if (GUIPanels.instance.Live() is not GUIPanels panels) return;
        panels.ongoingPanelLoad = PanelId.None;
        panels.ongoingPanelLoadId = 0;
        panels.queuedPanels.Clear();
    }

    private void ResetSurroundings()
    {
        ClosePanels(immediate: true);
        // What still fades would come out of the dark again. Before the first picture it may end by itself.
        if (LoadingScreenBase.instance.Live() is { ShowsStartPicture: false }) RemovePanels();
        SetTimescale(1, endSlowMotion: true);
        if (LoadingScreenBase.instance.Live() is LoadingScreenBase { transparentLoadingScreenVisible: true } screen)
            screen.SetTransparentLoadingScreenVisible(visible: false, LoadingScreenReason.None);
        TutorialSystem.instance.Live()?.CancelAllTutorials();
        if (EventHandler.instance.Live() is EventHandler { inputPressDelay: float.PositiveInfinity } events) events.inputPressDelay = 0;
        if (CameraController.instance.Live() is CameraController cameras && cameras.rigBrain != null)
        {
            cameras.rigBrain.IgnoreTimeScale = false;
            cameras.rigBrain.Blends = cameras.defaultCustomBlends;
            cameras.runBackground.Active = cameras.spaceBackground.Active = false;
        }
    }

    /// <summary>Those that are closing, too, and backgrounds.</summary>
    private static void RemovePanels()
    {
        if (GUIPanels.instance.Live() is GUIPanels panels) Tools.destroyChildren(panels.RuntimeUI);
    }

    /// <summary>The player lives through changes of scene, but his movement begins only once: the menu builds him anew.</summary>
    private void RemoveRunObjects()
    {
        // The level's road would turn round a corner without the player.
        if (LevelController.instance.Live() is LevelController level) level.Enabled = false;
        Tools.Destroy(LayerIds.PlayerTransform.Live()?.Get<MainCharacterController>().Live()?.Shadow);
        if (LayerIds.PlayerTransform.Live() is Node player)
        {
            // What the player reached in this last frame would count for the next run.
            player.Active = false;
            Tools.Destroy(player);
            LayerIds.PlayerTransform = null;
        }
        DestroyLoadingScreenObjects();
        foreach (Node root in Scenes.Roots)
            if (root.GetBelow<MenuCharController>(inactive: true) != null) Tools.Destroy(root);

        LevelGenerationSeed = 0;
        if (ResLoad.instance.Live() is not ResLoad loader) return;
        loader.ClearCaches();
        loader.ClearLaneObjectCache();
    }
}
