/*
 * Carries the character up a ramp, from the first contact to the top. HandleRampHit saves a
 * falling character through ForceEnterRamp, records the height, calls EnterRamp and then lets
 * FollowRampSlope bend Movement up the slope, which it repeats on later contacts. ExitRamp clears
 * IsOnRamp, ActiveRampCollider and RampHeight when CheckRampTop finds him at the top or
 * IsWallOfRamp finds him running on the ground.
 */
namespace Game;

public abstract partial class MovementController
{
    /// <summary>A step up is seen for so long.</summary>
    private protected const float StepSeconds = 0.1f;

    /// <summary>
    /// Kept apart from MoveState.ClimbingRamp: ExitRamp clears this but leaves MovementState as it
    /// is.
    /// </summary>
    public bool IsOnRamp { get; set; }
    /// <summary>
    /// The Y at which the climb ends, and 0 after it. It must be set before IsOnRamp, or
    /// CheckRampTop would end the climb at any height from 0 up.
    /// </summary>
    public float RampHeight { get; set; }
    /// <summary>Where the climb began.</summary>
    public float rampEnterPosZ { get; set; }
    public Collider? ActiveRampCollider { get; set; }

    /// <summary>The climb ends at the top.</summary>
    private void CheckRampTop()
    {
        // With a height of 3 he climbs on at 2.9 and leaves at 3. While time stands still the
        // climb is not ended.
        if (IsOnRamp && Time.Scale > 0 && MyTransform.Position.Y >= RampHeight) ExitRamp();
    }

