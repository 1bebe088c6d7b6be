namespace Game;

// Blocks that come between the others: energy checkpoints of free runs, and stunts.
public sealed partial class LevelController
{
    public BlockPromise? lastBlockPromise { get; set; }
    /// <summary>Length of the road since the last stunt block.</summary>
    public float stuntBlockSpawnCounter { get; set; } = 200;
    /// <summary>Not 0 while an energy checkpoint lies on the road.</summary>
    public int checkpointSpawned { get; set; }

    /// <summary>Whether a mission says of which blocks the site's road consists. No site stands for the current one.</summary>
    public PredefinedBlocksUse UsingPredefinedBlocks(Site site) =>
        (site == Site.None ? CurrentSiteTemplate : ResLoad.instance!.SiteTemplates[(int)site]).Live()?.predefinedBlocksUsed
            ?? PredefinedBlocksUse.No;

    /// <summary>To be called with every new block, once what builds it is queued. Puts behind it what is due.</summary>
    public void NewBlockQueued(BlockPromise promise, MovementDirection direction)
    {
        ActiveBlocks.Add(promise);
        lastBlockPromise = promise;
        BlockTemplate template = promise.Template;
        SiteTemplate?[] sites = ResLoad.instance!.SiteTemplates;
        PredefinedBlocksUse predefined = UsingPredefinedBlocks(template.Site);
        if (direction != MovementDirection.Forward) return;
        if (template is { TransitionBlock: true, BlockType: BlockType.SiteEntrance } && sites[(int)template.TargetSite].Live() is { } next)
            ChangeCurrentSiteTemplate(next);
        float length = template.Length;
        speedUpDistanceCounter += (int)length;

        bool mayBeFollowed = !template.TransitionBlock && promise.criticalOrder == 0 && sites[(int)template.Site] != null;
        SiteTemplate site = sites[(int)template.Site]!;
        if (mayBeFollowed && IsCheckpointDue(promise, length) && SpawnEnergyCheckpoint(site) is { } checkpoint)
            promise.extraDistanceAdded += checkpoint.GetLength();
        if (predefined == PredefinedBlocksUse.Yes) return;

        Mission? stunts = Main.instance!.RuntimeStatisticsValues.CurrentMissionType == MissionType.Get_StuntPoints
            ? SlowMotionController.CurrentMission : null;
        // Whom the player chases would run through the ramps.
        if (SlowMotionController.CurrentMission is { IsChase: true }) return;
        if (DataHandler.instance!.IsStuntsUnlocked || stunts is not null) stuntBlockSpawnCounter += length;
        float spacing = stunts?.GetTargetSpacing(stunts.completion) ?? LaneObject.General.StuntBlockSpacing;
        if (!mayBeFollowed || spacing > stuntBlockSpawnCounter || lastBlockPromise.Template.BlockType == BlockType.Stunt) return;
        if (SpawnStuntBlock(site, -1, MovementDirection.Forward) is not { } stunt) return;
        promise.extraDistanceAdded += stunt.GetLength();
        stuntBlockSpawnCounter -= spacing;
    }

    /// <param name="index">Which of the site's stunt blocks; −1 for any.</param>
    public BlockPromise? SpawnStuntBlock(SiteTemplate site, int index, MovementDirection direction)
    {
        if (site.StuntBlockIndexes.Count == 0 || index >= site.StuntBlockIndexes.Count) return null;
        if (index < 0) index = RandomInt(0, site.StuntBlockIndexes.Count - 1, RandomStream.Default);
        return Insert(site.TransitionBlocks!.Blocks[site.StuntBlockIndexes[index]], direction);
    }

    /// <summary>Queues a checkpoint; none where the site has no such block: then the next site is asked again.</summary>
    public BlockPromise? SpawnEnergyCheckpoint(SiteTemplate site)
    {
        if (site.TransitionBlocks.Live() is not { } blocks || (uint)site.CheckpointBlockIndex >= (uint)blocks.Blocks.Length
            || blocks.Blocks[site.CheckpointBlockIndex] is not { BlockType: BlockType.FreeRunCheckpoint } template) return null;
        checkpointSpawned = 2;
        BlockPromise checkpoint = Insert(template, MovementDirection.Forward);
        int length = (int)template.Length;
        checkPlayerPosDistanceCounter -= length;
        siteDistanceTimer -= length;
        return checkpoint;
    }

    /// <summary>Queues a checkpoint again that lay on a road that the player did not take.</summary>
    public void CheckEnergyCheckpointMissed()
    {
        if (checkpointSpawned != 0 && CurrentSiteTemplate != null) SpawnEnergyCheckpoint(CurrentSiteTemplate);
    }

    private BlockPromise Insert(BlockTemplate template, MovementDirection direction)
    {
        BlockPromise promise = new(template);
        BlockGenerator.Queue(MyJobQueue, (byte)RandomStream.Default, afterCurrent: false, promise, direction);
        return promise;
    }

    private bool IsCheckpointDue(BlockPromise promise, float length)
    {
        if (checkpointSpawned != 0 || Main.instance!.RuntimeStatisticsValues.PlayMode != PlayMode.free_run) return false;
        if (energyController.gameplayCanvas.Live() is not { energyMaxed: false } display) return false;
        float playerZ = CurrentGameMode == GameMode.SuperHero ? 0 : MainCharacterController.MyTransform.Position.Z;
        return display.FreeRunCheckpointDistance - (promise.Position.Z - playerZ + length) <= 0;
    }
}
