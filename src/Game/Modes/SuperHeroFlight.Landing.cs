/*
 * Brings the hero from flight back to running. Land covers the screen with a flash, waits for the
 * road and lets EnterRoad switch background, camera, curve and position unseen. It then uncovers
 * the screen, times the fall and the touchdown by their clips, and only at the end gives back
 * control and ends the game mode.
 */
namespace Game;

// Down from the sky onto the new road.
internal sealed partial class SuperHeroFlight
{
    private IEnumerable<Wait> Land()
    {
        foreach (Wait wait in Flash(covers: true)) yield return wait;
        CurveController.Instance!.SetOverrideFogSettings(false, Color.White, 0, 0);
        hero.RemoveCoinTrail();
        BundleLoadRequest? dustLoad = Settings.Features!.DisableParticleEffects ? null
            : ResLoad.LoadBundleAssetAsync("Prefabs/Effects/Effect_SuperHero_Landing_Land", ".prefab", 0, 1);
        // With particle effects disabled there is no load, and null counts as done here; only a
        // load still under way holds up the landing.
        foreach (Wait wait in WaitFor(() => level.AllBlocksActivated && PathSliceResetJob.Done && dustLoad is not { IsDone: false },
            LoadingScreenReason.SuperHeroWaitBlocksToActivate)) yield return wait;
        EnterRoad();
        yield return Wait.NextFrame;
        // Taken before the flash fades, because the fall has been triggered in EnterRoad and goes
        // on during the fade.
        double start = Time.Now;
        foreach (Wait wait in Flash(covers: false)) yield return wait;

        // It grows until he stands in it.
        Character.EnableShadow(player.Position);
        ShadowController? shadow = Character.Shadow.Live()?.Get<ShadowController>();
        float fall = LengthOf(AnimationClipType.SHL_Part_3_Phase_1_Landing);
        for (float elapsed = 0; elapsed < fall; elapsed = (float)(Time.Now - start))
        {
            // Grows with the share of the fall that has passed: 1 second into a clip of 2 gives
            // 0.51. The 0.01 keeps it above zero at the start.
            shadow.Live()?.customScale = new Vector3(elapsed / fall + 0.01f);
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
        CurveController.Instance!.ChangeCurveSettings(Character.BasicRunner.GetCurveSettings());
        CurveController.Instance.CurveStrength = 1;
        PathSliceBuilder.Instance.Live()?.FollowTargetZOverride = float.NaN;
        player.Position = new Vector3(0, LevelController.GetGroundYPos(), 0);
        ShowCharacter();
        hero.SetTrigger(MovementController.SuperHeroLandId);
        level.RunningCameraDolly.TriggerAll(immediate: true);
        // A level may have no mission object to chase, so this part stays last.
        if (level.missionObject.Live() is not { } chased) return;
        chased.ReturnToRoad();
        chased.EnableVisuals(true);
    }
}
