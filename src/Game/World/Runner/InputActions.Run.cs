namespace Game;

// In a run every touch that the interface leaves drives the runner: a quick movement is a swipe, a finger that stays down a hold.
public sealed partial class InputActions
{
    /// <summary>Centimetres a second above which a turn back drops what was collected the other way.</summary>
    private const float ReversalSpeed = 120;
    private const float LeastTime = 0.001f;

    private static readonly TouchHandler ToRun = static (record, phase) => instance.Live()?.HandleGameTouch(record, phase);

    /// <summary>Keys do what swipes do, unless a panel asks the player about the run or explains something to him.</summary>
    public bool ReachesRun => State == GameState.Game && !IsDebugging && GUIPanels.instance.Live() is GUIPanels panels
        && !panels.isPanelActiveOrLoading(PanelId.UiCanvas_PauseMenu) && !panels.isPanelActiveOrLoading(PanelId.UiCanvas_ContinueRun)
        // Lessons wait for the move that they teach.
        && panels.GetInstance<UiCanvas_Tutorial>().Live() is null or { tutorialType: TutorialType.Movement };

    private static bool IsDebugging => DebugWindow.instance.Live() is DebugWindow { showGUI: true, Minimized: false };

    private static SwipeSettings Swipes => ResLoad.instance!.generalConfigsAsset.swipeSettings;

    public override void HandleGameTouch(SwipeTouchRecord record, TouchPhase phase)
    {
        // Also a touch that does nothing now can do something later.
        if (phase == TouchPhase.Began) record.clickHandler = ToRun;
        if (IsDebugging) return;
        if (LevelController.instance.Live()?.MainCharacterController.Live() is not MainCharacterController runner) return;
        bool rested = record.TimeCooldown <= record.timeCurrent;
        if (!rested && !ProcessHoldAfterSwipe) return;
        switch (phase)
        {
            case TouchPhase.Began: runner.HandleTapStart(); break;
            case TouchPhase.Moved or TouchPhase.Stationary: HandleMovement(record, runner, rested); break;
            case TouchPhase.Ended when rested && DetectSwipe(record):
                runner.HandleSwipeInput(record.AccumulatedMovement.X, record.AccumulatedMovement.Y);
                break;
            case TouchPhase.Ended when ProcessHolds && record.HasFlag(SwipeTouchRecord.Flag_InputHolding):
                record.ClearFlag(SwipeTouchRecord.Flag_InputHolding);
                runner.HandleTapEnd();
                break;
        }
    }

    /// <summary>
    /// Without holds a touch swipes as often as it likes. With holds after swipes it does either at any time; with holds alone
    /// the first look after the delay decides which of them it is.
    /// </summary>
    private void HandleMovement(SwipeTouchRecord record, MainCharacterController runner, bool rested)
    {
        bool mayHold = ProcessHolds && IsHoldConfirmed(record);
        bool decided = ProcessHolds && record.HasFlag(SwipeTouchRecord.Flag_FirstSwipeCheckDone);
        if (ProcessHolds && !ProcessHoldAfterSwipe)
        {
            if (!mayHold) return;
            record.SetFlag(SwipeTouchRecord.Flag_FirstSwipeCheckDone);
        }
        if (decided && !Swipes.SwipeCanInterruptHold) return;
        if (rested && DetectSwipe(record))
        {
            ReportSwipe(record, runner);
            if (ProcessHoldAfterSwipe && !decided) record.timeBegan = record.timeCurrent;
        }
        else if (mayHold && (!decided || ProcessHoldAfterSwipe) && runner.HandleHold())
            record.SetFlag(SwipeTouchRecord.Flag_InputHolding);
    }

    private static bool IsHoldConfirmed(SwipeTouchRecord record) => record.timeCurrent >= record.timeBegan + Swipes.HoldConfirmDelay;

    private static void ReportSwipe(SwipeTouchRecord record, MainCharacterController runner)
    {
        SwipeType direction = runner.HandleSwipeInput(record.AccumulatedMovement.X, record.AccumulatedMovement.Y);
        record.TimeCooldown = record.timeCurrent + direction switch
        {
            SwipeType.Left or SwipeType.Right => Swipes.CooldownAfterSwipeLeftRight,
            SwipeType.Up => Swipes.CooldownAfterSwipeUp,
            SwipeType.Down => Swipes.CooldownAfterSwipeDown,
            _ => 0,
        };
        record.AccumulatedMovement = default;
    }

    /// <summary>Collects the movement, which fades again: only a quick one comes as far as a swipe.</summary>
    private bool DetectSwipe(SwipeTouchRecord record)
    {
        float passed = record.timeCurrent - record.timeLast;
        Vector2 moved = InputHandler.instance!.PixelsToCentimeters(record.FrameDelta), sum = record.AccumulatedMovement;
        if (passed > LeastTime)
        {
            float limit = passed * ReversalSpeed;
            if (TurnsBack(moved.X, sum.X, limit)) sum.X = 0;
            if (TurnsBack(moved.Y, sum.Y, limit)) sum.Y = 0;
        }
        sum += moved;
        bool swiped = MathF.Max(MathF.Abs(sum.X), MathF.Abs(sum.Y)) >= Swipes.SwipeThresholdCentimeter;
        if (swiped) GameLog.Write(this, GameLogLevel.DLevel3, $"moved cm {sum.X}, {sum.Y}");
        else
        {
            sum.X = MathX.MoveTowards(sum.X, 0, passed * Swipes.SwipeLeftRightCmPerSecondThreshold);
            sum.Y = MathX.MoveTowards(sum.Y, 0,
                passed * (sum.Y > 0 ? Swipes.SwipeUpCmPerSecondThreshold : Swipes.SwipeDownCmPerSecondThreshold));
        }
        record.AccumulatedMovement = sum;
        return swiped;
    }

    private static bool TurnsBack(float moved, float sum, float limit) => moved < -limit && sum > 0 || moved > limit && sum < 0;
}
