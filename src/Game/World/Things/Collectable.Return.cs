/*
 * Takes a collected object out of play once its reward has been worked out. A pooled object plays
 * its effect and sound, gives up its place on the road, and then goes back to its pool or stays
 * visible for the flight to the display. An energy checkpoint whose collectable has no pool item
 * of its own stays where it is, loses its icon and fades. RestoreCheckpoint undoes this when
 * OnEnable runs for the next use.
 */
namespace Game;

public sealed partial class Collectable
{
    private const float FadeSeconds = 0.2f;

    /// <summary>The energy above a checkpoint, which flies to the display while the checkpoint fades where it stands.</summary>
    private Node CheckpointIcon => Node.Parent!.Parent!.Child(0).Child(1);

    /// <summary>Takes the object from the road. One that flies to the display is given back when it lands.</summary>
    public void TryReturningToPool(bool doFlyAnimation)
    {
        LaneObject? laneObject = Node.Get<LaneObject>();
        if (laneObject == null || laneObject.MyPoolItem is not { } item)
        {
            // Without a pool item, a flying object is left alone here, because the flight is asked
            // to destroy it at its end.
            if (CollectableType == LaneObjectType.Collectable_EnergyIcon) UseUpCheckpoint();
            else if (!doFlyAnimation)
            {
                Node.Active = false;
                Tools.Destroy(Node);
            }
            return;
        }
        GameLog.Write(this, GameLogLevel.DLevel3, $"Collect {CollectableType} at pos {Node.Position} id {item.Id} " +
            $"instanceId {item.InstanceId} doFlyAnimation {doFlyAnimation} isExtra {laneObject.isExtraCollectable}");
        if (laneObject.HitEffect != EffectId.None)
        {
            LevelController level = LevelController.instance!;
            level.PlayEffect(laneObject.HitEffect, Node.Position, level.MainCharacterController.MyTransform, laneObject: null,
                minimumDuration: 0, keepOffset: false);
        }
        if (laneObject.SoundEffect != SoundEffectId.None) AudioSystem.instance!.playEffectClip(laneObject.SoundEffect, force: false);
        // This has to be set before AboutToReturnToPool, which ends the mover through
        // ClearMoveTowards and drops the reference to it.
        if (laneObject.moveTowardsTarget is { } mover) mover.expectToBeKilled = 1;
        laneObject.AboutToReturnToPool(laneObject.MyBlock != null ? laneObject.MyBlock : Node.GetAbove<Block>());
        // A flying object stays visible, so its colliders go off to keep it from being picked up
        // again on the way.
        if (doFlyAnimation) laneObject.EnableColliders(false);
        else item.ReturnToPool(deactivate: true);
    }

    private void UseUpCheckpoint()
    {
        Collider? collider = Node.Get<Collider>();
        if (collider != null) collider.Enabled = false;
        CheckpointIcon.Active = false;
        LaneObject? checkpoint = Node.GetAbove<LaneObject>();
        if (checkpoint == null) Node.Active = false;
        else checkpoint.Run(EnergyCheckpointCollectAnimation(checkpoint.LaneObjectGraphics!));
    }

    /// <summary>Makes a checkpoint whole again: the pool hands out those that have been collected before.</summary>
    private void RestoreCheckpoint()
    {
        Collider? collider = Node.Get<Collider>();
        if (collider != null) collider.Enabled = true;
        CheckpointIcon.Active = true;
        LaneObject? checkpoint = Node.GetAbove<LaneObject>();
        if (checkpoint != null) checkpoint.LaneObjectGraphics!.Child(0).Get<Renderer>()!.Material.Set(FadeId, 1f);
    }

    public static IEnumerator<Wait> EnergyCheckpointCollectAnimation(Node graphics)
    {
        Material material = graphics.Child(0).Get<Renderer>()!.Material;
        for (float elapsed = 0; elapsed < FadeSeconds;)
        {
            // With frames of 0.05 seconds the fade value goes 0.75, 0.5, 0.25, 0. The minimum
            // keeps a long last frame from taking it below 0.
            elapsed += Time.Delta;
            material.Set(FadeId, 1 - MathF.Min(1, elapsed / FadeSeconds));
            yield return Wait.NextFrame;
        }
        material.Set(FadeId, 0f);
    }
}
