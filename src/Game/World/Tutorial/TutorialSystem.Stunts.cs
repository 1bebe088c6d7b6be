/*
 * Runs the lesson for the first stunt as one routine. It puts the runner squarely on a lane, waits
 * until the stunt is being performed, stops time while the explanation is open, and then gives
 * control back and asks for swipes towards coins until the stunt ends. The routine reaches the
 * panel through tutorialCanvas, which the panel sets itself in its init. stuntTutorialHandle keeps
 * a second run from starting and lets CancelAllTutorials kill the first. The last step saves that
 * the lesson is done and removes the whole system.
 */
namespace Game;

public sealed partial class TutorialSystem
{
    /// <summary>
    /// Seconds of unscaled time, since the game's own time stands still meanwhile; an open pause
    /// menu doesn't use them up.
    /// </summary>
    private const float StuntInfoTime = 3;
    /// <summary>A coin farther ahead than this can still be reached later.</summary>
    private const float StuntCoinRange = 6;

    public RoutineHandle stuntTutorialHandle { get; set; }

    public void StartStuntTutorial()
    {
        if (LevelController.instance != null && !stuntTutorialHandle.IsRunning)
            stuntTutorialHandle = Routines.Shared.Run(StuntTutorialRoutine());
    }

    /// <summary>Explains the first stunt while the runner hangs in the air, and then leads him from coin to coin.</summary>
    internal IEnumerator<Wait> StuntTutorialRoutine()
    {
        GameLog.Write(this, GameLogLevel.DLevel2, "StartStuntTutorial");
        BasicRunnerController basicRunner = LevelController.instance!.MainCharacterController.BasicRunner;
        Node runner = basicRunner.Node;
        // Position, CurrentLane and camera have to agree from here on: LeadToCoin compares the
        // lane of a coin with CurrentLane, not with the position.
        Lane lane = LevelController.GetClosestLane(runner.Position.X);
        runner.SetPositionX(LevelController.GetLaneXPos(lane, 1));
        basicRunner.CurrentLane = lane;
        basicRunner.AdjustCameraToLane(lane);
        FreezeRunner(basicRunner);
        // Repeated for each frame of a lane change. While time runs, FreezeRunner clears the
        // sideways movement only, so the flight itself isn't cleared here.
        while (basicRunner.LaneChangeInProgress)
        {
            yield return Wait.NextFrame;
            FreezeRunner(basicRunner);
        }
        while (basicRunner.StuntState != StuntPhase.PerformingStunt) yield return Wait.NextFrame;

        Panels.ShowGuiPanelAsync(PanelId.UiCanvas_Tutorial, UiCanvas_Tutorial.GetArgs(TutorialType.Stunt));
        GameLog.Write(this, GameLogLevel.DLevel2, "Wait for panel to load");
        // Waits for a load of any panel, not just this one, with time stopped.
        while (Panels.ongoingPanelLoad != PanelId.None)
        {
            Hold();
            yield return Wait.NextFrame;
        }
        // Usually set already by the panel's init; looked up only when it is not.
        if (tutorialCanvas == null) tutorialCanvas = Panels.GetInstance<UiCanvas_Tutorial>();
        if (tutorialCanvas != null)
        {
            float displayTime = StuntInfoTime;
            GameLog.Write(this, GameLogLevel.DLevel2, $"Display panel for {displayTime} seconds");
            // Ends early when the player closes the panel.
            while (displayTime > 0 && Panels.isPanelActiveOrLoading(PanelId.UiCanvas_Tutorial))
            {
                if (!Panels.isPanelActiveOrLoading(PanelId.UiCanvas_PauseMenu)) displayTime -= Time.UnscaledDelta;
                Hold();
                yield return Wait.NextFrame;
            }
            Panels.CloseGUIPanel(PanelId.UiCanvas_Tutorial, immediate: false, destroyBackground: false);
        }
        // FreezeRunner left him with MovementControl only, so without this he would ignore the
        // swipes that are asked for next.
        basicRunner.ControlState = ControlFlags.FullControl;
        if (Time.Scale <= 0) Main.instance!.SetTimescale(1, endSlowMotion: true);

        while (basicRunner.StuntInProgress)
        {
            LeadToCoin(basicRunner);
            yield return Wait.Seconds(0.05f);
        }
        GameLog.Write(this, GameLogLevel.DLevel2, "StuntTutorial ended");
        DataHandler.instance!.SetStuntTutorialDone(true);
        // Has to come before Done: destroying the component calls CancelAllTutorials, which kills
        // the routine that this handle names, and that is the one still running.
        stuntTutorialHandle = default;
        Done();

        void Hold()
        {
            // Time is stopped first, because FreezeRunner clears the whole movement only at a
            // scale of 0.01 or less, and otherwise just its X.
            if (Time.Scale > 0) Main.instance!.SetTimescale(scale: 0, endSlowMotion: true);
            FreezeRunner(basicRunner);
        }
    }

    private void LeadToCoin(BasicRunnerController runner)
    {
        // Asks for nothing during a lane change or without a coin in reach; the routine tries
        // again 0.05 seconds later.
        if (runner.LaneChangeInProgress || FindStuntCoin(runner).Live() is not { } coin) return;
        float x = coin.Position.X;
        if (LevelController.GetClosestLane(x) == runner.CurrentLane) return;
        StartWaitingForInput(x < runner.Node.Position.X ? GlobalType.WaitForSwipeLeftTrigger : GlobalType.WaitForSwipeRightTrigger,
            skipIfAlreadySwiped: false);
    }

    /// <summary>The nearest coin of the flight that is within reach.</summary>
    private static Node? FindStuntCoin(BasicRunnerController runner)
    {
        Vector3 from = runner.Node.Position;
        Node? nearest = null;
        float least = float.MaxValue;
        foreach (StuntCoin coin in runner.stuntCoins)
        {
            if (coin.laneObj == null || coin.laneObj.ObjectType != LaneObjectType.Collectable_Coin) continue;
            Node node = coin.laneObj.Node;
            float ahead = node.Position.Z - from.Z, distance = Vector3.Distance(node.Position, from);
            // Neither the coin's first place nor its present one may lie behind the runner. With
            // him at Z 10, a coin at 16 still counts and one at 16.5 doesn't. Of two equally near
            // coins the first in the list stays.
            if (coin.originalPos.Z < from.Z || ahead is < 0 or > StuntCoinRange || !node.ActiveInTree || distance >= least) continue;
            (nearest, least) = (node, distance);
        }
        return nearest;
    }
}
