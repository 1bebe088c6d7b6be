namespace Game;

// Where the object is: ahead of the player, by a lead that shrinks as he comes near his target.
public sealed partial class MissionObject
{
    /// <summary>How quickly the object gains its lead again after a star, as a part of what is missing each second.</summary>
    private const float EscapeRate = 1.5f;
    /// <summary>How high the object flies above an obstacle.</summary>
    private const float Clearance = 0.5f;
    /// <summary>Units a second. No ramp is that steep, so only what is in the way is climbed visibly.</summary>
    private const float FastestRise = 20;
    /// <summary>The least height of what one slides under.</summary>
    private const float LowestGate = 1;

    private Vector3 frameOffset;
    private float totalDistance, heightModifierFromRaycast, laneX, floor;
    private bool isFlying, endReached;

    /// <summary>How far the player has run since the chase began.</summary>
    public float distanceRun { get; private set; }

    private void UpdatePosition()
    {
        if (LevelController.instance.Live()?.MainCharacterController.Live() is not { } player) return;
        float step = player.ActiveController.Movement.Z, playerZ = player.MyTransform.Position.Z;
        if (!LevelController.instance!.energyController.paused) distanceRun += step;
        float progress = Main.instance!.RuntimeStatisticsValues.CurrentMissionType == MissionType.Run ? distanceRun : playerZ;
        // After a star the chase goes on, to the next target.
        float total = endingDistModifier + Target;
        totalDistance += (total - totalDistance) * MathF.Min(1, EscapeRate * Time.Delta);
        // Whoever is put elsewhere at once takes a moment to be seen there.
        float remaining = totalDistance - progress, z = playerZ + player.Model.Gap.Z + distFromPlayer * remaining / totalDistance;

        FollowRoad(z + fixedDistanceMod);
        Hit below = LookBelow();
        if (isFlying) Hover(below, z, step);
        else StayOnGround(below);
        Node.Position = Node.Position with { Z = z + fixedDistanceMod } + frameOffset;
        frameOffset = Vector3.Zero;
        endReached = remaining < endingDistModifier;
        if (endReached) heightModifierFromRaycast = 0;
    }

    /// <summary>Puts the object back onto the road after a flight of the player: it would fall slowly from the height of the sky.</summary>
    public void ReturnToRoad()
    {
        floor = LevelController.GetGroundYPos();
        Node.Position = Node.Position with { Y = floor + heightModifier };
    }

    /// <summary>
    /// The object goes up or down between two sites long before the player. Where no road stands yet it stays as high as it is.
    /// </summary>
    private void FollowRoad(float z)
    {
        if (LevelController.instance!.GetBlockFromPositionZ(z, alternativeRoutes: false).Live() is not { } block) return;
        BlockTemplate template = block.MyBlockTemplate;
        (Vector3 start, float level) = (block.Node.Position, LayerIds.LanePieceLength);
        floor = start.Y + template.HeightChange * MathX.Clamp01((z - start.Z - level) / (template.Length - level));
    }

    /// <summary>Looks at the road a little ahead of the object.</summary>
    private Hit LookBelow()
    {
        Vector3 start = Node.Position + new Vector3(0, heightModifier + raycastOffset, heightModifier + 2 * raycastOffset);
        Physics.Line(start, start - new Vector3(0, 3 * heightModifier + 2 * raycastOffset, 0), LayerIds.LayerMask_Ground, out Hit hit);
        return hit;
    }

    private void Hover(in Hit below, float z, float step)
    {
        if (below.Collider is BoxCollider)
            heightModifierFromRaycast = SlowMotionController.BoxColliderTopY(below.Collider) - floor + Clearance;
        else if (heightModifierFromRaycast >= 0.001f) heightModifierFromRaycast *= fallingSpeed;
        Vector3 target = new(laneX, heightModifier + heightModifierFromRaycast + floor, z);
        float part = (step + Settings.MovementSpeed / 10) * Time.Delta;
        Node.Position = Vector3.Lerp(Node.Position, target, Math.Clamp(part, 0, 1));
    }

    private float GroundOf(in Hit below) => below.Collider != null ? below.Point.Y : floor;

    private void StayOnGround(in Hit below)
    {
        if (JumpInProgress) return;
        float ground = GroundOf(below), y = Node.Position.Y;
        if (ground < y) frameOffset.Y = -MathF.Min(y - ground, MathF.Abs(Settings.DropSpeed) * Time.Delta);
        // The top of a gate is no ground for who slides below it.
        else if (!SlideInProgress || ground < y + LowestGate)
            Node.Position = Node.Position with { Y = MathX.MoveTowards(y, ground, FastestRise * Time.Delta) };
    }
}
