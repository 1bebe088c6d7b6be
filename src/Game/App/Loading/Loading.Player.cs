namespace Game;

public sealed partial class Loading
{
    private IEnumerator<Wait> BeginSession()
    {
        while (!ResLoad.instance!.FirstLoadDone) yield return Wait.NextFrame;
        RecordLoadStep(LoadStep.LoadFirstAssets);

        // The top bar gives coins in its first frame, so the save has to be applied before it begins.
        Main.instance!.SetGameState(GameState.Init);
        if (UIController.instance != null) UIController.instance.Node.Active = true;
        bool waiting = MainBase.UserDataInstance.getInt(SaveItemId.UserAge) == 0;
        Settings.instance!.saveDataLoaded(justLaunched: true, saveChanged: false, waiting);
        AudioSystem.instance.Live()?.enabledSounds(DataHandler.instance!.isEffectSoundsEnabled);
        AudioSystem.instance.Live()?.enableMusic(DataHandler.instance!.isMusicEnabled, -1, ".wav");
        if (!waiting) yield break;

        if (!fastStartup && RunSeed is null)
            yield return Wait.For(Run(Show(PanelId.UiCanvas_AgeGate, UiCanvas_AgeGate.GetArgs(AgeGateViewType.Age))));
        Settings.instance.saveDataLoaded(justLaunched: true, saveChanged: false, waitingForConsent: false);
    }

    /// <summary>The story's beginning, once in a player's life.</summary>
    private IEnumerator<Wait> ShowComic()
    {
        if (!fastStartup && RunSeed is null && !MainBase.UserDataInstance.getFlag(SaveFlagId.IntroComicSeen))
            yield return Wait.For(Run(Show(PanelId.UiCanvas_IntroComic, args: null, SaveFlagId.IntroComicSeen)));
    }

    private IEnumerator<Wait> OpenMenu()
    {
        Main.instance!.loadMenu("", GameState.MainMenu);
        while (Main.instance!.menuIsLoading) yield return Wait.NextFrame;
        LoadingScreenBase.instance.Live()?.HideStartPicture(Main.FadeDuration);
        RecordLoadStep(LoadStep.LoadMenu);
        if (RunSeed is not { } seed) yield break;
        Main.instance.LevelGenerationSeed = seed;
        if (RunMission is { } mission)
        {
            // The home screen selects the next mission when it opens.
            while (!GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_Home)) yield return Wait.NextFrame;
            DataHandler.instance!.SelectedMissionIndex = mission;
        }
        EventHandler.instance!.DefaultBehaviour(ID.Button_StartGame,
            ByteOrderUtil.IntToText((int)(RunMission is null ? PlayMode.free_run : PlayMode.mission)), instance: null);
    }

    /// <summary>Shows a panel and ends when it has been closed. The flag is set once the player sees it.</summary>
    private static IEnumerator<Wait> Show(PanelId panel, object?[]? args, SaveFlagId seen = SaveFlagId.None)
    {
        if (GUIPanels.instance.Live() is not GUIPanels panels) yield break;
        int id = panels.ShowGuiPanelAsync(panel, args);
        while (panels.isPanelActiveOrLoading(id))
        {
            if (seen != SaveFlagId.None && panels.isPanelActive(id) && !MainBase.UserDataInstance.getFlag(seen))
                MainBase.UserDataInstance.setFlag(seen, true);
            yield return Wait.NextFrame;
        }
    }
}
