namespace Game;

/// <summary>Takes the whole road away and begins another at the origin.</summary>
public sealed class LevelRestartJob : JobStep
{
    /// <summary>The z at which the new road begins: a little behind the player.</summary>
    internal const float StartZ = -5;
    private const byte Rebuild = 1;
    /// <summary>So often the job waits before it lets the others have their turn.</summary>
    private const int Waits = 60;
    private const float FirstPowerUpZ = 100, FirstCannonZ = 1000, CannonVariance = 200;

    /// <summary>The new road waits until this is cleared.</summary>
    public static bool PausedState1 { get; set; }

    /// <summary>Where the grid of free lanes begins instead of at the runner; not a number for no such place.</summary>
    public float followTargetZOverride { get; set; }

    public override JobStatus Step(JobQueue queue)
    {
        LevelController level = LevelController.instance!;
        if (State != Rebuild) Clear(level, queue);
        else if (!PausedState1) Begin(level, queue);
        else if (Index++ <= Waits) return JobStatus.YieldFrame;
        else QueueRebuilding(queue);
        return JobStatus.Done;
    }

    private void Clear(LevelController level, JobQueue queue)
    {
        SiteTemplate site = level.SiteTemplateForFog!;
        level.zPosForNextBlock = level.zPosFarActivated = StartZ;
        level.BlockGenYPosition = site.startingHeight * LevelController.LayerHeight;
        if (level.CurrentSiteTemplate != site) level.ChangeCurrentSiteTemplate(site);
        queue.AddJob(new BlockWindowAdvancer(true).WithRandomIndex(RandomIndex), afterCurrent: false);
        Array.Fill(level.PowerupSpawnLimits, new PowerupSpawnLimit { LimitWorldPosZ = FirstPowerUpZ });
        level.PowerupSpawnLimits[(int)PowerupSpawnGroupType.CannonCollectable].LimitWorldPosZ =
            FirstCannonZ + CannonVariance * (2 * LevelController.RandomFloat((RandomStream)RandomIndex) - 1);
        QueueRebuilding(queue);
    }

    private void QueueRebuilding(JobQueue queue)
    {
        LevelRestartJob next = new() { followTargetZOverride = followTargetZOverride, State = Rebuild };
        queue.AddJob(next.WithRandomIndex(RandomIndex), afterCurrent: false);
    }

    private void Begin(LevelController level, JobQueue queue)
    {
        level.BlockGenerationOnHoldUntil = float.NegativeInfinity;
        level.QueueFirstBlocks(queue, RandomIndex);
        level.SiteCustomColorEffect = 1;
        level.SiteTemplateForFog = level.NextSiteTemplateForFog = level.CurrentSiteTemplate;
        queue.AddJob(new PathSliceResetJob(followTargetZOverride).WithRandomIndex(RandomIndex), afterCurrent: false);
    }
}
