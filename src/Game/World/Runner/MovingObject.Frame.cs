namespace Game;

public abstract partial class MovingObject
{
    /// <summary>The farthest that one frame leads along the road, however long it was.</summary>
    private const float LongestStep = 5;

    /// <summary>Where the shape stood when the frame began.</summary>
    public Vector3 CenterInWorld { get; private set; }

    protected override void OnCreate() => MyTransform = Node;

    /// <summary>The way forward. Each way of moving adds its own to it during the frame.</summary>
    protected override void OnFrame()
    {
        CenterInWorld = GetCenterInWorld();
        Movement = new Vector3(0, 0, MayMove ? MathF.Min(LongestStep, Time.Delta * CurrentMovementSpeed) : 0);
    }

    /// <summary>What stands in the way is met before the character goes there.</summary>
    protected override void OnLate()
    {
        CollidedOnThisFrame--;
        Sweep();
        HandleHits();
        ReportLostHits();
        FindOverlaps();
        if (OverlapCount > 0) Movement.Y = 0;
        CheckHighGround();
        if (MayMove) ApplyMovement();
        KeepHits();
    }

    private void ApplyMovement()
    {
        LevelController level = LevelController.instance!;
        bool counts = false;
        if (level.RunEnding || !level.energyController.paused) counts = HasRoadAhead(level);
        Movement *= MovementMultiplier;
        Vector3 position = MyTransform.Position + Movement;
        MyTransform.Position = position with { Y = MathF.Max(position.Y, LevelController.GetGroundYPos() - 20) };
        if (counts) CountProgress(level);
    }

    /// <summary>Holds the character where he is, behind the sign for waiting, until enough of the road stands.</summary>
    private bool HasRoadAhead(LevelController level)
    {
        LoadingScreenBase? screen = LoadingScreenBase.instance.Live();
        if (FreeRoad(level) >= level.MinimumDistanceAvailable)
        {
            if (screen != null && screen.transparentLoadingScreenVisible)
                screen.SetTransparentLoadingScreenVisible(visible: false, LoadingScreenReason.NotEnoughDistanceAvailable);
            return true;
        }
        if (screen != null && !screen.transparentLoadingScreenVisible)
            screen.SetTransparentLoadingScreenVisible(visible: true, LoadingScreenReason.NotEnoughDistanceAvailable);
        else if (!level.RunEnding && level.LastBlockPosZ - MyTransform.Position.Z < level.MinimumDistanceAvailable
            && !LevelController.WaitingToEnterJunctionNoActiveCheck)
            level.PlayerMovedForward(LevelController.PlayerCheckDistanceInterval);
        Movement.Z = 0;
        if (!level.MainCharacterController.BasicRunner.StuntInProgress) Movement.Y = 0;
        return false;
    }

    private float FreeRoad(LevelController level)
    {
        BasicRunnerController runner = level.MainCharacterController.BasicRunner;
        bool leavesTheRoad = level.RotatingWithJunction || LevelController.WaitingToEnterJunction
            || runner.InStuntArea != StuntAreaState.No && !runner.StuntInProgress || runner.IsLaneHeightChangeInProgress;
        return leavesTheRoad ? float.PositiveInfinity : level.LastActiveBlockPosZ - MyTransform.Position.Z;
    }
}
