namespace Game;

public sealed partial class BasicRunnerController
{
    public bool DropInProgress { get; set; }
    public bool GlideInProgress { get; set; }
    public bool GlidingEnabled { get; private set; } = true;
    internal RoutineHandle VerticalSpeedLoopHandle { get; set; }

    /// <summary>The runner spreads his cape while he falls. Answers whether the hold was taken.</summary>
    public override bool Hold()
    {
        if (!TakesInput || !InputActions.instance!.ProcessHolds) return false;
        switch (MovementState)
        {
            case MoveState.Dropping when GlidingEnabled:
                break;
            // The runner is beyond the top of his jump. In its first frame he hasn't risen yet: there the angle is 0.
            case MoveState.Jumping when GlidingEnabled && JumpAngle < 0:
                StopJump();
                ChangeMovementState(MoveState.Dropping);
                break;
            case MoveState.Dropping or MoveState.Jumping:
                return false;
            default:
                GlideInProgress = false;
                return false;
        }
        GlideInProgress = true;
        SetTrigger(GlideID);
        MainController.lastSwipeType = SwipeType.Hold;
        return true;
    }

    public override void Release() => GlideInProgress = false;
    public void SetGlidingEnabled(bool enabled) => GlidingEnabled = enabled;

    /// <summary>Holds are looked for when the character wears something to glide with.</summary>
    public bool CheckEnableProcessHolds()
    {
        DataHandler data = DataHandler.instance!;
        AccessoryType worn = data.GetCharactersEquippedAccessory(data.SelectedCharacter);
        bool canGlide = worn != AccessoryType.None
            && ResLoad.instance!.accessoriesAsset.HasMechanic(worn, AccessoryMechanics.Glide);
        if (canGlide) InputActions.instance!.ProcessHolds = InputActions.instance.ProcessHoldAfterSwipe = true;
        LaneObject.General.swipeSettings.SwipeCanInterruptHold = canGlide;
        return canGlide;
    }

    /// <summary>Pulls the runner down while he drops or glides.</summary>
    private IEnumerator<Wait> VerticalSpeedLoop()
    {
        if (MovementState == MoveState.Sliding) StopSlide();
        float speed = 0;
        for (LevelController level = LevelController.instance!; !level.RunEnding && MyTransform != null;)
        {
            LaneLayer layer = LevelController.GetLayer(MyTransform.Position.Y);
            if (layer < CurrentLayer) level.RunningCameraDolly.TriggerY(LevelController.GetLayerYPos(layer), immediate: false);
            // Who has landed may still hold his cape open. On the road it must not pull him down.
            if (DropInProgress)
            {
                if (MovementState == MoveState.Dropping) speed = -MathF.Abs(GlideInProgress ? Settings.GlideSpeed : Settings.DropSpeed);
                else if (MovementState == MoveState.QuickLanding) speed = -MathF.Abs(Settings.QuickLandingSpeed);
                Movement.Y = StuntInProgress ? 0 : Movement.Y + speed * Time.Delta;
            }
            yield return Wait.NextFrame;
        }
    }
}
