/*
 * Brings the hero down from space onto the new road, as the last of the sequences that Run joins.
 * Land covers the picture with white, takes the trail away, waits for the road and lets EnterRoad
 * change the scene before the white goes. EnterRoad also triggers the landing animation, so the
 * shadow that grows afterwards is timed by that clip. Full control and the end of the mode follow
 * only after the second clip.
 */
namespace Game;

// The end of a flight: down from the sky onto the new road.
internal sealed partial class SuperHeroFlight
{
    private IEnumerable<Wait> Land()
    {
        // Asked for early, so that it loads behind the flash. With particle effects off it stays
        // null, and TouchDown then only shakes the camera and plays the sound.
        BundleLoadRequest? dustLoad = Settings.Features!.DisableParticleEffects ? null
            : ResLoad.LoadBundleAssetAsync("Prefabs/Effects/Effect_SuperHero_Landing_Land", ".prefab", bundleIndex: 0, 1);
        foreach (Wait wait in Flash(covers: true)) yield return wait;
        CurveController.Instance!.SetOverrideFogSettings(overrideFog: false, Color.White, offset: 0, density: 0);
        hero.RemoveCoinTrail();
        foreach (Wait wait in WaitFor(() => level.AllBlocksActivated && PathSliceResetJob.Done,
            LoadingScreenReason.SuperHeroWaitBlocksToActivate)) yield return wait;
        while (dustLoad is { IsDone: false }) yield return Wait.NextFrame;
        EnterRoad();
        foreach (Wait wait in CutCamera()) yield return wait;
        foreach (Wait wait in Flash(covers: false)) yield return wait;

        // The shadow grows until the hero stands in it.
        Runner.EnableShadow(player.Position);
        ShadowController? shadow = Runner.Shadow.Live()?.Get<ShadowController>();
        // EnterRoad has triggered the clip already, and uncovering the picture has used half a
        // flash of it: a clip of 1.5 seconds and a half of 0.25 leave 1.25.
        float fall = LengthOf(AnimationClipType.SHL_Part_3_Phase_1_Landing) - hero.GetFlashDurationHalf();
        double start = Time.Now;
        for (float progress = 0; progress < 1; progress = (float)(Time.Now - start) / fall)
        {
            shadow.Live()?.customScale = new Vector3(progress + 0.01f);
            yield return Wait.NextFrame;
        }
        shadow.Live()?.customScale = Vector3.Zero;
        hero.TouchDown(dustLoad?.AssetTransform.Live()?.Copy());
        yield return Wait.Seconds(LengthOf(AnimationClipType.SHL_Part_3_Phase_2_Landing));

        hero.SetFlying(false);
        hero.ControlState = ControlFlags.FullControl;
        level.EndGameMode(0);
    }

    private void EnterRoad()
    {
        level.ChangeToRunBackground();
        cameras.ActivateMiddleCamera();
        CurveController.Instance!.ChangeCurveSettings(Runner.BasicRunner.GetCurveSettings());
        CurveController.Instance.CurveStrength = 1;
        PathSliceBuilder.Instance.Live()?.FollowTargetZOverride = float.NaN;
        player.Position = new Vector3(0, LevelController.GetGroundYPos(), 0);
        ShowCharacter();
        hero.SetTrigger(MovementController.SuperHeroLandId);
        level.RunningCameraDolly.TriggerAll(immediate: true);
        // Has to stay last: with nothing to run after, the method ends here.
        if (level.missionObject.Live() is not { } chased) return;
        chased.ReturnToRoad();
        chased.EnableVisuals(true);
    }
}
