/*
 * Chooses a lane for a character who runs by himself. GetSafestLane measures the free road in each
 * column, closes the lanes that he cannot enter, favours ramps and takes the best. If no other
 * lane is better, he stays and MustJump decides between jumping and sliding. Lanes count from -1
 * on the left to 1 on the right, so a lane's column is its number plus 1.
 */
namespace Game;

// Which lane to take next, for those whom nobody steers.
public sealed partial class MainCharacterController
{
    /// <summary>With less free road than this a lane is no choice.</summary>
    private const float FewUnits = 2;
    /// <summary>Ramps lead over what stands behind them.</summary>
    private const float RampBonus = 100;

    private static readonly Lane[] Lanes = [Lane.Left, Lane.Right, Lane.Middle];

    /// <summary>
    /// Used again by each call of LookBeside, so its answer holds only until the next call.
    /// </summary>
    private readonly Hit[] hitsBeside = new Hit[2];

    /// <summary>
    /// The lane that is free farthest ahead. Whoever is in it already has to get over or under what comes there, unless it is a
    /// ramp.
    /// </summary>
    public SafeLaneChoice GetSafestLane(Node from, Lane currentLane, float distance)
    {
        Vector3 position = from.Position;
        (int row, int col) = CellAt(position);
        float front = FrontOf(position.Z);
        Span<float> free = stackalloc float[PathSliceBuilder.CountCols];
        for (int i = 0; i < free.Length; i++) free[i] = LaneSafeDistanceLeft(row, i, front, checkBelow: true, triggerMinimum: 0);
        // The rows above and below his own, in his present column: the room for a jump and for a
        // slide.
        float up = LaneSafeDistanceLeft(row + 1, col, front, checkBelow: true, triggerMinimum: 0),
            down = LaneSafeDistanceLeft(row - 1, col, front, checkBelow: true, triggerMinimum: 0);

        // Something right beside him closes the lane there. From an outer lane only the middle can
        // be meant, column 1; from the middle the side follows from X, 0 for left and 2 for right.
        foreach (Hit beside in LookBeside(position + BasicRunner.StandCollider.Center, 2 * BasicRunner.StandCollider.Radius))
            free[currentLane != Lane.Middle ? 1 : beside.Collider!.Node.Position.X < position.X ? 0 : 2] = -1;

        Hit ahead = RaycastObjectInLane(currentLane, position, 2 * distance);
        // A ramp in his own lane makes staying attractive. Ramps elsewhere count only if something
        // else blocks him; with nothing ahead there is no bonus.
        if (IsRamp(ahead)) free[(int)currentLane + 1] += RampBonus;
        else if (ahead.Collider != null)
            foreach (Lane lane in Lanes)
                if (IsRamp(RaycastObjectInLane(lane, position, 2 * distance))) free[(int)lane + 1] += RampBonus;
        // Two lanes cannot be crossed at once: from the left, -1, this closes column 2, and from
        // the right, 1, column 0. It comes after the bonus, so that no ramp can open that lane
        // again.
        if (currentLane != Lane.Middle) free[1 - (int)currentLane] = -1;

        int best = IndexOfMax(free, out float most);
        // In the middle with 5, 12 and 40 units free, column 2 wins and he goes right. With 5, 40
        // and 12 his own lane is best but not better than itself, so he has to jump or slide,
        // unless a ramp is ahead, which he simply runs up.
        if (most > FewUnits && (most > free[(int)currentLane + 1] || IsRamp(ahead)))
            return new SafeLaneChoice((Lane)(best - 1), needToJump: false, needToSlide: false, isBad: false);
        GameLog.Write(this, GameLogLevel.DLevel2,
            $"All lanes bad, leftOk: {free[0]} rightOk: {free[2]} middleOk: {free[1]} upOk: {up} downOk: {down} minDist: {FewUnits}");
        bool jumps = MustJump(SlowMotionController.LaneObjectOfCollider(ahead.Collider), up, out string reason);
        GameLog.Write(this, GameLogLevel.DLevel2, reason);
        return new SafeLaneChoice(currentLane, jumps, !jumps, isBad: false);
    }

    /// <summary>The first thing to run into, or onto, in a lane.</summary>
    public Hit RaycastObjectInLane(Lane lane, Vector3 position, float length)
    {
        SphereCollider body = BasicRunner.StandCollider;
        // The line starts at the top of the standing body, in the middle of the lane asked for,
        // not at his own X.
        Vector3 start = new(LevelController.GetLaneXPos(lane, 1), position.Y + body.Center.Y + body.Radius, position.Z + body.Center.Z);
        Physics.Line(start, start + new Vector3(0, 0, length), LayerIds.LayerMask_Ground, out Hit hit);
        return hit;
    }

    private ReadOnlySpan<Hit> LookBeside(Vector3 center, float halfLength)
    {
        float radius = BasicRunner.StandCollider.Radius;
        Vector3 way = ActiveController.Movement;
        int count = Physics.SweepBox(center, new Vector3(2 * radius + LevelController.LaneWidth, 4 * radius, halfLength), way, way.Length(),
            LayerIds.LayerMask_Obstacle | LayerIds.LayerMask_Trigger, hitsBeside);
        return hitsBeside.AsSpan(0, count);
    }

    private static bool IsRamp(in Hit hit) => hit.Collider != null && hit.Collider.Node.Layer == LayerIds.layer_Ramp;

    /// <summary>
    /// What stands ahead goes before the free room: a hole means sliding and an H1 obstacle
    /// jumping. Only for the rest does the row above decide, with more than 2 units free for a
    /// jump.
    /// </summary>
    private static bool MustJump(LaneObject? ahead, float up, out string reason)
    {
        (reason, bool jumps) = ahead != null && ahead.HoleSize != LaneObjectHoleSize.NoHole ? ("NoHole Slide", false)
            : ahead != null && ahead.ObjectType == LaneObjectType.Obstacle_H1 ? ("H1 Jump", true)
            : up > FewUnits ? ("upOk Jump", true) : ("upOk slide", false);
        return jumps;
    }
}
