/*
 * Carries the runner over a ramp into a site at another height while that site is made ready.
 * EnteredLayerChanger starts PerformLaneHeightChange, which takes control from the player, puts
 * the runner onto the target lane, leads him to the ramp's edge and then moves him along the slope
 * by time. Halfway, or after the climb if it broke off earlier, it waits through AwaitSite until
 * the level is ready. At the end it sets lane, height and camera, and gives control back to a
 * living runner. LaneHeightChangeInProgress keeps a second change from starting meanwhile.
 */
namespace Game;

// Ramps between sites that lie at different heights.
public sealed partial class BasicRunnerController
{
    private const ControlFlags OnRampBetweenSites = ControlFlags.DeclineControl | ControlFlags.RiseControl;
    /// <summary>Road that has to stand ahead of the runner before he comes into a site.</summary>
    private const float RoadAhead = 50;
    /// <summary>The runner leans and his camera turns for so long.</summary>
    private const float LeanSeconds = 0.25f;

    public bool LaneHeightChangeInProgress { get; set; }
    public bool IsLaneHeightChangeInProgress => LaneHeightChangeInProgress;
    /// <summary>The floor lies as high as the next site already. Who falls through a gate keeps his control, and his floor.</summary>
    private bool FloorMoves => LaneHeightChangeInProgress && !TakesInput;

    public void EnteredLayerChanger(Lane lane, Site targetSite, int customValue, float edgeZ, LaneObject laneObject)
    {
        if (LaneHeightChangeInProgress)
        {
            GameLog.Write(this, "LaneHeightChange already in progress");
            return;
        }
        CollidedOnThisFrame = NoCollisions;
        if (StuntInProgress) EndStunt(false);
        float height = laneObject.Node.GetAbove<Block>()!.MyBlockTemplate.HeightChange;
        // The length comes in lane pieces and the height from the block's template. The handle is
        // not kept, so PauseRoutines does not reach this routine.
        Routines.Shared.Run(PerformLaneHeightChange(targetSite, lane, height, customValue * LayerIds.LanePieceLength, edgeZ, laneObject));
    }

    /// <summary>The wall that hides the other site until the runner is close.</summary>
    internal static Node? FindVisibilityBlocker(Block block)
    {
        // Looks at each row and its direct children, no deeper. The first wall found wins, and a
        // block without one gives null.
        for (int row = 0; row < block.LaneHolder.ChildCount; row++)
        {
            Node part = block.LaneHolder.Child(row);
            if (part.Get<LaneAsset>().Live()?.VisibilityBlocker.Live() is { } wall) return wall;
            for (int i = 0; i < part.ChildCount; i++)
                if (part.Child(i).Get<LaneAsset>().Live()?.VisibilityBlocker.Live() is { } inner) return inner;
        }
        return null;
    }

