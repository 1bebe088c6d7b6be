/*
 * Halts the game for a hint or an explanation and starts it again afterwards. StartWaitingForInput
 * records the wanted move in waitForSwipe, stops time and opens the panel; WaitForMove then checks
 * for the answer frame by frame. ShowCollectableInfo sets waitForTutorialPanel instead, and
 * WaitForReader waits until that panel is gone. Both ways end in InputReceived, which clears the
 * waiting state and restores time and the animator.
 */
namespace Game;

// Hints that ask for a move, and explanations that are closed by the player.
public sealed partial class TutorialSystem
{
    /// <summary>Stops the game until the player makes the trigger's move, unless he has just made it by himself.</summary>
    public void StartWaitingForInput(GlobalType trigger, bool skipIfAlreadySwiped)
    {
        // One hint at a time: a request made while another is open is dropped, not queued.
        if (waitForSwipe != SwipeType.None) return;
        SwipeType asked = trigger switch
        {
            GlobalType.WaitForSwipeUpTrigger => SwipeType.Up,
            GlobalType.WaitForSwipeDownTrigger => SwipeType.Down,
            GlobalType.WaitForSwipeLeftTrigger => SwipeType.Left,
            GlobalType.WaitForSwipeRightTrigger => SwipeType.Right,
            GlobalType.WaitForHoldTrigger => SwipeType.Hold,
            _ => SwipeType.None,
        };
        if (asked == SwipeType.None) return;
        // A player must exist from here on, unlike in InputReceived, which also works without one.
        MainCharacterController player = Runner!;
        if (skipIfAlreadySwiped && player.lastSwipeType == asked)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Last swipe same as tutorial trigger {asked} triggerType {trigger}");
            // Counted here because InputReceived, which otherwise counts the trigger, is not
            // called for a skipped hint.
            tutorialAsset.CountTrigger(tutorialId, trigger);
            Panels.CloseGUIPanel(PanelId.UiCanvas_Tutorial, immediate: false, destroyBackground: false);
            return;
        }
        waitForSwipe = asked;
        triggerType = trigger;
        // Stays off until InputReceived turns it on again, so a wait must not be ended by clearing
        // waitForSwipe alone.
        player.MyAnimator.Enabled = false;
        GameLog.Write(this, GameLogLevel.DLevel2, $"Tutorial start wait for {trigger}");
        Main.instance!.SetTimescale(scale: 0, endSlowMotion: true);
        // WaitForMove counts this down only once the panel is active, so loading time does not use
        // it up.
        minimumDisplayTimeLeft = LaneObject.General.uiSettings.TutorialInputDisableTime;
        Panels.ShowGuiPanelAsync(PanelId.UiCanvas_Tutorial, UiCanvas_Tutorial.GetArgs(TutorialType.Movement));
    }

    /// <summary>Closes the open hint or explanation and lets the game go on.</summary>
    public void InputReceived(bool force)
    {
        MainCharacterController? player = Runner;
        // Without force, a missing player blocks the call just as one without InputControl does.
        if (!force && player.Live()?.ActiveController.ControlState.HasFlag(ControlFlags.InputControl) != true)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, "InputReceived blocked");
            return;
        }
        if (triggerType != GlobalType.None)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Tutorial input received for {triggerType}");
            tutorialAsset.CountTrigger(tutorialId, triggerType);
        }
        if (Panels.isPanelActive(PanelId.UiCanvas_Tutorial))
        {
            tutorialCanvas.Live()?.HideAll();
            Panels.CloseGUIPanel(PanelId.UiCanvas_Tutorial, immediate: false, destroyBackground: false);
        }
        triggerType = GlobalType.None;
        waitForSwipe = SwipeType.None;
        if (player != null)
        {
            player.lastSwipeType = SwipeType.None;
            if (player.MyAnimator.Live() is { } animator) animator.Enabled = true;
        }
        Main.instance!.SetTimescale(1, endSlowMotion: true);
        // A plain movement hint does not end the system here, because waitForTutorialPanel must be
        // set. Running collectable or stunt routines also keep it alive.
        if (DataHandler.instance!.CheckTutorial() && waitForTutorialPanel && !collectableInfoHandle.IsRunning
            && !stuntTutorialHandle.IsRunning)
            Done();
    }

    /// <summary>Explains what the mission collects.</summary>
    public void ShowCollectableInfo(TutorialType type)
    {
        Panels.ShowGuiPanelAsync(PanelId.UiCanvas_Tutorial, UiCanvas_Tutorial.GetArgs(type));
        // Set before the panel is open: should it fail to open, the time must run again all the same.
        waitForTutorialPanel = true;
        SlowMotionController.StartSlowMotion(0.3f, 0.5f, 0);
    }

    /// <summary>
    /// Meant to be called once a frame while a move is awaited, as each call takes one frame's time
    /// off the minimum display time.
    /// </summary>
    private void WaitForMove()
    {
        Main.instance!.SetTimescale(scale: 0, endSlowMotion: false);
        if (Runner.Live() is { } player)
        {
            MovementController runner = player.ActiveController;
            if (Panels.isPanelActive(PanelId.UiCanvas_Tutorial))
            {
                // With 0.5 seconds left and frames of 0.25, two calls only count down and the
                // third is the first that can accept a swipe.
                if (minimumDisplayTimeLeft > 0)
                {
                    runner.ControlState = ControlFlags.MovementControl;
                    // Unscaled time is needed, since the game's own time is stopped and would
                    // never use up the rest.
                    minimumDisplayTimeLeft -= Time.UnscaledDelta;
                }
                else if (player.lastSwipeType == waitForSwipe) InputReceived(false);
                else runner.ControlState = ControlFlags.FullControl;
            }
            // InputReceived has just accepted the answer, so the movement it starts must not be
            // stopped below.
            if (waitForSwipe == SwipeType.None) return;
            runner.ForceStopAllMovement();
            // Cleared on each waiting call, so a wrong swipe, or one made during the minimum time,
            // does not count later.
            player.lastSwipeType = SwipeType.None;
        }
        // A panel that is still loading counts as open; otherwise the hint would be given up
        // before it appears.
        if (!Panels.isPanelActiveOrLoading(PanelId.UiCanvas_Home) && Panels.isPanelActiveOrLoading(PanelId.UiCanvas_Tutorial)) return;
        // Nobody has answered, and nobody could any more.
        triggerType = GlobalType.None;
        if (Runner.Live() is { } left) left.ActiveController.ControlState = ControlFlags.FullControl;
        // Forced, so that time runs again even if there is no player left.
        InputReceived(true);
    }

    /// <summary>
    /// An explanation asks for no particular move; the closing of its panel is the answer.
    /// </summary>
    private void WaitForReader()
    {
        Main.instance!.SetTimescale(scale: 0, endSlowMotion: false);
        if (Panels.isPanelActiveOrLoading(PanelId.UiCanvas_Tutorial)) return;
        // Comes before waitForTutorialPanel is cleared, because InputReceived calls Done only
        // while that is still set.
        InputReceived(true);
        waitForTutorialPanel = false;
        SlowMotionController.StartSlowMotion(0.6f, 0.1f, 1);
    }
}
