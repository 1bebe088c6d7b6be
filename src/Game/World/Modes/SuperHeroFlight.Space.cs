/*
 * Carries the hero through space while the landing road is made ready. Fly changes the scene
 * behind the white through EnterSpace, which also starts the road's job; then it lays the coins,
 * plays a timed drop, and gives the player control over a way measured in distance. Halfway along
 * it waits for that job and lets the level's restart go on. Speed lines, wind and camera noise are
 * kept in fields, so that CleanUp can end them when the flight breaks off early.
 */
namespace Game;

// The middle of a flight: through space along the trail, while another road is built far below.
internal sealed partial class SuperHeroFlight
{
    private const float FogOffset = 100, FogDensity = 0.06f;
    /// <summary>The music is muffled in space and becomes clear again on the way.</summary>
    private const float MuffledFrequency = 300, ClearFrequency = 7000;

    private JobStep? landingRoad;
    private Node? speedLines;
    private CameraNoise? noise;
    /// <summary>
    /// Holds the answer of CreateLoopingEffectSound; while it is false, the loop's volume and its
    /// end are left alone.
    /// </summary>
    private bool hasWind;

    private IEnumerable<Wait> Fly()
    {
        EnterSpace();
        foreach (Wait wait in CutCamera()) yield return wait;
        foreach (Wait wait in Flash(covers: false)) yield return wait;
        yield return Wait.NextFrame;

        hero.SpawnCoinTrail();
        // The clip's length is divided by twice the speed: 3 seconds at a speed of 1.5 make a drop
        // of 3 / (2 * 1.5) = 1 second.
        float drop = LengthOf(AnimationClipType.SHL_Part_2_Phase_2_Drop_to_World_Pivot) / (2 * Values.CannonShootSpeed);
        double start = Time.Now;
        // The test comes after the step, so the last call of Approach gets a progress above 1 and
        // never stops short of the end.
        for (float progress = 0; progress <= 1;)
        {
            progress = (float)(Time.Now - start) / drop;
            Approach(progress);
            yield return Wait.NextFrame;
        }

        DataHandler.instance!.IncreaseSuperHeroCount();
        hero.BeginInMiddle();
        hero.ControlState = ControlFlags.FullControl;
        ShowSpeedLines("Effect_SpeedLines_in_Space");
        noise = cameras.ActiveCamera.Live()?.Node.Get<CameraNoise>();
        // With 20 before the coins, 30 coins 5 apart and 10 after them, the way is 20 + 150 + 10 =
        // 180. The last coin lies one gap before the end of the middle part.
        float way = Values.CoinsDistanceFromStart + Values.CoinsGap * Values.NumberOfCoins + Values.CoinsDistanceFromEnd;
        float startZ = player.Position.Z;
        bool isFar = false;
        start = Time.Now;
        for (float progress = 0; progress <= 1;)
        {
            // Goes by distance and not by time, because the speed grows: 90 of 180 is 0.5 however
            // long it took.
            progress = MathF.Abs(startZ - player.Position.Z) / way;
            Accelerate((float)(Time.Now - start));
            cameras.earthMovementLerp.DoProgress(progress);
            if (!isFar && progress >= 0.5f)
            {
                isFar = true;
                foreach (Wait wait in WaitFor(() => landingRoad!.IsDone, LoadingScreenReason.SuperHeroWaitJob)) yield return wait;
                // The landing road's job has to be done before this pause is lifted. A flight that
                // ends sooner lifts it in CleanUp.
                LevelRestartJob.PausedState1 = false;
                level.CheckEnergyCheckpointMissed();
                ShowSpeedLines("Effect_SpeedLines_in_Space_Intense");
            }
            if (hasWind) audio.SetLoopingSoundVolume(progress, progress, ClearFrequency);
            yield return Wait.NextFrame;
        }
        hero.SpeedUpModifier = 1;
        RemoveSpeedLines();
        StopWind();
        hero.DropLaneRequest();
        hero.ControlState = ControlFlags.AnimationControl;
        yield return Wait.NextFrame;
    }