    /// <summary>Leads the runner up or down a ramp into another site, which is built meanwhile.</summary>
    internal IEnumerator<Wait> PerformLaneHeightChange(Site targetSite, Lane targetLane, float height, float length, float edgeZPosition,
        LaneObject laneObject)
    {
        LevelController level = LevelController.instance!;
        CameraController cameras = CameraController.instance!;
        Block block = laneObject.Node.GetAbove<Block>()!;
        BlockTemplate template = block.MyBlockTemplate;
        bool endOfRoad = template.EndOfRoad;
        LaneHeightChangeInProgress = true;
        // An infinite time means that waiting alone does not end the hold. A road that ends here
        // gets no hold, unless the block is a teleport transition.
        if (!endOfRoad || template.BlockType == BlockType.TeleportTransition) level.BlockGenerationOnHoldUntil = float.PositiveInfinity;
        if (FirstPersonSkill.FirstPersonActive) AdjustCameraToCurrentLane();
        ControlState = ControlFlags.MovementControl;
        ForceStopAllMovement();
        Movement = Vector3.Zero;
        // The lane and jump loops read their cancel flags only after their own wait for a frame,
        // so one frame passes before the runner is moved.
        yield return Wait.NextFrame;

        level.ClearFlyingLaneObjects();
        // Warp and floor height change the position at once. The way from the old place to the new
        // goes to the model as a lag, to be made up within LeanSeconds.
        Vector3 before = MyTransform.Position;
        WarpToLane(targetLane, seconds: 0);
        CancelJump(duration: 0, backToRunning: false);
        // Read before ChangeGroundYPos shifts the ground, since both ends of the ramp are reckoned
        // from the old floor: a floor at 0 and a height of -30 end at -30.
        float rampStartY = LevelController.GetLayerYPos(LaneLayer.Bottom), rampEndY = rampStartY + height;
        MyTransform.Position = MyTransform.Position with { Y = rampStartY };
        MainController.Model.Lag(before - MyTransform.Position, LeanSeconds);
        level.ChangeGroundYPos(height);
        float x = LevelController.GetLaneXPos(targetLane, 1), startZ = MyTransform.Position.Z, rampEndZ = edgeZPosition + length;
        // Seconds for the slope itself, not for its length on the map: length 40 and height -30
        // give a slope of 50, which takes 5 seconds at speed 10.
        float duration = MathF.Sqrt(length * length + height * height) / BaseMovementSpeed;
        MainController.Model.TurnBody(MathX.FromEuler(MathF.Atan2(-height, length) * MathX.RadToDeg, 0, 0), LeanSeconds);
        // On a lane at the side this camera stands as far aside as the lane's own, or the runner would be seen at the picture's edge.
        (VirtualCamera way, VirtualCamera road) = (height < 0 ? cameras.LookDown : cameras.LookUp, GetLaneCamera(targetLane)!);
        way.Offset = way.Offset with { X = road.Offset.X };
        if (height < 0) cameras.ActivateLookDownCamera();
        else cameras.ActivateLookUpCamera();
        Renderer? wall = FindVisibilityBlocker(block).Live()?.Get<Renderer>();
        // Reports the whole way in advance, the stretch to the edge and the ramp, rounded up: 12.5
        // and 40 count as 53. A runner already past the edge adds 0 for the first part.
        level.PlayerMovedForward((int)MathF.Ceiling(MathF.Max(0, edgeZPosition - startZ) + length));

        while (MyTransform.Position.Z < edgeZPosition)
        {
            // Only the forward part of Movement is used up to the edge; lane and height stay
            // fixed.
            MyTransform.Position = new Vector3(x, rampStartY, MyTransform.Position.Z + Movement.Z);
            // The way of this frame is done.
            Movement = Vector3.Zero;
            yield return Wait.NextFrame;
        }

        ChangeMovementState(MoveState.Running);
        if (!endOfRoad && !level.AllBlocksActivated)
            yield return Wait.For(AwaitLevel(() => level.AllBlocksActivated, LoadingScreenReason.HeightChangePreChangeSite));
        SiteChangeJob change = level.ChangeSite(targetSite, teleport: true, endOfRoad, height, block, insertAfterCurrent: false);
        MainController.DisableShadow();
        ControlFlags climb = height < 0 ? ControlFlags.DeclineControl : ControlFlags.RiseControl;
        ControlState = climb;
        // What the runner overshot the edge by counts as climbed: 1 past the edge of a slope of 50
        // is 0.02. This has to come before duration is replaced, because speed times duration is
        // the slope's length only until then.
        float progress = (MyTransform.Position.Z - edgeZPosition) / (BaseMovementSpeed * duration);
        if (duration is <= 0.1f or > 10) duration = 2;
        float elapsed = MathF.Max(0, progress) * duration;
        bool arrived = false;
        while (progress < 1 && !level.RunEndingFlashActive)
        {
            // Who died here and lives again goes on climbing, also when he has won meanwhile.
            if ((ControlState & OnRampBetweenSites) == 0 && TakesInput && MainController.State != PlayerState.Dead) ControlState = climb;
            // Without a climbing flag the clock stands still, so the runner goes on later from
            // where he stopped.
            if ((ControlState & OnRampBetweenSites) != 0)
            {
                elapsed += Time.Delta;
                progress = MathF.Min(1, elapsed / duration);
                // The wait happens once, at the middle. Elapsed grows by one frame's time in each
                // pass, so a long wait does not throw the runner ahead.
                if (progress > 0.5f && !arrived)
                {
                    arrived = true;
                    yield return Wait.For(AwaitSite(change, endOfRoad));
                }
                float y = MathX.Lerp(rampStartY, rampEndY, progress);
                MyTransform.Position = new Vector3(x, y, MathX.Lerp(edgeZPosition, rampEndZ, progress));
                level.RunningCameraDolly.TriggerY(y, immediate: true);
                // The value is above 1 in the first half and clamped, so the wall stays full until
                // the middle; at 0.75 it is at 0.5.
                if (wall != null) Fade(wall, 2 - 2 * progress);
            }
            if (progress < 1) yield return Wait.NextFrame;
        }
        // Reached when the run's ending flash broke the climb off before the middle, or when the
        // overshoot covered the whole ramp. The flag on the job keeps the path builder from being
        // reset here a second time.
        if (!arrived)
        {
            yield return Wait.For(AwaitSite(change, endOfRoad));
            if (!change.SliceBuilderResetDone)
            {
                change.SliceBuilderResetDone = true;
                PathSliceBuilder.Instance.Live()?.ResetToNewYHeight(LevelController.GetGroundYPos());
            }
        }

        if (wall != null) Fade(wall, alpha: 0);
        MyTransform.Position = MyTransform.Position with { X = x, Y = LevelController.GetLayerYPos(LaneLayer.Bottom) };
        Movement.Y = 0;
        MainController.EnableShadow(MyTransform.Position);
        level.RunningCameraDolly.TriggerY(rampEndY, immediate: true);
        MainController.Model.TurnBody(Quaternion.Identity, LeanSeconds);
        CurrentLayer = LaneLayer.Bottom;
        // Both lanes have to agree, or the lane loop would take a later request for a turn back.
        CurrentLane = SettledLane = targetLane;
        ReturnToView(targetLane);
        if (MainController.State != PlayerState.Dead) ChangeMovementState(MoveState.Running);
        ReturnControl(level);
        EndSiteChange();
    }

