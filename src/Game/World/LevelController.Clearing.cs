/*
 * Clears objects off the road, either at once or spread over several frames. Both ways start from
 * the objects that GetLaneObjectsInRange gathers by block, test each one's own position, and end
 * in Clear, which lets it fly off or shrink. The spread-out way first chooses and switches off
 * colliders, then may move the runner, and only then clears one object after another. Objects that
 * are already flying off are left alone throughout.
 */
namespace Game;

// Makes room ahead of the runner, who begins again there or has won.
public sealed partial class LevelController
{
    private const float ClearingInterval = 0.02f, RoomToLie = 5;

    public List<LaneObject> laneObjectsFlyingOff { get; set; } = [];

    /// <summary>The objects of the player's block and of those ahead that begin before the z; none when he is on no block.</summary>
    public LaneObject?[]? GetLaneObjectsInRange(float cutOffZ)
    {
        float player = MainCharacterController.MyTransform.Position.Z;
        if (GetBlockFromPositionZ(player, RotatingWithJunction).Live() is not { } current) return null;
        List<LaneObject?>? all = null;
        foreach (BlockPromise promise in ActiveBlocks)
        {
            // Skips blocks that begin behind the player, his own among them, whose objects come
            // from current instead. The first block that begins at or past cutOffZ ends the
            // search.
            if (promise.Position.Z < player) continue;
            if (promise.Position.Z >= cutOffZ) break;
            // Only blocks of the road the player is on count, side road or main road; a block with
            // a junction counts for both.
            if (!promise.IsBlockActivated || promise.Block.Live() is not { } block || block == current
                || block.AlternativeRoute != RotatingWithJunction && promise.MyJunction is null) continue;
            all ??= [.. current.MyLaneObjects];
            all.AddRange(block.MyLaneObjects);
        }
        // With no further block this is the block's own array and not a copy, so callers must only
        // read it. It also holds objects behind the player or past cutOffZ, which callers have to
        // sort out themselves.
        return all?.ToArray() ?? current.MyLaneObjects;
    }

    /// <summary>Takes away the coins around a runner who lies on the road: none is to hang before his face.</summary>
    public void ClearCollectablesAround(Vector3 place)
    {
        foreach (LaneObject? laneObject in GetLaneObjectsInRange(place.Z + RoomToLie) ?? [])
            if (laneObject != null && laneObject.IsCollectable && Vector3.Distance(laneObject.Node.Position, place) < RoomToLie)
                laneObject.ShrinkAway();
    }

    /// <returns>Whether nothing in the way withstands.</returns>
    public bool DisableLaneObjectsInCurrentBlock(float cutOffZ, bool flyOff, bool force)
    {
        bool all = true;
        foreach (LaneObject? laneObject in GetLaneObjectsInRange(cutOffZ) ?? [])
        {
            if (laneObject == null || laneObject.flyOffRoutineHandle.IsRunning) continue;
            all &= FliesWhenHit(laneObject);
            // Without force only obstacles that are not Indestructible go; with it, coins and
            // indestructible objects go too.
            if ((force || laneObject.destroyType != LaneObjectDestroyType.Indestructible && IsObstacle(laneObject))
                && laneObject.GetFrontPosition().Z <= cutOffZ) Clear(laneObject, flyOff);
        }
        return all;
    }

    /// <summary>Clears one object after the other. Where something stays, the runner goes to another place.</summary>
    public void DisableLaneObjectsInCurrentBlockAsync(float cutOffZ, bool flyOff, bool force, bool allowMoveToSafeLane) =>
        Routines.Shared.Run(DisableLaneObjectsAsync(GetLaneObjectsInRange(cutOffZ), cutOffZ, flyOff, force, allowMoveToSafeLane));

    internal IEnumerator<Wait> DisableLaneObjectsAsync(LaneObject?[]? laneObjects, float cutOffZ, bool flyOff, bool force,
        bool allowMoveToSafeLane)
    {
        List<LaneObject> toClear = [];
        // Colliders go off before the first wait, so the runner can't hit an object whose turn to
        // be cleared comes later.
        bool all = ChooseToClear(laneObjects ?? [], cutOffZ, force, toClear);
        yield return Wait.NextFrame;
        if (allowMoveToSafeLane && !RunEnding)
        {
            MoveToSafePlace(all);
            yield return Wait.NextFrame;
        }
        foreach (LaneObject laneObject in toClear)
        {
            // Frames have passed since the choice, so an object may meanwhile be destroyed,
            // inactive or flying off.
            if (laneObject == null || !laneObject.Node.ActiveInTree || laneObject.flyOffRoutineHandle.IsRunning) continue;
            Clear(laneObject, flyOff);
            yield return Wait.Seconds(ClearingInterval);
        }
    }

