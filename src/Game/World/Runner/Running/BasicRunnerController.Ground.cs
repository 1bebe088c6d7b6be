/*
 * Decides in each frame what carries the runner: the floor, ground below him, an obstacle or ramp
 * he touches, or nothing, in which case he drops. OnLate calls CheckHighGround after the hits are
 * handled and before ApplyMovement, so a change to Movement.Y still counts in the same frame.
 * Where the line down finds no ground, the sweep's HitOrder and CastHits are searched instead.
 * Entering a ramp also moves the model's body apart from the runner's own place.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    public bool OnHighGround { get; set; }

    /// <summary>The way from <see cref="GroundCheck"/> up to the runner's place, as it was made.</summary>
    private Vector3 GroundCheckOffset { get; set; }

    /// <summary>The runner does not sink into the floor, unless he falls to his death.</summary>
    private void StayAboveFloor()
    {
        // A runner without movement control, in free fall or on a moving floor is not held up
        // here.
        if (!MayMove || MovementState == MoveState.FreeFalling || FloorMoves) return;
        Vector3 position = MyTransform.Position;
        float floor = LevelController.GetLayerYPos(LaneLayer.Bottom);
        if (position.Y > floor) return;
        if (position.Y < floor) MyTransform.Position = position with { Y = floor };
        CurrentLayer = LaneLayer.Bottom;
        LevelController.instance!.RunningCameraDolly.TriggerY(floor, immediate: false);
        // Standing exactly at the floor's height also ends a drop or a jump.
        if (DropInProgress || JumpInProgress) HandleLanding();
    }

    /// <summary>
    /// Looks only between the middle of StandCollider and GroundCheck, so ground lower than that is
    /// not found.
    /// </summary>
    private bool GroundLineCast(out Hit hit) =>
        Physics.Line(MyTransform.Position + StandCollider.Center, GroundCheck.Position, LayerIds.LayerMask_Ground, out hit);

    /// <summary>
    /// The order of the cases matters: a rising jump is sorted out before the floor and the ground
    /// are asked, or it would end where it began. A jump that no longer rises goes on while nothing
    /// is below it.
    /// </summary>
    public override void CheckHighGround()
    {
        if (IsDead) return;
        if (!MayMove || LaneChangeHop || FloorMoves)
        {
            SetOnGround(true);
            return;
        }
        if (MovementState == MoveState.Jumping && Movement.Y > 0)
        {
            // Otherwise what the runner stood on a moment ago would end his jump.
            OnHighGround = false;
            SetOnGround(false);
            return;
        }
        if (IsAtFloor)
        {
            // The bottom floor does not count as high ground, though it ends a drop or a jump just
            // the same.
            OnHighGround = false;
            if (DropInProgress || JumpInProgress) HandleLanding();
            return;
        }
        OnHighGround = GroundLineCast(out Hit ground);
        if (OnHighGround) StandOn(ground);
        else if (DropInProgress) LandOnTouchedObstacles();
        else if (!JumpInProgress) CheckGroundLost();
    }

    /// <summary>
    /// Puts the runner on the ground that was found and lets him glide again.
    /// </summary>
    private void StandOn(in Hit ground)
    {
        LandingImpactPending = false;
        SetOnGround(true);
        GlidingEnabled = true;
        int layer = ground.Collider!.Node.Layer;
        // A slide or roll goes on over new ground instead of being cut short by running.
        if (MovementState is not (MoveState.Sliding or MoveState.Rolling))
            ChangeMovementState(IsOnRamp || layer == LayerIds.layer_Ramp ? MoveState.ClimbingRamp : MoveState.Running);
        CurrentLayer = LevelController.GetLayer(ground.Point.Y);
        // The height is set first, then half the whole offset is added: a contact at 3 with an
        // offset of 0.2 upward puts him at 3.1.
        MyTransform.Position = MyTransform.Position with { Y = ground.Point.Y } + GroundCheckOffset * 0.5f;
        // Only now is his new height compared with the obstacle's top. If that is at 3.5 and he
        // stands at 3.1 with a CharacterHeight of 0.5, he goes up to 4.
        if (layer == LayerIds.layer_Obstacle) LiftOnto(ground.Collider, CharacterHeight);
        // Off a ramp, a leftover fall would pull him down again in ApplyMovement. On a ramp the
        // vertical movement is kept.
        if (!IsOnRamp) Movement.Y = 0;
        LevelController.instance!.RunningCameraDolly.TriggerY(LevelController.GetLayerYPos(CurrentLayer), immediate: false);
    }

    /// <summary>Answers whether the runner was inside the obstacle, and stands on it now.</summary>
    private bool LiftOnto(Collider obstacle, float above)
    {
        float top = SlowMotionController.BoxColliderTopY(obstacle), y = MyTransform.Position.Y;
        if (top <= y) return false;
        GameLog.Write(this, GameLogLevel.DLevel2, $"Player inside obstacle? colliderHeight: {top} player Y: {y}");
        MyTransform.Position = MyTransform.Position with { Y = top + above };
        return true;
    }

    /// <summary>The runner ran off something, unless what he touches still carries him.</summary>
    private void CheckGroundLost()
    {
        if (StuntInProgress) return;
        if (Movement.Y > 0)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Movement.y > 0f, not dropping");
            return;
        }
        // This is more than a question: it may lift him onto an obstacle or add to Movement.Y.
        if (IsCarriedByTouched()) return;
        if (IsOnRamp)
        {
            if (IsCarriedByRamp()) return;
            ExitRamp();
        }
        else if (MovementState != MoveState.Running
            && MyTransform.Position.Y <= LevelController.GetLayerYPos(LaneLayer.Bottom) + 0.1f)
        {
            // Up to 0.1 above the bottom layer he is set on the ground and no drop begins. A
            // runner already in the running state does not come here.
            GameLog.Write(this, GameLogLevel.DLevel2, $"Already close to ground, start running");
            MyTransform.Position = MyTransform.Position with { Y = LevelController.GetGroundYPos() };
            ChangeMovementState(MoveState.Running);
            return;
        }
        else GameLog.Write(this, GameLogLevel.DLevel2, $"CheckHighGround start dropping");
        ChangeMovementState(MoveState.Dropping);
    }

    /// <summary>
    /// Goes through the hits from the nearest solid one on; the first ramp, or the first obstacle
    /// at his own X, decides. An obstacle in another lane is passed over.
    /// </summary>
    private bool IsCarriedByTouched()
    {
        foreach (uint entry in HitOrder)
        {
            if (CastHits[(byte)entry].Collider.Live() is not Collider collider)
            {
                GameLog.Write(this, GameLogLevel.DLevel2, $"Collider is null");
                continue;
            }
            Vector3 position = MyTransform.Position;
            int layer = collider.Node.Layer;
            if (layer == LayerIds.layer_Obstacle && MathX.Approximately(collider.Node.Position.X, position.X))
            {
                if (!LiftOnto(collider, above: 0)) GameLog.Write(this, GameLogLevel.DLevel2, $"Player on obstacle, not dropping");
                return true;
            }
            if (layer != LayerIds.layer_Ramp) continue;
            if (FindTop(collider, position, out Vector3 top))
            {
                GameLog.Write(this, GameLogLevel.DLevel2, $"Inside ramp? warping to contact point {top} from {position}");
                // The difference goes into Movement, not into the position: with the top at 2.3
                // and the runner at 2, 0.3 is added for ApplyMovement to carry out.
                Movement.Y += top.Y - position.Y;
            }
            // A ramp carries him even when no top was found on it.
            return true;
        }
        return false;
    }

    private bool IsCarriedByRamp()
    {
        Vector3 position = MyTransform.Position;
        // He must be below 80 percent of the ramp's height, so under 1.6 on a ramp of 2, and the
        // ramp may not be turned sideways.
        if (ActiveRampCollider.Live() is not Collider ramp || MathF.Abs(position.Y) >= MathF.Abs(RampHeight * 0.8f)
            || ramp.Node.Euler.X >= 90 || !MathX.Approximately(ramp.Node.Euler.Y, 0))
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Started dropping while on ramp, exiting");
            return false;
        }
        float toRamp = MathF.Abs(position.X - ramp.Node.Position.X);
        // He is carried until he has passed the ramp's far end, as long as he is in line with it.
        if (ramp.Bounds.Max.Z >= position.Z && MathX.Approximately(position.X, ramp.Node.Position.X)) return true;
        // The two distances only decide what is logged; the answer is false either way.
        float toLane = MathF.Abs(position.X - LevelController.GetLaneXPos(CurrentLane, 1));
        if (toRamp > toLane && !MathX.Approximately(toRamp, toLane))
            GameLog.Write(this, GameLogLevel.DLevel2, $"Closer to other lane than ramp, exiting and dropping");
        return false;
    }

    private void LandOnTouchedObstacles()
    {
        foreach (uint entry in HitOrder)
        {
            if (CastHits[(byte)entry].Collider.Live() is not Collider collider)
            {
                GameLog.Write(this, GameLogLevel.DLevel2, $"Collider is null");
                continue;
            }
            if (collider.Node.Layer != LayerIds.layer_Obstacle
                || !MathX.Approximately(collider.Node.Position.X, MyTransform.Position.X)) continue;
            if (!LiftOnto(collider, CharacterHeight)) GameLog.Write(this, GameLogLevel.DLevel2, $"Player on obstacle, do landing");
            // CheckHighGround has just set this to false, because the line down found nothing.
            OnHighGround = true;
            HandleLanding();
        }
    }

    public override void EnterRamp(Hit hit)
    {
        if (StuntInProgress)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Tried to enter ramp during stunt");
            return;
        }
        if (LaneChangeInProgress)
        {
            float x = hit.Collider!.Node.Position.X;
            float wanted = LevelController.GetLaneXPos(RequestedLane, 1);
            // The ramp's X is first mapped to its closest lane, so a ramp slightly off the middle
            // still matches the lane he asked for.
            if (!MathX.Approximately(wanted, LevelController.GetLaneXPos(LevelController.GetClosestLane(x), 1)))
            {
                GameLog.Write(this, GameLogLevel.DLevel2, $"Trying to enter ramp while changing lane away (not valid)");
                return;
            }
            GameLog.Write(this, GameLogLevel.DLevel2, $"Entered ramp while changing lane to it (valid)");
            // With a forward step of 0.2 this is 0.6, so the body is sent to a point 0.06 above
            // and 0.6 behind him, in the ramp's line.
            float step = Movement.Z + 0.4f;
            Vector3 position = MyTransform.Position;
            MainController.Model.MoveBody(new Vector3(x, position.Y + step * 0.1f, position.Z - step), 2 * StepSeconds);
            // The runner is there already.
            Movement.X = 0;
        }
        base.EnterRamp(hit);
    }

    public override void ForceEnterRamp(Hit hit)
    {
        base.ForceEnterRamp(hit);
        if (IsDead) return;
        // Otherwise the slowdown and the sinking would go on working against him on the ramp.
        Routines.Shared.Kill(HaltRunningHandle);
        Routines.Shared.Kill(DropDownFallHandle);
        float step = Movement.Z + 0.4f;
        Vector3 position = MyTransform.Position;
        // Here the body's point lies as far above him as behind him, unlike the tenth of it in
        // EnterRamp.
        MainController.Model.MoveBody(new Vector3(hit.Collider!.Node.Position.X, position.Y + step, position.Z - step), StepSeconds);
    }
}
