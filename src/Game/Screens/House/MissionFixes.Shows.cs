/*
 * Runs the timed shows that follow a paid repair: BuildRoutine for a new piece, EndSequenceRoutine
 * once the last repair is done. Both hide the mission screen first, move the camera, wait for each
 * step's length and show the same screen again at the end. Effects go through
 * PlayRepairableEffect, and Play turns their duration into a wait.
 */
namespace Game;

// What a repair looks like. The screen is hidden meanwhile, and the shows end with the area.
public sealed partial class MissionFixes
{
    /// <summary>The share of an effect after which the next step begins.</summary>
    private const float EffectShare = 0.8f;
    /// <summary>
    /// Compared with stageID, which runs one below the number in the RepairableType names: the
    /// generator is 13 here and Stage_14 there.
    /// </summary>
    private const int EyeStage = 10, PointerStage = 11, GeneratorStage = 13;

    public void PlayNewBuildSequence(RepairableObject appearing, RepairableObject? disappearing) =>
        Run(BuildRoutine(appearing, disappearing));

    public EffectPlayer? PlayRepairableEffect(RepairEffect effect, RepairableObject? repairable)
    {
        if (effect == RepairEffect.None || repairable == null) return null;
        // The enum member's name is part of the asset path, so renaming a RepairEffect member also
        // means renaming its prefab.
        Node? template = ResLoadBase.LoadBundleAsset<Node>("Prefabs/Effects/Repairables/" + effect, ".prefab", bundleIndex: 0);
        if (template == null) return null;
        EffectPlayer player = template.Copy(RepairablesPosition.Position, Quaternion.Identity, RepairablesPosition).Get<EffectPlayer>()!;
        // Both offsets are added in the parent's space: the effect's own and the one the piece
        // asks for.
        player.Node.LocalPosition += player.PositionOffset + repairable.effectOffsetPos;
        player.Node.LocalRotation = Quaternion.Identity;
        player.Play(followTarget: null, laneObject: null, duration: 0);
        return player;
    }

    public IEnumerator<Wait> EndSequenceRoutine()
    {
        FadingPart? screen = HideScreen();
        RepairableObject? generator = Repairs.GetValueOrDefault(RepairableType.Stage_14_Computer_Generator_and_Wiring)?.Instance;
        // The loop is stopped a frame before the camera moves, and its end clip plays only once
        // the view has arrived.
        if (generator != null) generator.StopAnimating();
        yield return Wait.NextFrame;

        Write("End sequence started");
        Write("Showing generator and idle loop");
        MenuCameras views = Cameras.menuCameras;
        Cameras.ActivateMetaGeneratorCamera();
        yield return Cameras.GetBlendDuration(views.MetaBasement, views.MetaGenerator);
        // The clip's length is the wait; without a generator it is zero and the show goes on.
        yield return generator != null ? generator.PlayIdleEndAnim() : 0;

        Write("Showing basement power up");
        yield return Wait.NextFrame;
        foreach (RepairableType piece in (RepairableType[])[RepairableType.Stage_14_Computer_Generator_and_Wiring,
            RepairableType.Stage_13_Computer_CPU, RepairableType.Stage_12_Computer_Indicatory_Unit])
        {
            // One piece powers up per frame, from the generator towards the eye, which follows
            // after the loop.
            PowerUp(piece);
            yield return Wait.NextFrame;
        }
        PowerUp(RepairableType.Stage_11_Computer_Ocular_Unit);
        // The camera offset and the wait below both last 4 seconds; change them together.
        Cameras.AddOffset(new Vector3(0, 0, -2.5f), 4);
        yield return 4;

        Write("Showing house power up");
        Cameras.ActivateMetaSurfaceCamera();
        yield return Cameras.GetBlendDuration(views.MetaBasement, views.MetaSurface);
        yield return Wait.NextFrame;
        foreach (RepairableType piece in
            (RepairableType[])[RepairableType.Stage_6_House_Satellite_Dish, RepairableType.Stage_7_House_Antenna])
        {
            PowerUp(piece);
            yield return Wait.NextFrame;
        }
        PowerUp(RepairableType.Stage_8_House_Telescope);
        yield return 2;

        if (screen != null)
        {
            // The screen was hidden while resources were spent, so its amounts are refreshed as it
            // returns.
            screen.Show(true);
            screen.Node.Get<UiCanvas_MissionArea>()!.UpdateResourceView();
        }
        Write("End sequence ended");
    }