    /// <summary>Chooses what to clear, and lets nobody run into it any more. False when something in range stays.</summary>
    private bool ChooseToClear(LaneObject?[] laneObjects, float cutOffZ, bool force, List<LaneObject> chosen)
    {
        float player = MainCharacterController.MyTransform.Position.Z;
        bool all = true;
        foreach (LaneObject? laneObject in laneObjects)
        {
            if (laneObject == null || !laneObject.Node.ActiveInTree || laneObject.flyOffRoutineHandle.IsRunning) continue;
            GameLog.Write(this, GameLogLevel.DLevel3,
                $"Check LaneObject for destroy {laneObject.Node.Path} destroyType {laneObject.destroyType} "
                + $"objectType {laneObject.ObjectType}");
            // An object counts while any of it is still ahead. With the player at 100 and cutOffZ
            // 120, one from 98 to 101 is in range, while one ending at 99 or beginning at 121 is
            // not.
            bool inRange = laneObject.GetFrontPosition().Z <= cutOffZ && laneObject.GetBackPosition().Z >= player;
            bool stays = !FliesWhenHit(laneObject) || laneObject.ObjectType == LaneObjectType.Obstacle_Trigger;
            if (stays)
            {
                all &= !inRange;
                GameLog.Write(this, inRange ? GameLogLevel.DLevel2 : GameLogLevel.DLevel3,
                    $"DisableLaneObjectsAsync cannot destroy object {(inRange ? "" : "not in range ")}{laneObject.ObjectType} " +
                    $"destroyType {laneObject.destroyType}{laneObject.Node.Path}");
            }
            // Force also chooses what would stay, but the result remains false for it, so the
            // runner may still be moved.
            if (!inRange || !force && (stays || !IsObstacle(laneObject))) continue;
            laneObject.EnableColliders(false);
            chosen.Add(laneObject);
        }
        return all;
    }

    private void MoveToSafePlace(bool allDestroyed)
    {
        Vector3 player = MainCharacterController.MyTransform.Position;
        // Looks 3 ahead, so that a runner near the end of his block is judged by the next one.
        bool hole = GetBlockFromPositionZ(player.Z + 3, RotatingWithJunction).Live() is { } block && HasHoleAhead(block, player.Z);
        if (hole) GameLog.Write(this, GameLogLevel.DLevel2, "Hole LevelTrigger found in block, MoveToSafeContinueSpot just in case");
        bool fell = reasonOfDeath == ReasonOfDeath_Hole;
        // Something that stays sends him to another lane, unless he died in a hole. After such a
        // fall, or with a hole ahead, he goes to a continue spot; otherwise he stays where he is.
        if (!allDestroyed && !fell) MainCharacterController.MoveToSafeLane(skipLeastWorst: true, includeFarLanes: true);
        else if (hole || fell)
        {
            MainCharacterController.MoveToSafeContinueSpot(100);
            GameLog.Write(this, GameLogLevel.DLevel2,
                $"DisableLaneObjectsAsync MoveToSafeContinueSpot, allDestroyed: {allDestroyed} levelTriggerFound: {hole}");
        }
    }

    private static bool HasHoleAhead(Block block, float z)
    {
        List<LevelTrigger> triggers = [];
        block.Node.GetAllBelow(triggers);
        return triggers.Exists(trigger => trigger.GlobalType == GlobalType.Hole && trigger.Node.Position.Z > z);
    }

    private static bool FliesWhenHit(LaneObject laneObject) =>
        laneObject.destroyType is LaneObjectDestroyType.Default or LaneObjectDestroyType.FlyOff;

    private static bool IsObstacle(LaneObject laneObject) =>
        !laneObject.IsCollectable && laneObject.ObjectType != LaneObjectType.Obstacle_Trigger;

    private void Clear(LaneObject laneObject, bool flyOff)
    {
        // FlyOff is told whether the effect's pool has an item free; a missing pool counts as
        // none.
        if (flyOff) laneObject.FlyOff(EffectPools[(int)EffectId.Effect_Character_Power_Boom] is { FreeItemCount: > 0 }, ignored: true);
        else laneObject.ShrinkAway();
    }

    public void ClearFlyingLaneObjects()
    {
        // Each object takes itself out of the list.
        for (int i = laneObjectsFlyingOff.Count - 1; i >= 0; i--)
            if (laneObjectsFlyingOff[i] != null && laneObjectsFlyingOff[i].flyOffRoutineHandle.IsRunning)
                laneObjectsFlyingOff[i].FlyOffEnd();
        // Drops what the loop passed over: entries that are gone or no longer flying.
        laneObjectsFlyingOff.Clear();
    }
}
