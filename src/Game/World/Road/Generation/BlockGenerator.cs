namespace Game;

/// <summary>Chooses and queues the ways between sites. It decides at once; what it has decided is built later.</summary>
/// <remarks>
/// Planning: chooses the next site and the way there, and lets the road become faster.<br/>
/// Weights: draws a site by the weights of all.<br/>
/// Junctions: queues a junction with its side roads.
/// </remarks>
public static partial class BlockGenerator
{
    // How many blocks at most follow a change, should some be missing.
    internal const int FillAfterStart = 22;
    private const int FillAfterTransition = 22, FillAfterJunction = 21, FillOfSideRoad = 12;

    /// <summary>Gives a new block its place and queues all that makes it.</summary>
    internal static void Queue(JobQueue queue, byte randomIndex, bool afterCurrent, BlockPromise promise, MovementDirection direction)
    {
        bool alternativeRoute = direction != MovementDirection.Forward || promise.MyJunction is not null;
        BlockActivateJob.PlacePromise(promise, direction);
        queue.AddJob(new BlockInstantiateJob(promise, alternativeRoute).WithRandomIndex(randomIndex), afterCurrent);
        BlockSetupStep.QueueBlockBuild(queue, randomIndex, afterCurrent, promise, direction);
        LevelController.instance!.NewBlockQueued(promise, direction);
    }

    /// <summary>Goes on with the site's blocks until the road ahead is long enough. Answers how long it is then.</summary>
    internal static float Fill(JobQueue queue, byte randomIndex, SiteTemplate site, float length, int tries, bool allowTransition)
    {
        for (int i = 0; i < tries && length < LayerIds.MinimumBlockGenerationDistance; i++)
            length += NextBlockQueuer.QueueNextBlock(queue, randomIndex, site, MovementDirection.Forward,
                junctionRoot: null, allowTransition)
                ?.GetLength() ?? 0;
        return length;
    }

    /// <summary>Queues a way into another site, and the road behind it.</summary>
    /// <param name="addStart">The next site begins with its starting block.</param>
    public static void QueueTransitionBlock(JobQueue queue, byte randomIndex, BlockTemplate template, bool addStart)
    {
        LevelController level = LevelController.instance!;
        Site before = level.CurrentSite;
        SiteTemplate site = SiteOr(template.Site, level.CurrentSiteTemplate!);
        template.DontPool = true;
        BlockPromise promise = new(template);
        Queue(queue, randomIndex, afterCurrent: false, promise, MovementDirection.Forward);
        float length = promise.GetLength();

        bool changesSite = template.EndOfRoad && template.BlockType != BlockType.TeleportTransition;
        if (changesSite)
        {
            site = SiteOr(template.TargetSite, site);
            level.BlockGenYPosition += template.HeightChange;
            GameLog.Write(typeof(BlockGenerator), GameLogLevel.DLevel3,
                "changed BlockGenYPosition to " + level.BlockGenYPosition.ToString(CultureInfo.InvariantCulture));
            level.ChangeCurrentSiteTemplate(site);
        }
        // Until the block stands and knows where it ends.
        else level.BlockGenerationOnHoldUntil = float.MaxValue;

        if (addStart)
            length += StartingBlockQueuer.QueueStartingBlock(queue, randomIndex, afterCurrent: false, site, index: 0,
                MovementDirection.Forward, junctionRoot: null, criticalOrder: false)
                ?.GetLength() ?? 0;
        length = Fill(queue, randomIndex, site, length, FillAfterTransition, allowTransition: false);
        if (changesSite || !LevelController.AlwaysTryOptionalSiteChangeFirst(before)) level.SetSiteDistanceTimer(site.site, length);
        else level.siteDistanceTimer -= (int)length;
        level.checkPlayerPosDistanceCounter -= (int)length;
    }

    /// <summary>The site's template; for a site that has none, and so is no place to go to, the other one.</summary>
    private static SiteTemplate SiteOr(Site site, SiteTemplate otherwise) => ResLoad.instance!.SiteTemplates[(int)site].Live() ?? otherwise;
}
