/*
 * Decides what a contact does to the character and to the frame's Movement. HitEnter lets a
 * trigger answer first, then it and HitStay pass the hit to the obstacle, ramp and collectable
 * handlers, each of which checks the layer itself. The first blocking contact sets
 * CollidedOnThisFrame, and CollidedBefore then turns later ones away; collectables are not bound
 * by this. Obstacles and ramp sides shorten Movement in place, so the order of the handlers
 * matters.
 */
namespace Game;

public abstract partial class MovementController
{
    /// <summary>The gap left in front of an obstacle.</summary>
    public const float ContactOffset = 0.1f;

    public override void HitEnter(Hit hit)
    {
        if (hit.Collider.Live() is not Collider collider) return;
        // The shift brings the bit of the node's layer to the lowest place: for layer 9, a mask of
        // 512 gives 1. A trigger that answers false ends the hit here; otherwise it is handled
        // like the rest.
        if ((LayerIds.LayerMask_TriggerStunt >> collider.Node.Layer & 1) != 0 && collider is BoxCollider box
            && box.Node.Get<LevelTrigger>().Live() is { } trigger && !HandleTrigger(trigger, box)) return;
        // The trigger may have put another controller in charge.
        if (Enabled) HandleHit(hit);
    }

    /// <summary>
    /// Triggers are left out, so a lasting contact does not set them off again.
    /// </summary>
    public override void HitStay(Hit hit) => HandleHit(hit);
    public override void HitExit(Collider collider) { }

    private void HandleHit(in Hit hit)
    {
        // A ramp hit can pass through two handlers. A bump against its side sets
        // CollidedOnThisFrame and so keeps HandleRampHit from starting a climb, while a small step
        // leaves the way open for it.
        HandleObstacleHit(hit);
        HandleRampHit(hit);
        HandleCollectableHit(hit);
    }

    private void HandleObstacleHit(in Hit hit)
    {
        Collider collider = hit.Collider!;
        int layer = collider.Node.Layer;
        if (layer == LayerIds.layer_Ramp && !IsOnRamp)
        {
            HandleRampSide(hit);
            return;
        }
        // IsWallOfRamp stands last because it may end the climb, which must not happen for a hit
        // that is ignored anyway.
        if (layer != LayerIds.layer_Obstacle || CollidedBefore(collider) || IsOnRamp && IsWallOfRamp(collider)) return;
        CollidedOnThisFrame = 1;
        if (SlowMotionController.LaneObjectOfCollider(collider).Live() is { } obstacle) obstacle.ProcessHit(this, hit);
        StopAtHit(hit);
    }

    /// <summary>The ramp's own walls are no obstacles while the character climbs. On the ground beside it he climbs no longer.</summary>
    private bool IsWallOfRamp(Collider collider)
    {
        // At ground height the wall counts as an obstacle in either case, but the climb ends just
        // for a character who is running.
        if (MyTransform.Position.Y <= LevelController.GetLayerYPos(LaneLayer.Bottom))
        {
            if (MovementState != MoveState.Running) return false;
            GameLog.Write(this, GameLogLevel.DLevel2, $"Running on ground while on ramp, exiting");
            ExitRamp();
            return false;
        }
        // HangsOnRamp has to be asked first: it makes sure that there is a parent to take the box
        // from.
        if (!HangsOnRamp(collider) || collider.Node.Parent!.Get<BoxCollider>() == null) return false;
        GameLog.Write(this, GameLogLevel.DLevel2, $"Blocked collision with RampWall while on ramp");
        return true;
    }

    /// <summary>Who changes lane into a ramp bumps against it, unless it is low enough there for a step.</summary>
    private void HandleRampSide(in Hit hit)
    {
        Collider collider = hit.Collider!;
        if (CollidedBefore(collider)) return;
        Vector3 position = MyTransform.Position;
        // With the character at X 0 and the hit at X 1, a Movement.X of 0.05 leads towards the
        // ramp and -0.05 away from it. Sideways drift up to 0.001 does not count.
        bool towards = hit.Point.X < position.X ? Movement.X < -0.001f : hit.Point.X > position.X && Movement.X > 0.001f;
        if (!towards || SlowMotionController.LaneObjectOfCollider(collider).Live() is not { } ramp) return;
        Vector3 next = position + Movement;
        // The height is taken at the collider's own X, but at the Z the character reaches next. A
        // top at 0.3 over a height of 0 is a step of 0.3; where no surface is found the step is 0
        // and passes as small.
        float step = FindTop(collider, next with { X = collider.Node.Position.X }, out Vector3 top) ? top.Y - next.Y : 0;
        if (step < LaneObject.General.RampSideHitMaxStep)
        {
            MainController.Model.MoveBody(position + new Vector3(0, step, 0), StepSeconds);
            GameLog.Write(this, GameLogLevel.DLevel2, $"Ignoring ramp side collision and the small step");
            return;
        }
        CollidedOnThisFrame = 1;
        SideCollision(ramp);
        StopAtHit(hit);
        GameLog.Write(this, GameLogLevel.DLevel2,
            $"side col to ramp {collider.Node.Path} colPos {collider.Node.Position} stepHeight {step}");
    }

    private static void HandleCollectableHit(in Hit hit)
    {
        Node node = hit.Collider!.Node;
        if (node.Layer == LayerIds.layer_Collectable && node.Active && node.Get<Collectable>().Live() is { } collectable)
            collectable.CollectedByPlayer();
    }

    private bool CollidedBefore(Collider collider)
    {
        if (CollidedOnThisFrame < 1) return false;
        GameLog.Write(this, GameLogLevel.DLevel2, $"Collided second time {collider.Node.Path}");
        return true;
    }

    /// <summary>The frame's way to the side and up or down ends before the hit. The way forward stays.</summary>
    private void StopAtHit(in Hit hit)
    {
        // Must be worked out before X is changed, because it depends on the direction of Movement.
        Vector3 toContact = WayToContact(hit);
        Movement.X = toContact.X;
        Movement.Y = toContact.Y;
    }

    /// <summary>
    /// A Movement of (0.3, 0, 0.4) and a hit at 0.35 give (0.15, 0, 0.2), which is 0.25 long. A hit
    /// nearer than ContactOffset gives zero. Zero Movement is caught first, as it has no direction
    /// to normalize.
    /// </summary>
    private Vector3 WayToContact(in Hit hit) =>
        Movement == Vector3.Zero ? Vector3.Zero : Vector3.Normalize(Movement) * MathF.Max(hit.Distance - ContactOffset, 0);

    private static bool HangsOnRamp(Collider collider) => collider.Node.Parent.Live() is { } parent && parent.Layer == LayerIds.layer_Ramp;

    /// <summary>Looks for the surface of one collider from above the point.</summary>
    private protected static bool FindTop(Collider collider, Vector3 point, out Vector3 top)
    {
        // The ray starts 10 above the point and is 20 long, so it finds surfaces up to 10 above or
        // below. After a miss, top is not a surface, and callers have to look at the answer first.
        bool found = collider.Ray(point + new Vector3(0, 10, 0), -Vector3.UnitY, 20, out Hit hit);
        top = hit.Point;
        return found;
    }
}