    private void EnterSpace()
    {
        // The hero is still a child of the lift, so he has to be freed before he is given his
        // place in space.
        LeaveTeleporter();
        cameras.LeaveOut(0);
        CurveController.Instance!.SetOverrideFogSettings(overrideFog: true, Color.White, FogOffset, FogDensity);
        level.ChangeToSpaceBackground();
        landingRoad = level.StartSuperHeroLanding();
        CurveController.Instance.ChangeCurveSettings(hero.GetCurveSettings());
        CurveController.Instance.CurveStrength = 1;
        // Puts the lerps at their beginning while the picture is still white; the drop in Fly
        // moves them on.
        Approach(0);
        cameras.earthMovementLerp.DoProgress(0);
        player.Position = hero.FlyStartPosition;
        cameras.ActivateSuperHeroLandingMiddleCamera();
        level.RunningCameraDolly.TriggerAll(immediate: true);
        // What the hero runs after goes while nobody can see it: up here there is no road.
        level.missionObject.Live()?.EnableVisuals(false);
        hero.CharacterAnimator.SetBool("SkipSuperHeroStartAnim", true);
        hero.SetTrigger(MovementController.StartSuperHeroFlyId);
        hasWind = audio.CreateLoopingEffectSound(LoopingSound.Wind, startVolume: 0, 1, muffleMusic: true, MuffledFrequency);
    }

    private void Approach(float progress)
    {
        cameras.earthPreparationLerp.DoProgress(progress);
        cameras.spacePreparationLerp.DoProgress(progress);
    }

    /// <summary>The longer the hero flies, the faster he is, and the more he feels it.</summary>
    private void Accelerate(float seconds)
    {
        // With an acceleration of 0.5 and a speed of 20, ten seconds gain 5: the ratio is 0.25,
        // the modifier 1.25, and the hero moves at 25 a second.
        float gained = seconds * Values.Acceleration, ratio = gained / Values.MovementSpeed;
        hero.SpeedUpModifier = 1 + ratio;
        hero.CharacterAnimator.SetFloat(MovementController.FlyLoopSpeedId,
            Values.InitialFlyLoopSpeed * (1 + ratio * Values.FlyLoopSpeedMultiplier));
        if (noise != null) noise.Amplitude = ratio * Values.CameraShakeMultiplier;
        hero.Movement.Z = (Values.MovementSpeed + gained) * Time.Delta;
    }

    /// <summary>Shows the sign for waiting only when there is something to wait for.</summary>
    private static IEnumerable<Wait> WaitFor(Func<bool> isDone, LoadingScreenReason reason)
    {
        if (isDone()) yield break;
        LoadingScreenBase? screen = LoadingScreenBase.instance;
        screen.Live()?.SetTransparentLoadingScreenVisible(visible: true, reason);
        while (!isDone()) yield return Wait.NextFrame;
        screen.Live()?.SetTransparentLoadingScreenVisible(visible: false, reason);
    }

    /// <summary>The lines stay with the hero until others take their place.</summary>
    private void ShowSpeedLines(string name)
    {
        // Comes before the load, so the old lines go even when the new ones are not found.
        RemoveSpeedLines();
        if (ResLoadBase.LoadBundleAsset<Node>("Prefabs/Effects/" + name, ".prefab", bundleIndex: 0).Live() is not { } template) return;
        speedLines = template.Copy(player);
        speedLines.LocalRotation = Quaternion.Identity;
        if (speedLines.Get<EffectPlayer>().Live() is not { } effect) return;
        // This component would place the lines in the world, and end them after a moment.
        effect.Enabled = false;
        // The disabled component does not apply its own offset any more, so it is applied here,
        // relative to the hero.
        speedLines.LocalPosition = effect.PositionOffset;
    }

    private void RemoveSpeedLines()
    {
        Tools.EndEffect(speedLines);
        speedLines = null;
    }

    private void StopWind()
    {
        // Fly and CleanUp both come here. The flag falls with the first call, so the second does
        // not clear a loop that is no longer the flight's.
        if (hasWind && audio != null) audio.ClearLoopingEffectSound();
        hasWind = false;
    }
}
