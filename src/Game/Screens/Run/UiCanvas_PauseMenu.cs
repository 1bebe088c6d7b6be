/*
 * Stops the game's time while the menu is open and starts it again when the panel is destroyed.
 * The close button has two steps that share countdownRunning: the first click swaps the layout for
 * a countdown, and the second click, or OnFrame when the time is up, closes the panel. Giving up
 * leads to LeaveRun, either at once or after an advert through ForcedAdClosed. The pause button of
 * the bar is hidden in init and returns only if the run can still go on.
 */
namespace Game;

/// <summary>Holds the run until the player goes on, after a countdown, or gives up.</summary>
public sealed class UiCanvas_PauseMenu : GUIPanel
{
    /// <summary>Over the whole picture; a tap ends the countdown.</summary>
    public InputListener SkipTimerRect = null!;
    /// <summary>Seconds of the countdown.</summary>
    public float AutomaticContinueTime = 3;
    public FadingPart PauseLayout = null!;
    public Node ContinueRunTimerText = null!;
    public ClipPlayer ContinueRunTimerAnim = null!;

    private bool countdownRunning;
    private bool countdownSoundStarted;
    private float countdownTimeLeft;

    /// <summary>
    /// False also when there is no level any more; closing then needs no countdown.
    /// </summary>
    private static bool RunGoesOn => LevelController.instance.Live() is { IsWon: false, IsLost: false };

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads)
    {
        ShowPauseButton(false);
        Main.instance!.SetTimescale(scale: 0, endSlowMotion: true);
    }

    public override void show()
    {
        if (KeldaSdk.Instance.HasInters) KeldaSdk.Instance.ShowInters("Pause", onClose: null);
    }

    public override void OnCloseStarted()
    {
        StopSound();
        // Unless the flag allows pausing in a stunt, going on costs the player the stunt area: it
        // ends as cancelled and counts as used.
        if (!ResLoad.instance!.generalConfigsAsset.IsFlagEnabled(GeneralConfigFlags.CanPauseDuringStunt))
            LevelController.instance.Live()?.MainCharacterController.Live()?.BasicRunner.StuntAreaExpired(cancelled: true, markUsed: true);
    }

    public override void OnPanelDestroyed()
    {
        // While the game quits or the menu loads, the time scale and the pause button are left
        // alone.
        if (MainBase.quitting || Main.instance.Live() is not { menuIsLoading: false } main) return;
        GUIPanels panels = GUIPanels.instance!;
        // Another pause menu may be open or loading already; time then stays stopped for it.
        if (!panels.isPanelActiveOrLoading(PanelId.UiCanvas_PauseMenu)) main.SetTimescale(1, endSlowMotion: true);
        if (panels.isPanelActive(PanelId.UiCanvas_GamePlay) && RunGoesOn) ShowPauseButton(true);
    }

    /// <summary>The first click starts the countdown, the second one ends it.</summary>
    public override void closeButton_Clicked()
    {
        if (isClosing) return;
        // With a decided run there is nothing to count down to, so the first click closes at once.
        if (countdownRunning || !RunGoesOn)
        {
            Close(immediate: false, destroyBackground: false);
            return;
        }
        ShowCountdown(true);
        // The second half of a double click would end it.
        EventHandler.instance!.inputPressDelay = ResLoad.instance!.generalConfigsAsset.uiSettings.MinimumPanelDisplayTime;
        countdownTimeLeft = AutomaticContinueTime;
        ContinueRunTimerAnim.Play();
        countdownSoundStarted = AudioSystem.instance.Live()?.CreateLoopingEffectSound(LoopingSound.Countdown, 1, 1, muffleMusic: false,
            startMuffleFrequency: 0) == true;
    }

    /// <summary>The player has left the game meanwhile: he says anew when it goes on.</summary>
    public void ResetPanel()
    {
        StopSound();
        ShowCountdown(false);
    }

    public void GiveUp_Clicked()
    {
        Main main = Main.instance!;
        GeneralConfigsAsset configs = ResLoad.instance!.generalConfigsAsset;
        // The advert comes only if both settings, the advert itself and the player's data allow
        // it. The run is then left in ForcedAdClosed, not here.
        if (configs.IsFlagEnabled(GeneralConfigFlags.ForcedAdsOnGiveUp) && configs.IsForcedAdsEnabled
            && main.IsInterstitialAdAvailable("") && DataHandler.instance!.ShouldInterstitialBeShown)
        {
            LoadingScreenBase.instance.Live()?.ShowScreenDarkenImmediate(show: true, Color.Black);
            main.WatchInterstitialAd(AdPlacement.forcedAd_giveUp_interstitial, AdKind.interstitial, "", "", keepPaused: true);
        }
        else LeaveRun();
        // Done on both ways, so the end of the run is reported without waiting for the advert.
        main.GameStartTiming = false;
        RunEndReport.Send("PauseReturn");
    }

    public void ForcedAdClosed(AdPlacement placement) => LeaveRun();

    protected override void OnFrame()
    {
        // Something else may have started time again under the open menu, so it is stopped anew.
        // Slow motion and a closing panel are left out, as they may change the scale themselves.
        if (Time.Scale > 0 && !SlowMotionController.SlowMotionHandle.IsRunning && !isClosing)
        {
            Main.instance!.SetTimescale(scale: 0, endSlowMotion: true);
            return;
        }
        if (!countdownRunning) return;
        // The scale is 0 during the pause, so scaled time would never bring the countdown to its
        // end.
        countdownTimeLeft -= Time.UnscaledDelta;
        // The flag is still set, so this takes the closing branch. Later frames come here again
        // until the panel is gone, and isClosing stops them.
        if (countdownTimeLeft <= 0) closeButton_Clicked();
    }

    private void LeaveRun() => EventHandler.instance!.DefaultBehaviour(ID.Button_Menu, "", Node);

    private void ShowCountdown(bool visible)
    {
        // The layout and the countdown exclude each other, and the large tap area works only while
        // the countdown runs, so it does not cover the menu's buttons.
        countdownRunning = visible;
        PauseLayout.Show(!visible);
        ContinueRunTimerText.Active = visible;
        SkipTimerRect.Enabled = visible;
    }

    /// <summary>Stops only the countdown's own sound: another one can have been there before.</summary>
    private void StopSound()
    {
        if (countdownSoundStarted) AudioSystem.instance.Live()?.ClearLoopingEffectSound();
        countdownSoundStarted = false;
    }

    private static void ShowPauseButton(bool visible)
    {
        if (UIController.instance.Live() is UIController bar) bar.PauseButton.Node.Active = visible;
    }
}
