/*
 * Finds the character a place with free road and puts him there. MoveToSafeLane compares the cells
 * around him at his own z, then higher ones, and falls back to MoveBack; MoveToSafeContinueSpot
 * searches ahead instead. Both measure cells with LaneSafeDistanceLeft, where −1 means no free
 * road, and end in WarpToPosition. There FindLanding may shift the target onto an obstacle or
 * beyond a hole. A hole sends control back to MoveToSafeContinueSpot, and the attempts count that
 * is passed along ends this loop.
 */
namespace Game;

// Leads the character to a free place when he cannot run on where he is.
public sealed partial class MainCharacterController
{
    /// <summary>
    /// A stretch of at least this length is taken without comparing it further.
    /// </summary>
    private const float SafeDistance = 20;
    private const float WarpSeconds = 0.15f;
    /// <summary>A landing on a hole begins a new search; after so many the character is lifted over it.</summary>
    private const int MostWarps = 100;
    /// <summary>
    /// Backward the search goes one unit at a time, so at most 19 back; forward it goes two at a
    /// time, so at most 78 ahead.
    /// </summary>
    private const int BackwardTries = 20, ForwardTries = 40;

    /// <summary>A cell of the grid with its free road, and how far above it the character arrives.</summary>
    private readonly record struct Spot(int Row, int Col, float Free, float Lift);

    /// <summary>
    /// Moves the character to the nearest lane with enough free road, else to the one with most; then upwards, then back.
    /// </summary>
    /// <param name="skipLeastWorst">Looks higher up before it takes a lane with little free road.</param>
    public void MoveToSafeLane(bool skipLeastWorst, bool includeFarLanes)
    {
        if (LevelController.instance!.CurrentGameMode is GameMode.WallRun or GameMode.WallRunMidWall
            || BasicRunner.IsLaneHeightChangeInProgress)
            return;
        Vector3 position = MyTransform.Position;
        (int row, int col) = CellAt(position);
        GameLog.Write(this, GameLogLevel.DLevel3, $"move to safe lane from row {row} col {col}");
        // Free road is measured from before his body, while the warp itself goes to his own z.
        float front = FrontOf(position.Z);

        // Rows and lanes are offsets from his cell. Cells outside the grid come back as −1, so the
        // edges need no check here.
        Spot left = Look(rows: 0, -1, checkBelow: true, 1, lift: 0), right = Look(rows: 0, 1, checkBelow: true, 1, lift: 0),
            up = Look(1, lanes: 0, checkBelow: true, triggerMinimum: 0, 1),
            here = Look(rows: 0, lanes: 0, checkBelow: true, triggerMinimum: 0, 1);
        // His own cell comes first, then the freer side, then the row above. With 5 here, 30 left
        // and 22 right he goes left.
        if (WarpIfSafe(here) || WarpIfSafe(Freer(left, right)) || WarpIfSafe(up)) return;
        // Starts with 0 free road, so blocked cells at −1 can't win. On equal lengths the spot
        // compared earlier stays.
        Spot best = default;
        Compare(left);
        Compare(right);
        // Far lanes take part in the choice of the least bad spot but are not tried as a first
        // choice, however free they are.
        if (includeFarLanes)
        {
            Compare(Look(rows: 0, -2, checkBelow: true, triggerMinimum: 0, lift: 0));
            Compare(Look(rows: 0, 2, checkBelow: true, triggerMinimum: 0, lift: 0));
        }
        Compare(up);
        Compare(here);
        if (best.Free > 0 && !skipLeastWorst)
        {
            Warp(best, "least worst row", "dist");
            return;
        }

        GameLog.Write(this, "No safe lane found. Looking up until we find one");
        // Higher up, the ground row below no longer counts against a spot.
        Spot upLeft = Look(1, -1, checkBelow: false, triggerMinimum: 0, 1), upRight = Look(1, 1, checkBelow: false, triggerMinimum: 0, 1),
            twoUp = Look(2, lanes: 0, checkBelow: false, triggerMinimum: 0, 1),
            threeUp = Look(3, lanes: 0, checkBelow: false, triggerMinimum: 0, 1);
        if (WarpIfSafe(Freer(upLeft, upRight)) || WarpIfSafe(twoUp) || WarpIfSafe(threeUp)) return;
        // The best spot is not reset. When skipLeastWorst passed over a lower one, it still
        // competes here with the higher ones.
        Compare(upLeft);
        Compare(upRight);
        Compare(twoUp);
        Compare(threeUp);
        if (best.Free > 0) Warp(best, "least worst row upwards", "dist");
        else MoveBack(row, col);

        Spot Look(int rows, int lanes, bool checkBelow, float triggerMinimum, float lift) => new(row + rows, col + lanes,
            LaneSafeDistanceLeft(row + rows, col + lanes, front, checkBelow, triggerMinimum), lift);

        void Compare(in Spot spot)
        {
            if (spot.Free > best.Free) best = spot;
        }

        bool WarpIfSafe(in Spot spot)
        {
            if (spot.Free >= SafeDistance) Warp(spot, "row", "distLeft");
            return spot.Free >= SafeDistance;
        }

        void Warp(in Spot spot, string kind, string distance)
        {
            GameLog.Write(this, GameLogLevel.DLevel1,
                $"Warp to {kind} {spot.Row} col {spot.Col} {distance} {spot.Free} from row {row} col {col}");
            WarpToCell(spot.Row, spot.Col, position.Z, spot.Lift, MostWarps);
        }
    }

