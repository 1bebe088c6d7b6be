/*
 * Moves the runner to another site behind a full-screen picture that hides the rebuilding of the
 * level. The routine stops his forward movement, waits for the blocks, draws him in front of the
 * picture and fades it in. Only then does it put him at the start, change the site and queue a
 * level restart. Once the blocks are active and the reset job is done he gets control back, and
 * the picture fades out after its minimum time. DrawBeforeWormhole records the drawing state that
 * is written back at the end.
 */
namespace Game;

// Gates through which the runner falls into another site.
public sealed partial class BasicRunnerController
{
    /// <summary>The order of what is drawn before the picture of the wormhole, which has all else behind it.</summary>
    private const int BeforeWormhole = 110;
    private const int InFront = 3000;
    /// <summary>
    /// How long the level may take behind the picture before a waiting screen is shown over it.
    /// </summary>
    private const float PatienceSeconds = 5;

    private readonly record struct RendererState(Renderer Renderer, int SortOrder, Material? Material, int Queue);

    internal IEnumerator<Wait> TeleportThroughWormhole(Site targetSite, Lane lane, LaneObject laneObject)
    {
        LevelController level = LevelController.instance!;
        GameplayUiSettings settings = LaneObject.General.gameplayUiSettings;
        Block block = laneObject.Node.GetAbove<Block>()!;
        LaneHeightChangeInProgress = true;
        level.timeLastTeleport = (float)Time.Now;
        level.BlockGenerationOnHoldUntil = float.PositiveInfinity;
        // Zero in Z holds him in place along the road, while X and Y go on. It stays so until the
        // minimum time of the picture is over.
        MovementMultiplier = new Vector3(1, 1, 0);
        level.ClearFlyingLaneObjects();
        yield return Wait.For(AwaitLevel(() => level.AllBlocksActivated, LoadingScreenReason.TeleportWaitBlocksToActivateBegin));

        List<RendererState> changed = DrawBeforeWormhole();
        yield return Wait.NextFrame;
        AudioSystem.instance!.playEffectClip(SoundEffectId.ChuangRu, force: false);
        Node gate = laneObject.Node;
        // The canvas is looked for only in the last of several children. A gate without one still
        // waits out the appearing time, but skips the fade-out.
        Canvas? canvas = gate.ChildCount > 1 ? gate.Child(gate.ChildCount - 1).Get<Canvas>() : null;
        Image? image = canvas.Live()?.Node.Child(0).Get<Image>();
        if (canvas != null)
        {
            // Taken off the gate so that it does not depend on the old block, which the level now
            // leaves. It must therefore be destroyed by hand below.
            canvas.Node.SetParent(null);
            canvas.Camera = CameraController.instance!.mainCamera;
            canvas.Node.Active = true;
        }
        for (float elapsed = 0; elapsed < settings.teleporter_wormholeAppearDuration;)
        {
            elapsed += MainBase.deltaTime;
            SetAlpha(elapsed / settings.teleporter_wormholeAppearDuration);
            yield return Wait.NextFrame;
        }

        // Needed when the appearing time is zero, since the loop then never runs.
        SetAlpha(1);
        double appeared = Time.Now;
        // The runner stands elsewhere now: what he met here he has not met there.
        MyTransform.Position = new Vector3(LevelController.GetLaneXPos(lane, 1), 0, 0);
        ResetState();
        SiteTemplate site = ResLoad.instance!.SiteTemplates[(int)targetSite]!;
        level.ChangeCurrentSiteTemplate(site);
        level.ExitingBlockBecauseOfTransition(block);
        HandleTrigger_StartingBlockTrigger(targetSite, site);
        level.SiteTemplateForFog = site;
        level.SiteCustomColorEffect = 1;
        level.SetGroundYPos(0);
        level.RunningCameraDolly.TriggerY(value: 0, immediate: true);
        // Must be cleared before the job is queued: a true left from an earlier reset would let
        // the wait below end too soon.
        PathSliceResetJob.Done = false;
        level.MyJobQueue.AddJob(new LevelRestartJob { followTargetZOverride = float.NaN }
            .WithRandomIndex((byte)RandomStream.BasicRunnerController), afterCurrent: false);
        for (float patience = PatienceSeconds; !(level.AllBlocksActivated && PathSliceResetJob.Done);)
        {
            // Unscaled time, so slow motion does not stretch the wait. Once patience reaches zero
            // or less the first test fails, and the screen is asked for only once.
            if (patience > 0 && (patience -= Time.UnscaledDelta) <= 0) ShowWaiting(true);
            yield return Wait.NextFrame;
        }
        ShowWaiting(false);
        yield return Wait.NextFrame;

        MainController.EnableShadow(MyTransform.Position);
        ReturnControl(level);
        while (Time.Now - appeared < settings.teleporter_wormholeMinimumDuration) yield return Wait.NextFrame;
        MovementMultiplier = Vector3.One;
        AudioSystem.instance.playEffectClip(SoundEffectId.ChuangChu, force: false);
        for (float elapsed = 0; canvas != null && elapsed < settings.teleporter_wormholeFadeOutDuration;)
        {
            elapsed += MainBase.deltaTime;
            SetAlpha(1 - elapsed / settings.teleporter_wormholeFadeOutDuration);
            yield return Wait.NextFrame;
        }
        if (canvas != null) Tools.Destroy(canvas.Node);
        foreach (RendererState state in changed)
        {
            // A renderer may have been destroyed while the level was rebuilt.
            if (state.Renderer == null) continue;
            state.Renderer.SortOrder = state.SortOrder;
            if (state.Material != null) state.Material.Queue = state.Queue;
        }
        // He may be in the middle of a jump already.
        EndSiteChange();

        void SetAlpha(float alpha)
        {
            // The last step of a fade overshoots, so it is clamped: 1.2 becomes 1.
            if (image != null) image.Color = Color.White with { A = MathX.Clamp01(alpha) };
        }

        static void ShowWaiting(bool visible) =>
            LoadingScreenBase.instance.Live()?.SetTransparentLoadingScreenVisible(visible,
                LoadingScreenReason.TeleportWaitBlocksToActivateEnd);
    }

    private List<RendererState> DrawBeforeWormhole()
    {
        List<Renderer> renderers = [];
        Node.GetAllBelow(renderers);
        List<RendererState> before = new(renderers.Count);
        foreach (Renderer renderer in renderers)
        {
            // Effects share their materials with others.
            if (renderer is ParticleSystem) continue;
            Material? material = renderer.SharedMaterial;
            // The 0 stands for no material and is not written back, as the restoring loop skips
            // those.
            before.Add(new RendererState(renderer, renderer.SortOrder, material, material.Live()?.Queue ?? 0));
            renderer.SortOrder = BeforeWormhole;
            if (material != null) material.Queue = InFront;
        }
        return before;
    }
}
