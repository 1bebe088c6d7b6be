/*
 * Runs the Finish state of the job: the objects of the block get their Init, the block becomes
 * Active, and the level learns how far the road now reaches. A transition block may also put
 * further generation on hold, through HoldRoad. A teleport transition gets pictures and effects
 * for its portals, which OpenPortals leaves to jobs queued behind this one.
 */
namespace Game;

// The last step: the block takes part in the run.
public sealed partial class BlockActivateJob
{
    private static readonly int PortalTextureId = Shader.Id("_PortalThemeTex");

    private JobStatus BringToLife(Block block, JobQueue queue)
    {
        // Counted before each object: after a fault the job goes on behind it.
        while (Index < block.MyLaneObjects.Length)
        {
            // Step catches a fault in Init and calls again. As Index has already moved on, a fault
            // at object 3 lets the next call begin with object 4.
            int i = Index++;
            if (block.MyLaneObjects[i] != null && promise.Template.LaneObjects[i].ChildObjectType != LaneObjectType.Collectable_Coin)
                block.MyLaneObjects[i]!.Init(resetPosition: !block.AlternativeRoute);
        }
        // Step ends the job as soon as it sees Active, so the lines below run at most once, even
        // if one of them throws.
        block.MyStatus = BlockStatus.Active;
        LevelController level = LevelController.instance!;
        float length = promise.Template.Length;
        // The maximum keeps the mark from falling back: at 300, a block from 200 to 260 leaves it
        // at 300.
        level.zPosFarActivated = MathF.Max(level.zPosFarActivated, promise.Position.Z + length);
        if (promise.Template.TransitionBlock) HoldRoad(level, block.Node.Position.Z + length);
        block.ChangeHidableCollectablesVisibility(null);
        if (promise.Template.BlockType == BlockType.TeleportTransition) OpenPortals(block, queue);
        return JobStatus.Done;
    }

    /// <summary>Where the player may leave the site, the road goes on only once he has not.</summary>
    private void HoldRoad(LevelController level, float end)
    {
        BlockTemplate template = promise.Template;
        bool isPlanned = template.BlockType != BlockType.SiteEntrance
            && level.UsingPredefinedBlocks(template.Site) == PredefinedBlocksUse.Yes;
        bool leavesChoice = !template.EndOfRoad || template.BlockType == BlockType.TeleportTransition;
        // A hold without end, which only such a block ends, must not outlast it either way.
        bool isHeldForGood = !template.EndOfRoad && level.BlockGenerationOnHoldUntil >= float.MaxValue;
        // An end of road that is no teleport transition always returns here. A block that keeps
        // the road open passes if its site is not planned, or if the hold is endless, such as the
        // infinity that QueueJunctionBlock sets. At z = 500 with length 80 it then sets the hold
        // to 580.
        if (!isHeldForGood && (isPlanned || !leavesChoice)) return;
        level.BlockGenerationOnHoldUntil = end;
        level.nextOptionalSiteEntrance = template.TargetSite;
    }

    /// <summary>Portals show the site behind them.</summary>
    private void OpenPortals(Block block, JobQueue queue)
    {
        foreach (LaneObject? portal in block.MyLaneObjects)
        {
            // The trigger is looked for among inactive nodes too; an object without one compares
            // as null and is skipped.
            if (portal == null || portal.ObjectType != LaneObjectType.Obstacle_Trigger
                || portal.Node.GetBelow<LevelTrigger>(inactive: true).Live()?.GlobalType != GlobalType.Trigger_SiteChangeTeleport
                || portal.LaneObjectGraphics == null || portal.LaneObjectGraphics.ChildCount == 0) continue;
            MeshRenderer? face = portal.LaneObjectGraphics.Child(0).Get<MeshRenderer>();
            if (face == null) continue;
            BundleLoadRequest picture =
                ResLoadBase.LoadBundleAssetAsync("textures/portal images/" + promise.Template.TargetSite, ".png", 1, 3);
            // The picture is still loading here, so a job gets the request together with the
            // material that it has to fill.
            queue.AddJob(new ApplyTextureJob(picture, face.Material, PortalTextureId, enableGameObject: null), afterCurrent: true);
            BundleLoadRequest canvas =
                ResLoadBase.LoadBundleAssetAsync(ResLoad.GetEffectPrefabPath(EffectId.WormholeCanvas), ".prefab", bundleIndex: 0, 1);
            queue.AddJob(InstantiatePrefabJob.CreateFromRequest(canvas, portal.Node, portal.Node.Position, Quaternion.Identity, Vector3.One,
                usePrefabScale: false, localPosition: false), afterCurrent: true);
        }
    }
}