    private IEnumerator<Wait> BuildRoutine(RepairableObject appearing, RepairableObject? disappearing)
    {
        FadingPart? screen = HideScreen();
        // Stays hidden through the camera moves and the first effect, until the appear clip
        // starts.
        appearing.Node.Active = false;
        yield return Wait.NextFrame;

        MenuCameras views = Cameras.menuCameras;
        // True only when the view leaves the house for the basement, so the ground opens on that
        // move and not on later builds below.
        if (CheckMetaCamera())
        {
            groundAnimator.PlayAppearAnim();
            yield return Cameras.GetBlendDuration(views.MetaSurface, views.MetaBasement);
        }
        if (appearing.stageID == GeneratorStage)
        {
            Cameras.ActivateMetaGeneratorCamera();
            yield return Cameras.GetBlendDuration(views.MetaBasement, views.MetaGenerator);
        }
        // A 2-second effect holds this step for 2 * 0.8 = 1.6 seconds, so the piece appears while
        // it still plays. With no effect the wait is zero.
        yield return Play(appearing.beforeAnimatingEffect, appearing);

        appearing.Node.Active = true;
        float seconds = appearing.PlayAppearAnim();
        if (disappearing.Live() is { hasDisappeared: false } old)
        {
            float lasts = old.PlayDisppearAnim();
            // The old piece is switched off when its clip ends, without holding up the new one,
            // which appears at the same time.
            if (old.disableAfterDisappear) SlowMotionController.DeactivateAfter(old.Node, lasts);
        }
        // The eye and the pointer shift the view to opposite sides. With clips of 2, 3 and 1
        // seconds the shift lasts 6, longer than the wait for the appear clip below.
        if (appearing.stageID is EyeStage or PointerStage)
            Cameras.AddOffset(new Vector3(appearing.stageID == PointerStage ? 1.5f : -1.5f, 0, 0),
                seconds + LengthOf(appearing.idleLoopClip) + LengthOf(appearing.idleEndClip));
        yield return seconds;

        yield return Play(appearing.afterAnimatingEffect, appearing);
        if (appearing.finalEffect == RepairEffect.Effect_Bling_Building_Completed)
            AudioSystem.instance.Live()?.playEffectClip(SoundEffectId.Bling, force: false);
        yield return Play(appearing.finalEffect, appearing);
        if (appearing.HasIdleEndAnim) yield return Play(RepairEffect.Effect_Building_Electricity_Power_Off, appearing);
        if (appearing.stageID == GeneratorStage) appearing.SetIdleLoop(false);
        if (screen != null) screen.Show(true);
    }

    /// <summary>Plays an effect and answers how long to wait for it.</summary>
    private Wait Play(RepairEffect effect, RepairableObject repairable) =>
        (PlayRepairableEffect(effect, repairable).Live()?.Duration ?? 0) * EffectShare;

    /// <summary>
    /// Answers the screen it has hidden so that the caller can show that same one again, or null
    /// when there is none.
    /// </summary>
    private static FadingPart? HideScreen()
    {
        FadingPart? screen = Screen.Live()?.Node.Get<FadingPart>();
        if (screen != null) screen.Show(false);
        return screen;
    }

    private void PowerUp(RepairableType type)
    {
        // Pieces that were not placed, or are gone, are skipped, so the end sequence can name them
        // without checking.
        if (Repairs.GetValueOrDefault(type)?.Instance.Live() is { } piece) piece.SetPoweredUp();
    }

    /// <summary>
    /// A missing clip counts as zero seconds, which keeps the sums above valid for pieces without
    /// idle clips.
    /// </summary>
    private static float LengthOf(Clip? clip) => clip.Live()?.Length ?? 0;
    private void Write(string text) => GameLog.Write(this, GameLogLevel.DLevel2, text);
}