    private void HandleRampHit(in Hit hit)
    {
        Collider collider = hit.Collider!;
        if (collider.Node.Layer != LayerIds.layer_Ramp) return;
        // Comes before CollidedBefore, so that obstacles at the side are looked at even if the
        // frame already had its collision. With a single hit there is nothing beside the ramp.
        if (IsOnRamp && HitCount > 1) CheckObstaclesBesideRamp(collider);
        if (CollidedBefore(collider)) return;
        CollidedOnThisFrame = 1;
        if (MovementState == MoveState.FreeFalling)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Entered ramp while free falling, forcing ramp enter");
            ForceEnterRamp(hit);
        }
        // After a rescue both conditions hold and the climb begins at once. If the rescue was
        // refused he is still falling, so IsDead keeps him from climbing.
        if (!IsOnRamp && !IsDead)
        {
            RampHeight = SlowMotionController.BoxColliderTopY(collider);
            rampEnterPosZ = MyTransform.Position.Z;
            EnterRamp(hit);
        }
        if (RampHeight < MyTransform.Position.Y)
            GameLog.Write(this, GameLogLevel.DLevel2,
                $"Player is above ramp, rampHeight {RampHeight}, MyTransform.position.y {MyTransform.Position.Y}");
        FollowRampSlope(hit);
    }

    /// <summary>Only who changes lane bumps against what stands beside a ramp.</summary>
    private void CheckObstaclesBesideRamp(Collider ramp)
    {
        Vector3 position = MyTransform.Position;
        foreach (uint entry in HitOrder)
        {
            // The lowest byte of an entry is the place in CastHits, and the cast drops the rest:
            // 0x0503 leads to hit 3.
            Hit hit = CastHits[(byte)entry];
            if (hit.Collider.Live() is not Collider collider || ReferenceEquals(collider, ramp)
                || collider.Node.Layer != LayerIds.layer_Obstacle || HangsOnRamp(collider)
                || SlowMotionController.LaneObjectOfCollider(collider).Live() is not { } obstacle) continue;
            // With lanes 3 wide, a hit less than 0.3 to the side counts as straight ahead and is
            // passed over.
            bool isSamePosX = MathF.Abs(position.X - hit.Point.X) < LevelController.LaneWidth / 10;
            bool isBelowCenter = hit.Point.Y < GetCenterInWorld().Y;
            bool isCurrentRamp = ReferenceEquals(ActiveRampCollider, collider);
            if (isSamePosX || isBelowCenter || isCurrentRamp) continue;
            bool collides = MainController.BasicRunner.LaneChangeInProgress;
            string begin = collides ? "Side" : "Blocked side";
            GameLog.Write(this, GameLogLevel.DLevel2, $"{begin} collision on another object while on ramp, " +
                $"isBelowCenter: {isBelowCenter} isSamePosX: {isSamePosX} isCurrentRamp: {isCurrentRamp}");
            if (collides) SideCollision(obstacle);
            // The first obstacle that passes the tests settles the matter, whether he bumps
            // against it or not.
            return;
        }
    }

    /// <summary>What leads forward beyond the contact leads up the slope instead.</summary>
    private void FollowRampSlope(in Hit hit)
    {
        Node ramp = hit.Collider!.Node;
        ActiveRampCollider = hit.Collider;
        // A ramp with a Z scale of 1 and an X angle of 60 rises by 30 degrees, which makes the
        // slope about (0, 0.5, 0.87).
        float angle = float.DegreesToRadians(ramp.LocalScale.Z * 90 - ramp.LocalEuler.X);
        Vector3 slope = new(0, MathF.Sin(angle), MathF.Cos(angle));
        // Movement that already rises more steeply than the ramp is left alone, or the slope would
        // flatten it.
        if (Movement != Vector3.Zero && Vector3.Normalize(Movement).Y > slope.Y) return;
        Vector3 toContact = WayToContact(hit), rest = Movement - toContact;
        // On that slope, a Movement of (0, 0, 0.5) with 0.2 left to the contact has a rest of 0.3.
        // This becomes (0, 0.15, 0.26), and Movement ends as (0, 0.15, 0.46).
        Vector3 up = slope * rest.Z;
        Movement = new Vector3(rest.X + toContact.X, up.Y + toContact.Y, up.Z + toContact.Z);
        LaneLayer layer = LevelController.GetLayer(MyTransform.Position.Y + Movement.Y);
        // The camera is sent to a higher layer here, not to a lower one.
        if (layer > CurrentLayer)
            LevelController.instance!.RunningCameraDolly.TriggerY(LevelController.GetLayerYPos(layer), immediate: false);
    }

    public virtual void EnterRamp(Hit hit)
    {
        IsOnRamp = true;
        ChangeMovementState(MoveState.ClimbingRamp);
        GameLog.Write(this, GameLogLevel.DLevel2, $"Enter ramp, ramp height {RampHeight}, MyTransform.position {MyTransform.Position}");
        Vector3 position = MyTransform.Position;
        // The body is lifted to the surface if that lies above him, but not pulled down to it.
        if (FindTop(hit.Collider!, position, out Vector3 top) && top.Y > position.Y)
            MainController.Model.MoveBody(position with { Y = top.Y }, StepSeconds);
    }

    /// <summary>
    /// Who falls to his death and meets a ramp lives on. Nothing has to be offered to him any more; if the run ends or goes
    /// on by itself, that stays as it is.
    /// </summary>
    public virtual void ForceEnterRamp(Hit hit)
    {
        // If the death cannot be taken back, nothing is changed and he goes on falling.
        if (!MainController.TakeBackDeath()) return;
        ChangeMovementState(MoveState.ClimbingRamp);
        // Must be false here, because HandleRampHit calls EnterRamp just for a character who is
        // not yet on a ramp.
        IsOnRamp = false;
        ControlState = ControlFlags.FullControl;
        SpeedUpModifier = 1;
        UIController.instance!.UpdatePowerCountText(
            LevelController.instance!.energyController.GetRuntimeEnergy(EnergyType.Power).curValueInt);
    }

    public virtual void ExitRamp()
    {
        IsOnRamp = false;
        ActiveRampCollider = null;
        GameLog.Write(this, GameLogLevel.DLevel2, $"Exit ramp, ramp height {RampHeight}, MyTransform.position {MyTransform.Position}");
        RampHeight = 0;
    }
}