    /// <summary>To who is alive. While the run ends he goes on by himself.</summary>
    private void ReturnControl(LevelController level)
    {
        if (MainController.State == PlayerState.Dead) return;
        ControlState = level.RunEnding ? ControlFlags.MovementControl : ControlFlags.FullControl;
    }

    private void EndSiteChange()
    {
        LaneHeightChangeInProgress = false;
        CollidedOnThisFrame = 0;
    }

    private RoutineHandle AwaitSite(SiteChangeJob change, bool endOfRoad)
    {
        LevelController level = LevelController.instance!;
        // The road has to reach this far ahead. At the end of a road that distance itself is
        // awaited, otherwise the end of the site change.
        level.MinimumDistanceAvailable = RoadAhead;
        return endOfRoad
            ? AwaitLevel(() => level.LastActiveBlockPosZ - MyTransform.Position.Z >= RoadAhead,
                LoadingScreenReason.HeightChangeNotEnoughDistance)
            : AwaitLevel(() => !change.ChangeSiteOngoing, LoadingScreenReason.HeightChangeChangeSiteOngoing);
    }

    /// <summary>Holds the runner behind the sign for waiting until the level has come so far.</summary>
    private static RoutineHandle AwaitLevel(Func<bool> isReady, LoadingScreenReason reason)
    {
        // A level that is ready gives an empty handle and the sign for waiting is not shown.
        return isReady() ? default : Routines.Shared.Run(Await());

        IEnumerator<Wait> Await()
        {
            LoadingScreenBase.instance.Live()?.SetTransparentLoadingScreenVisible(visible: true, reason);
            while (!isReady()) yield return Wait.NextFrame;
            LoadingScreenBase.instance.Live()?.SetTransparentLoadingScreenVisible(visible: false, reason);
        }
    }

    private static readonly int FadeId = Shader.Id("_Fade");

    private static void Fade(Renderer wall, float alpha) => wall.Material.Set(FadeId, MathX.Clamp01(alpha));
}
