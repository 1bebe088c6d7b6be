/*
 * Handles collisions, blows and death on the walls, and the return after a continue. A side hit
 * turns a running jump back and death breaks it off; both set flags that the movement loops read
 * at their next step. ChangeMovementState plays the death before it stores the state, and
 * ResumeAfterContinue starts again from the current lane.
 */
namespace Game;

public sealed partial class WallRunController
{
    /// <summary>Who dies between two walls is seen to fall back on one of them.</summary>
    private const float SnapSeconds = 0.15f;

    public override void HeadOnCollision(LaneObject hit)
    {
        MainController.HeadOnCollision(hit);
        if (!LevelController.instance!.energyController.HasEnergyLeft(EnergyType.Power)) ChangeMovementState(MoveState.Dead);
    }

    /// <summary>The runner goes back to the wall he came from.</summary>
    public override void SideCollision(LaneObject hit)
    {
        InterruptAllMovement();
        MainController.SideCollision();
    }

    public override bool PerformPunch(LaneObject target)
    {
        if (!base.PerformPunch(target)) return false;
        Clip? blow = ResLoad.instance!.characterInfoAsset.GetAnimationClip(MainController.currentCharacter, AnimationClipType.Hit);
        Delay(nameof(RunOnAfterBlow), blow != null ? blow.Length : 0);
        return true;
    }

    // Called by name after a delay. The runner may be back on the road by then.
    public void RunOnAfterBlow()
    {
        if (Enabled) ApplyWallPose();
    }

    public override void ChangeMovementState(MoveState state)
    {
        // A repeated state is dropped, so that death is not played twice.
        if (state == MovementState) return;
        if (state == MoveState.Dead) PlayDeathAnim();
        MovementState = state;
    }

    public override void PlayDeathAnim()
    {
        base.PlayDeathAnim();
        if (LaneChangeActive || RoofJumpActive)
        {
            float x = MyTransform.Position.X;
            // The nearer wall wins: with walls at -5 and 5, a runner at -1 on his way right is 4
            // from the left one and 6 from the right, and falls to the left.
            if (MathF.Abs(x - GetWallLaneX(SettledLane)) < MathF.Abs(x - GetWallLaneX(DestinationLane))) DestinationLane = SettledLane;
            SetCurrentLane(DestinationLane, rememberPrevious: false);
            SettledLane = RequestedLane = DestinationLane;
            MainController.Model.MoveBody(MyTransform.Position with { X = GetWallLaneX(DestinationLane), Y = WallY }, SnapSeconds);
            AdjustCameraToLane(DestinationLane);
            ApplyWallPose();
        }
        // AdjustCameraToLane moves no camera for the middle lane while the middle wall stands, so
        // the face picks a side camera.
        if (allowTwoSides && CurrentLane == Lane.Middle) AdjustCameraToLane(CurrentSide == WallSide.RightSide ? Lane.Right : Lane.Left);
        ForceStopAllMovement();
    }

    public override void ResumeAfterContinue()
    {
        base.ResumeAfterContinue();
        if (MainController.State == PlayerState.Dead) return;
        // This only asks for the jump; the loop carries it out later.
        if (CurrentLane == Lane.Middle && !allowTwoSides) LeaveMidWall();
        ChangeMovementState(MoveState.Running);
        SetCurrentLane(CurrentLane, rememberPrevious: false);
        ApplyWallPose();
    }
}
