/*
 * Runs a wave ahead of the character that clears the obstacles in his lane. StartShockwave sweeps
 * the lane once, and TakeObstacles switches off the colliders of what can be destroyed. Destroy
 * then removes each obstacle from the waiting list as the wave comes near and drops the
 * collectables above it. What is still waiting at the end gets its colliders back. The hits array
 * is used again for the collectables, so the obstacles must be read from it first.
 */
namespace Game;

// The blow that goes on along the lane and clears it.
public abstract partial class MovementController
{
    /// <summary>
    /// The size of the shared array, and so the limit for obstacles in the lane as well as for
    /// collectables above one obstacle.
    /// </summary>
    private const int MostShocked = 10;

    internal IEnumerator<Wait> StartShockwave(float range)
    {
        Hit[] hits = new Hit[MostShocked];
        // Half the range ahead of him: a range of 20 puts the center 10 further on.
        Vector3 center = InClosestLane(GetCenterInWorld() + new Vector3(0, 0, range / 2));
        float width = LevelController.LaneWidth;
        int count = Physics.SweepBox(center, new Vector3(0.4f * width, 6 * width, range), Vector3.UnitZ, range,
            LayerIds.LayerMask_Obstacle, hits);
        if (count == 0)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, "No shockwave hits found");
            yield break;
        }
        CharacterInfo character = ResLoad.instance!.characterInfoAsset.GetCharacterInfo(DataHandler.instance!.SelectedCharacter);
        EffectId effect = character.characterModelAsset.Live()?.shockwaveEffect ?? EffectId.None;
        // Leaves before any collider is switched off, so without an effect the obstacles stay
        // solid.
        if (effect == EffectId.None) yield break;

        // Taken once, at the start: a Movement.Z of 0.2 lets obstacles closer than 5.2 go.
        float reach = Movement.Z + 5;
        List<LaneObject> waiting = TakeObstacles(hits.AsSpan(0, count));
        // What stands close to the character goes at once, since the wave starts further ahead.
        Destroy(waiting, MyTransform.Position.Z, reach, hits);
        // With a radius of 0.5 and a Movement.Z of 0.2 the wave starts 6.9 ahead of his center.
        Vector3 start = InClosestLane(GetCenterInWorld() + new Vector3(0, 0.2f, StandCollider.Radius + 6 + Movement.Z * 2));
        float end = start.Z + range, speed = (Movement.Z + Time.MaxDelta) * 2;
        EffectPlayer? wave = LevelController.instance!.PlayEffect(effect, start, followTarget: null,
            laneObject: null, 10, keepOffset: false);
        if (wave != null) wave.Node.LocalScale = Vector3.One;

        // Without an effect player both loops are skipped, and the obstacles still waiting become
        // solid again below. The death of the character ends the advance early.
        while (wave != null && wave.Node.Position.Z < end && MovementState is not (MoveState.FreeFalling or MoveState.Dead))
        {
            Push(wave, speed);
            Destroy(waiting, wave.Node.Position.Z, reach, hits);
            yield return Wait.NextFrame;
        }
        while (wave != null && wave.Node.LocalScale.X > 0.3f)
        {
            // Shrinking from 1 to 0.3 at 4 per second takes about 0.18 seconds. The wave still
            // moves on but destroys nothing more.
            wave.Node.LocalScale -= new Vector3(Time.Delta * 4);
            Push(wave, speed);
            yield return Wait.NextFrame;
        }
        // Without this, obstacles the wave did not reach would stay in sight but let the character
        // through.
        foreach (LaneObject spared in waiting)
            if (spared != null) spared.EnableColliders(true);
        // A wave that no longer has its pool item is not stopped again.
        if (wave == null || wave.MyPoolItem.GetItem() is null) yield break;
        GameLog.Write(this, GameLogLevel.DLevel2,
            $"Shockwave stop, startpos.z: {start.Z} endpos.z: {end} range: {range} shockwave.z: {wave.Node.Position.Z}");
        wave.Stop();
    }

    private static Vector3 InClosestLane(Vector3 place) =>
        place with { X = LevelController.GetLaneXPos(LevelController.GetClosestLane(place.X), 1) };

    /// <summary>
    /// The first part depends on the frame time. The second is twice the character's present way
    /// per frame, so the wave stays ahead when he speeds up.
    /// </summary>
    private void Push(EffectPlayer wave, float speed) =>
        wave.Node.Position += new Vector3(0, 0, speed * Time.Delta + Movement.Z * 2);

    /// <summary>What gives way to the wave is no obstacle any more, even before the wave is there.</summary>
    private static List<LaneObject> TakeObstacles(ReadOnlySpan<Hit> hits)
    {
        List<LaneObject> taken = [];
        foreach (ref readonly Hit hit in hits)
        {
            LaneObject? obstacle = SlowMotionController.LaneObjectOfCollider(hit.Collider);
            // An obstacle with several colliders can be hit more than once but is taken once.
            if (obstacle == null || !obstacle.CanBeDestroyed || hit.Collider!.Node.Layer != LayerIds.layer_Obstacle
                || taken.Contains(obstacle))
                continue;
            obstacle.EnableColliders(false);
            taken.Add(obstacle);
        }
        return taken;
    }

    private void Destroy(List<LaneObject> waiting, float z, float reach, Hit[] hits)
    {
        // Goes backwards, so that removing an entry does not make the loop skip the next one.
        for (int i = waiting.Count - 1; i >= 0; i--)
        {
            LaneObject obstacle = waiting[i];
            // The distance counts both ways: with a reach of 5.2, an obstacle 5 behind or ahead
            // goes, and one at 5.2 waits.
            if (obstacle == null || MathF.Abs(obstacle.Node.Position.Z - z) >= reach) continue;
            waiting.RemoveAt(i);
            DestroyObjectAndSpawnCoins(obstacle, hits);
        }
    }

    /// <summary>What hung above the obstacle to be collected comes down to the road.</summary>
    private void DestroyObjectAndSpawnCoins(LaneObject target, Hit[] hits)
    {
        GameLog.Write(this, GameLogLevel.DLevel3, $"DestroyObjectAndSpawnCoins {Tools.getFullPath(target.MyTransform)}");
        // An obstacle already flying off is left alone, so its collectables are not moved twice.
        if (!target.CanBeDestroyed || target.flyOffRoutineHandle.IsRunning) return;
        target.FlyOff(playEffect: true, ignored: false);
        LevelController level = LevelController.instance!;
        float width = LevelController.LaneWidth, ground = LevelController.GetGroundYPos();
        Vector3 top = target.Node.Position + new Vector3(0, SlowMotionController.BoxColliderTopY(target.MyCollider), 0);
        Vector3 half = new(0.4f * width, 8 * width, 0.9f * SlowMotionController.BoxColliderDepth(target.MyCollider));
        // Overwrites the hits of the first sweep, which TakeObstacles has read by now.
        int count = Physics.SweepBox(top, half, Vector3.UnitY, 1, LayerIds.LayerMask_Collectable, hits);
        if (count == 0) GameLog.Write(this, GameLogLevel.DLevel2, "No collectables above LaneObject");
        for (int i = 0; i < count; i++)
        {
            LaneObject? coin = SlowMotionController.LaneObjectOfCollider(hits[i].Collider);
            // What already lies at ground height stays where it is.
            if (coin == null || coin.Node.Layer != LayerIds.layer_Collectable || coin.Node.Position.Y <= ground) continue;
            GameLog.Write(this, GameLogLevel.DLevel3, $"Collectable in air, making it drop to the ground {Tools.getFullPath(coin.Node)}");
            float x = LevelController.GetLaneXPos(LevelController.GetRandomLane(), 1);
            // The gap grows by 3 with the place in the hits, skipped ones included: hits 0 and 2
            // are sent 0 and 6 beyond the set distance.
            float z = coin.Node.Position.Z + LaneObject.General.destructionCoinSettings.CoinSpawnDistance + 3 * i;
            level.FlyCoinToPosition(coin, new Vector3(x, ground, z), speed: 0, correctTarget: true);
        }
    }
}
