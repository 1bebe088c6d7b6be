/*
 * Runs the gliding lesson as one routine: it waits for the level, asks for a swipe up, follows the
 * jump to its top and then asks for a hold. Each question goes through StartWaitingForInput, and
 * the routine waits until waitForSwipe changes, which InputReceived brings about. The saved flag
 * is set only after the hold, so a lesson broken off earlier counts as not done.
 */
namespace Game;

public sealed partial class TutorialSystem
{
    public RoutineHandle glideTutorialHandle { get; set; }

    public void StartGlideTutorial()
    {
        // A second call during the lesson is ignored, so two routines never compete for
        // waitForSwipe.
        if (!glideTutorialHandle.IsRunning) glideTutorialHandle = Routines.Shared.Run(GlideTutorialRoutine());
    }

    /// <summary>Asks for a jump, and at its top for the hold that spreads the cape.</summary>
    internal IEnumerator<Wait> GlideTutorialRoutine()
    {
        LevelController level = LevelController.instance!;
        MainCharacterController player = level.MainCharacterController;
        player.ActiveController.ControlState = ControlFlags.MovementControl;
        while (!level.InitializeDone) yield return Wait.NextFrame;
        yield return Wait.Seconds(0.5f);
        if (Panels.isPanelActive(PanelId.UiCanvas_MissionTargetInfo))
            Panels.CloseGUIPanel(PanelId.UiCanvas_MissionTargetInfo, immediate: false, destroyBackground: false);

        BasicRunnerController basicRunner = player.BasicRunner;
        do
        {
            // A jump that an obstacle has ended is asked for again.
            while (basicRunner.MovementState != MoveState.Running) yield return Wait.NextFrame;
            Ask(GlobalType.WaitForSwipeUpTrigger);
            while (waitForSwipe == SwipeType.Up) yield return Wait.NextFrame;
            player.ActiveController.ControlState = ControlFlags.MovementControl;
            // Starts above zero so that a value left by an earlier jump is not taken for the top
            // of this one.
            basicRunner.JumpAngle = 90;
            do
            {
                basicRunner.SetGlidingEnabled(true);
                // The pending request counts as well, because the jump may not have left the
                // ground yet. Landing with the angle still above zero leads back to the question.
                yield return Wait.NextFrame;
            } while (basicRunner.JumpAngle > 0 && (basicRunner.JumpRequestPending || basicRunner.IsInAir));
        } while (basicRunner.JumpAngle > 0);

        // The finger of the swipe is still down.
        while (InputHandler.instance!.touchCount > 0)
        {
            // Time stands still until the finger is lifted, so the hold has to be a new touch and
            // the player does not sink meanwhile.
            Main.instance!.SetTimescale(scale: 0, endSlowMotion: true);
            yield return Wait.NextFrame;
        }
        Ask(GlobalType.WaitForHoldTrigger);
        while (waitForSwipe == SwipeType.Hold)
        {
            yield return Wait.NextFrame;
            basicRunner.SetGlidingEnabled(true);
            // Set again each frame, since WaitForMove reduces control while the hint's minimum
            // time runs.
            player.ActiveController.ControlState = ControlFlags.FullControl;
        }
        player.MyAnimator.SetTrigger(MovementController.GlideID);
        player.SetCapeTrigger(MovementController.GlideID);

        waitForSwipe = player.lastSwipeType = SwipeType.None;
        triggerType = GlobalType.None;
        DataHandler data = DataHandler.instance!;
        data.GlideTutorialDone(true);
        // Ends the system only if nothing else needs it: the main tutorial is done, no explanation
        // is open and no collectable routine is running.
        if (data.CheckTutorial() && !waitForTutorialPanel && !collectableInfoHandle.IsRunning) Done();
        glideTutorialHandle = default;

        void Ask(GlobalType trigger)
        {
            // Forgets the earlier swipe, which WaitForMove would otherwise accept as the answer to
            // the new question.
            player.lastSwipeType = SwipeType.None;
            player.ActiveController.ControlState = ControlFlags.FullControl;
            StartWaitingForInput(trigger, skipIfAlreadySwiped: false);
        }
    }
}