    /// <summary>The freer one of two; the right one when they are equal.</summary>
    private static Spot Freer(in Spot left, in Spot right) => left.Free > right.Free ? left : right;

    private void MoveBack(int row, int col)
    {
        float start = MyTransform.Position.Z;
        for (int back = 0; back < BackwardTries; back++)
        {
            Spot best = default;
            // His own lane is not among those tried. The first step back with some free road ends
            // the search, even if it is short.
            foreach (int lane in (ReadOnlySpan<int>)[col - 1, col - 2, col + 1, col + 2])
                if (LaneSafeDistanceLeft(1, lane, start - back, checkBelow: true, 1) is var free
                    && free > best.Free) best = new Spot(row, lane, free, 0);
            if (best.Free <= 0) continue;
            WarpToCell(best.Row, best.Col, start - back, 0, MostWarps);
            return;
        }
        GameLog.Write(this, GameLogLevel.DLevel1, $"No safe lane found from rowOrig {row} colOrig {col} pos {MyTransform.Position}");
    }

    /// <summary>Moves the character to the next place ahead where a lane has enough free road.</summary>
    public void MoveToSafeContinueSpot(int attemptsLeft)
    {
        if (ActiveController is WallRunController)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, "Controller not supported");
            return;
        }
        if (BasicRunner.IsLaneHeightChangeInProgress) return;
        Vector3 position = MyTransform.Position;
        // The search starts no further ahead than zPosForNextBlock, even when he stands beyond it.
        float start = MathF.Min(position.Z, LevelController.instance!.zPosForNextBlock);
        float z = start + BasicRunner.StandCollider.Center.Z + 1.2f * BasicRunner.StandCollider.Radius;
        for (int tries = 0; tries < ForwardTries; tries++, z += 2)
        {
            int col = FreestLane(z, checkBelow: true, out float free);
            if (free < SafeDistance) continue;
            Vector3 spot = PathSliceBuilder.WorldPositionFromRowCol(1, col, z);
            // The triggers on the way there are not to be left out.
            if (Physics.Ray(new Vector3(position.X, spot.Y, start), Vector3.UnitZ, z - start + 1, LayerIds.LayerMask_Trigger,
                out Hit trigger))
            {
                // He is set down 4 units before the trigger so that he still runs through it: a
                // trigger at 150 gives z = 146, and the lane is chosen by the road at 145. How
                // long that road is does not matter here.
                z = trigger.Point.Z - 4;
                col = FreestLane(z - 1, checkBelow: false, out _);
            }
            WarpToCell(1, col, z, 0, attemptsLeft - 1);
            return;
        }
        (int row, int lane) = CellAt(position with { Z = start });
        // No lane ahead was free enough, so he goes up 3 units in the cell where the search began.
        WarpToCell(row, lane, start, 3, attemptsLeft - 1);
    }

    private static int FreestLane(float z, bool checkBelow, out float free)
    {
        Span<float> lanes = stackalloc float[PathSliceBuilder.CountCols];
        // Equal lanes give the lowest column. If the whole row is blocked, free is −1 and the
        // column 0, so a caller should test free first.
        for (int i = 0; i < lanes.Length; i++) lanes[i] = LaneSafeDistanceLeft(1, i, z, checkBelow, triggerMinimum: 0);
        return IndexOfMax(lanes, out free);
    }

    private void WarpToCell(int row, int col, float z, float lift, int attemptsLeft) =>
        WarpToPosition(PathSliceBuilder.WorldPositionFromRowCol(row, col, z) + new Vector3(0, lift, 0), row, col, attemptsLeft);

    /// <summary>Puts the character there at once, on top of what he would land in.</summary>
    public void WarpToPosition(Vector3 position, int row, int col, int attemptsLeft)
    {
        GameLog.Write(this, GameLogLevel.DLevel3, $"warp to pos {position} row {row} col {col}");
        LevelController level = LevelController.instance!;
        // In other game modes the call does nothing, and the callers are not told.
        if (level.CurrentGameMode is not (GameMode.Default or GameMode.RailSlide)) return;
        bool isHole = FindLanding(ref position);
        float before = MyTransform.Position.Z;
        ActiveController.ForceStopAllMovement();
        // Lane values are one below the grid's columns: column 2 becomes lane value 1.
        BasicRunner.ChangeLane((Lane)(col - 1), ignored: true);
        Model.MoveBody(position, WarpSeconds);
        // Rounded up to whole units: 3.2 forward counts as 4, and 2.5 back as −2.
        level.PlayerMovedForward((int)MathF.Ceiling(position.Z - before));
        level.RunningCameraDolly.TriggerY(position.Y, immediate: false);
        if (!isHole) return;
        // This call and MoveToSafeContinueSpot both take one off, so a round costs two attempts.
        // When none are left, he is lifted 10 units instead.
        if (attemptsLeft > 1) MoveToSafeContinueSpot(attemptsLeft - 1);
        else MyTransform.Position = position + new Vector3(0, 10, 0);
    }

    /// <summary>Moves the place onto an obstacle that stands there, or on over a hole. True for a hole.</summary>
    private bool FindLanding(ref Vector3 position)
    {
        // The nearest lane's centre is used, so a target slightly off the lane is still tested in
        // its middle.
        float lane = LevelController.GetLaneXPos(LevelController.GetClosestLane(position.X), 1), width = LevelController.LaneWidth;
        Hit[] hits = new Hit[4];
        int count = Physics.SweepBox(new Vector3(lane, position.Y, position.Z + 3), new Vector3(0.4f * width, 6 * width, 3),
            -Vector3.UnitY, 3, LayerIds.LayerMask_Ground | LayerIds.LayerMask_Trigger, hits);
        foreach (ref readonly Hit hit in hits.AsSpan(0, count))
        {
            Node node = hit.Collider!.Node;
            if (node.Get<LevelTrigger>().Live() is { } trigger)
            {
                // Triggers that are not holes don't affect the landing. For a hole the place moves
                // 2 units on, and the caller searches again from there.
                if (trigger.GlobalType != GlobalType.Hole) continue;
                position.Z += 2;
                return true;
            }
            LaneObject? thing = SlowMotionController.LaneObjectOfCollider(hit.Collider);
            // Trigger-layer colliders, Obstacle_Trigger and indestructible objects are passed
            // over. A collider without a lane object on another layer still counts as something to
            // stand on.
            if (node.Layer == LayerIds.layer_Trigger || thing != null
                && (thing.ObjectType == LaneObjectType.Obstacle_Trigger
                    || thing.destroyType == LaneObjectDestroyType.Indestructible)) continue;
            // With a top at 1 and a character height of 1 he arrives at 2.5, half a unit clear of
            // the obstacle.
            position.Y = SlowMotionController.BoxColliderTopY(hit.Collider) + ActiveController.CharacterHeight + 0.5f;
            position.Z += 0.5f;
            return false;
        }
        // Nothing to land on was found, so the place stays as it was given.
        return false;
    }
}
