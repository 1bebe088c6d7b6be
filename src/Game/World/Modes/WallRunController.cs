namespace Game;

/// <summary>
/// Runs on the walls of a tunnel and jumps across it; in some stretches a wall stands in the middle, too. Input only asks; the
/// loops do what is asked when it can be done.
/// </summary>
/// <remarks>
/// Lifecycle: leads the runner onto the walls and off them; begins and pauses the loops.<br/>
/// Jumps: the loop that jumps to another wall.<br/>
/// Stunts: two loops that lead over the roof and through the water.<br/>
/// Hits: collisions, blows and death.
/// </remarks>
public sealed partial class WallRunController : MovementController
{
    private const float WallAngle = 54;

    public float TunnelRadius = 5.757f;
    public float TunnelPivotY = 1.3046f;
    public float WaterLevel = -1.5f;

    public WallSide CurrentSide { get; set; }
    /// <summary>The middle wall can be used too.</summary>
    public bool allowTwoSides { get; set; }
    /// <summary>Where a jump leads.</summary>
    internal Lane DestinationLane { get; private set; }
    internal Quaternion TargetRotation { get; private set; } = Quaternion.Identity;
    // The line on which the character runs, on either side.
    internal float WallX { get; private set; }
    internal float WallY { get; private set; }
    internal float GroundY { get; private set; }
    /// <summary>The way from the tunnel's wall to that line.</summary>
    internal float Offset { get; private set; }

    private WallRunSettings ModeSettings => (WallRunSettings)Settings;

    internal float GetWallLaneX(Lane lane)
    {
        float x = LevelController.GetLaneXPos(lane, 1);
        if (lane == Lane.Middle) return x + (CurrentSide == WallSide.RightSide ? 0.8f : -0.8f);
        return x < 0 ? -WallX : WallX;
    }

    /// <summary>Where the runner is at an angle about the tunnel's axis, counted from the right upwards.</summary>
    private Vector2 PointOnWall(float degrees)
    {
        (float sin, float cos) = MathF.SinCos(degrees * MathX.DegToRad);
        return new Vector2(cos, sin) * (TunnelRadius - Offset) + new Vector2(0, GroundY + TunnelPivotY);
    }

    private void SetCurrentLane(Lane lane, bool rememberPrevious)
    {
        if (rememberPrevious) SettledLane = CurrentLane;
        CurrentLane = lane;
        if (lane != Lane.Middle) CurrentSide = lane == Lane.Left ? WallSide.LeftSide : WallSide.RightSide;
        GameLog.Write(this, $"SetCurrentLane CurrentLane {CurrentLane} PreviousLane {SettledLane} CurrentSide {CurrentSide}");
    }

    /// <summary>Turns the runner's feet to the wall, which is on his left or on his right.</summary>
    private void ApplyWallPose()
    {
        bool onLeft = CurrentLane == Lane.Left || CurrentLane == Lane.Middle && CurrentSide == WallSide.RightSide;
        if (!IsDead) CharacterAnimator.SetTrigger(onLeft ? RunOnLeftWallId : RunOnRightWallId);
        MainController.Visuals.LocalPosition = new Vector3(onLeft ? 0.018f : -0.018f, 0.2f, 0.1f);
        TargetRotation = MathX.FromEuler(0, 0, onLeft ? -WallAngle : WallAngle);
        MainController.SetCapeTrigger(RunId);
    }

    public override void AdjustCameraToLane(Lane lane)
    {
        GameLog.Write(this, $"AdjustCameraToLane {lane}");
        CameraController cameras = CameraController.instance!;
        if (lane == Lane.Left) cameras.ActivateWallRunLeftCamera();
        else if (lane == Lane.Right) cameras.ActivateWallRunRightCamera();
        else if (!allowTwoSides) cameras.ActivateWallRunMiddleCamera();
    }

    private protected override bool HandleTrigger(LevelTrigger trigger, BoxCollider box)
    {
        LevelController level = LevelController.instance!;
        if (level.RunEnding)
        {
            if (trigger.GlobalType == GlobalType.EndTrigger) EndTriggerHit = true;
            return true;
        }
        switch (trigger.GlobalType)
        {
            case GlobalType.StartingBlockTrigger:
                CheckStartingBlockSpeedup();
                BlockTemplate template = BlockOf(trigger).MyBlockTemplate;
                level.ChangeFogSiteTemplate(ResLoad.instance!.SiteTemplates[(int)template.TargetSite], template.Site);
                break;
            case GlobalType.GameModeEnd:
                level.EndGameMode(DistanceToEnd(box));
                break;
            case GlobalType.GameModeChanger when trigger.TargetGameMode == GameMode.WallRun:
                if (allowTwoSides) LeaveMidWall();
                // A jump that still waits must not lead to where the wall was.
                if (RequestedLane == Lane.Middle) LaneChangeRequested = false;
                allowTwoSides = false;
                break;
            case GlobalType.GameModeChanger when trigger.TargetGameMode == GameMode.WallRunMidWall:
                allowTwoSides = true;
                break;
        }
        return true;
    }
}
