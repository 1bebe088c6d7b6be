/*
 * Swings the activated blocks around the junction over several frames, so that the chosen side
 * road comes to lie ahead. Step first waits for all blocks, then Prepare switches the site, enters
 * the route and notes where each block starts. Each frame Place works out the poses from those
 * starts, and Finish sets the exact end pose. A BlockSettleJob is queued last to make the side
 * road the main one.
 */
namespace Game;

/// <summary>Turns the world until the side road that the player took lies ahead of him.</summary>
public sealed class JunctionTurnJob(GlobalType junctionType, BlockPromise junction, Site targetSite) : JobStep
{
    /// <summary>
    /// The pose before the turn. Each frame is reckoned from it, so rounding errors do not add up.
    /// </summary>
    private readonly record struct Start(BlockPromise Promise, Vector3 Position, Quaternion Rotation);

    private readonly List<Start> turningBlocks = [];
    private Quaternion fromRotation, toRotation;
    private Vector3 pivot;
    private float duration, elapsed;

    public override JobStatus Step(JobQueue queue)
    {
        LevelController level = LevelController.instance!;
        if (State == 0)
        {
            // Only activated blocks are gathered for the turn; one activated later would keep its
            // old place.
            if (!level.AllBlocksActivated) return JobStatus.YieldFrame;
            Prepare(level);
            State = 1;
        }
        if (elapsed < duration)
        {
            elapsed += Time.Delta;
            // The last step may pass 1: 0.51 of 0.5 seconds gives 1.02. Finish then sets the exact
            // rotation. A duration of 0 never gets here.
            Quaternion rotation = MathX.Blend(fromRotation, toRotation, elapsed / duration);
            foreach (Start block in turningBlocks) Place(block, rotation);
            level.RotateAllCollectables();
            return JobStatus.YieldFrame;
        }
        Finish(level, queue);
        return JobStatus.Done;
    }

    private void Prepare(LevelController level)
    {
        Site from = junction.Template.Site;
        SiteTemplate site = ResLoad.instance!.SiteTemplates[(int)from]!;
        // A target without a template keeps the junction's site.
        level.ChangeCurrentSiteTemplate(ResLoad.instance.SiteTemplates[(int)targetSite].Live() ?? site);
        MovementController runner = level.MainCharacterController.ActiveController;
        // The turn lasts as long as the runner needs for the sideways offset: 6 at speed 12 takes
        // half a second.
        duration = site.BlockOffsetAfterJunction.X / runner.BaseMovementSpeed;
        // Enter also moves the JunctionRotator, so it must run before the pivot is read below.
        // Other types turn by no angle.
        float angle = junctionType switch
        {
            GlobalType.Junction_Right => Enter(level, runner, MovementDirection.Right, Lane.Right, site.BlockOffsetAfterJunction),
            GlobalType.Junction_Left => Enter(level, runner, MovementDirection.Left, Lane.Left, site.BlockOffsetAfterJunction),
            _ => 0,
        };
        fromRotation = level.Node.Rotation;
        // The world turns against the road's angle: a road at 90 degrees needs a turn of -90 to
        // lie ahead.
        toRotation = MathX.FromEuler(level.JunctionRotator.Euler - new Vector3(0, angle, 0));
        pivot = level.JunctionRotator.Position;
        foreach (BlockPromise promise in level.ActiveBlocks)
            if (promise is { IsBlockActivated: true, Block.Node: var node })
                turningBlocks.Add(new Start(promise, node.Position, node.LocalRotation));
    }

    /// <summary>Lets the road go on at the end of the side road. Answers the angle at which that lies.</summary>
    private float Enter(LevelController level, MovementController runner, MovementDirection direction, Lane lane, Vector3 offset)
    {
        BlockJunction roads = junction.MyJunction!;
        level.BlockGenYPosition = roads.GetRouteBlockGenY(direction);
        // StartJunctionRoutes adds offset.Z to the junction's Z when it begins a route; the same
        // offset is taken away here.
        level.JunctionRotator.Position =
            new Vector3((int)lane * offset.X, LevelController.GetGroundYPos(), roads.GetRouteStartZ(direction) - offset.Z);
        runner.WarpToLane(lane, LaneObject.General.MovementTransitionDuration);
        if (!FirstPersonSkill.FirstPersonActive) runner.AdjustCameraToLane(lane);
        roads.EnterRoute(direction);
        return roads.GetRouteAngle(direction);
    }

    private void Place(Start start, Quaternion rotation)
    {
        // A block may have gone since the turn began; it is passed over.
        if (start.Promise.Block.Live() is not { } block) return;
        block.Node.Position = pivot + Vector3.Transform(start.Position - pivot, rotation);
        block.Node.LocalRotation = start.Rotation * rotation;
    }

    private void Finish(LevelController level, JobQueue queue)
    {
        level.JunctionRotator.Rotation = toRotation;
        foreach (Start start in turningBlocks)
        {
            // Promises keep their old position during the turn and get the new one only here,
            // before the settling reads where they end.
            start.Promise.Position = pivot + Vector3.Transform(start.Position - pivot, toRotation);
            Place(start, toRotation);
        }
        level.RotateAllCollectables();
        PathSliceBuilder.Instance.Live()?.ResetToNewYHeight(LevelController.GetGroundYPos());
        level.MainCharacterController.Continue();
        // The job notes the player's Z when it is constructed, so it is made only now that the
        // turn is over.
        queue.AddJob(new BlockSettleJob(junction).WithRandomIndex(RandomIndex), afterCurrent: false);
    }
}
