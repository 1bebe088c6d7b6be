/*
 * Runs the scooter ride as one routine, which EnterStuntArea starts and StuntRideHandle holds.
 * BeginRide brings the runner into the stunt's lane and takes control from the player; then the
 * ramp follows his position, PerformStunt shows the trick, and the flight follows the clock.
 * StuntState goes from OnStuntRamp through PerformingStunt and StuntFly to None. EndStunt can kill
 * the routine at a yield, so the indicator and the effects are kept in properties, where
 * FinishStunt finds them on either way out.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    /// <summary>This part of the runner's speed leads him up or down to the height of the flight.</summary>
    private const float ClimbInFlight = 0.25f;
    /// <summary>The model gets onto the ramp from beside it in this time.</summary>
    private const float LeapSeconds = 0.2f;
    private const float StuntCameraAside = 0.8f;

    public RoutineHandle StuntRideHandle { get; set; }
    /// <summary>Counts the flight down in the run's display.</summary>
    internal Node? StuntIndicator { get; set; }
    internal EffectPlayer? StuntFireEffect { get; set; }
    internal EffectPlayer? StuntSpeedLinesEffect { get; set; }

    /// <summary>The whole ride: up the ramp, a trick at its top, a flight along the coins, and down.</summary>
    internal IEnumerator<Wait> StuntVehicleRide()
    {
        LevelController level = LevelController.instance!;
        AudioSystem audio = AudioSystem.instance!;
        StuntVehicleSettings settings = LaneObject.General.stuntVehicleSettings;
        // This comes before the wait: it breaks off a lane change that leads elsewhere, so only
        // one into the stunt's lane is waited for.
        BeginRide();
        while (LaneChangeInProgress) yield return Wait.NextFrame;
        ForceStopAllMovement();
        // With a modifier of 1 and an increase of 1.5, the speed rises to 1.5 on the ramp and
        // sinks back to 1 during the flight.
        float startSpeed = SpeedUpModifier, flightSpeed = startSpeed * settings.stuntRampSpeedIncrease;
        Image? timeLeft = ShowIndicator();
        yield return Wait.NextFrame;

        ApplyStuntCamera();
        MainController.SetCapeBool(OnGroundId, true);
        MainController.SetCapeTrigger(LandId);
        float ground = LevelController.GetGroundYPos(), flyHeight = ground + settings.stuntFlyHeight;
        // Who comes from the side leaps up.
        MainController.Model.MoveBody(MyTransform.Position with { Y = ground + RampHeightHere(settings) }, LeapSeconds);
        for (float t = 0; t < 1;)
        {
            // Progress comes from the position, not from time, so height, speed and tilt fit the
            // ramp at any speed. The last pass has t at 1 or more and goes on without waiting for
            // a frame.
            t = PlaceOnRamp(settings);
            // The height is set directly below; movement left over from elsewhere would be added
            // to it.
            Movement.X = Movement.Y = 0;
            // Set anew in each pass, so that a change made between two frames does not last.
            ControlState = ControlFlags.MovementControl;
            ForceStopAllMovement();
            SpeedUpModifier = MathX.Lerp(startSpeed, flightSpeed, t);
            MyTransform.SetPositionY(ground + RampHeightHere(settings));
            ModelTilt = MathX.Lerp(Settings.CharacterForwardRotation, settings.stuntRampCharXRotation, t);
            if (t < 1) yield return Wait.NextFrame;
        }

        ControlState = ControlFlags.FullControl;
        // With no time left, the next call lifts coins at once; later calls do so every
        // LiftInterval.
        untilCoinLift = 0;
        LiftCoinsInTime(settings, flyHeight);
        // A trick that is already running is not started twice; the ride only waits for its end.
        // With waitForLanding false, PerformStunt leaves the vehicle and the protection to the
        // ride.
        if (!PerformStuntHandle.IsRunning)
        {
            PerformStuntHandle = Routines.Shared.Run(PerformStunt(waitForLanding: false));
            audio.playEffectClip(SoundEffectId.Air, force: true);
        }
        while (PerformStuntHandle.IsRunning)
        {
            yield return Wait.NextFrame;
            LiftCoinsInTime(settings, flyHeight);
        }

        StuntState = StuntPhase.StuntFly;
        SpeedUpModifier = flightSpeed;
        // The flight's clock starts only after this load, so slow loading does not shorten the
        // flight.
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync("Prefabs/Vehicles/Scooter_Motor", ".prefab", bundleIndex: 0, 1);
        while (!load.IsDone) yield return Wait.NextFrame;
        // Without a motor the runner flies on his swing alone.
        bool roars = load.AssetTransform.Live() is { } template && StartMotor(template)
            && audio.CreateLoopingEffectSound(LoopingSound.JumpJ, 1, 1, muffleMusic: false, startMuffleFrequency: 0);
        bool isTutorial = TutorialSystem.instance.Live()?.stuntTutorialHandle.IsRunning == true;
        float duration = isTutorial ? settings.stuntTutorialFlyDuration : settings.stuntFlyDuration;
        StuntSpeedLinesEffect = level.PlayEffect(EffectId.Effect_SpeedLines_in_Space, MyTransform.Position, MyTransform, laneObject: null,
            minimumDuration: 0, keepOffset: false);
        if (StuntSpeedLinesEffect != null) StuntSpeedLinesEffect.Indefinite = true;

        for (float elapsed = 0, part = 0; part < 1;)
        {
            // Taken before elapsed grows, so the first pass has exactly 0. After 2 of 5 seconds
            // part is 0.4: the speed has lost 40 percent of its gain, and the picture is 0.6 full.
            part = elapsed / duration;
            elapsed += Time.Delta;
            Movement.Y = 0;
            // At a speed of 20 the height changes by at most 5 units a second, and MoveTowards
            // does not overshoot.
            float y = MyTransform.Position.Y, step = CurrentMovementSpeed * ClimbInFlight * Time.Delta;
            MyTransform.SetPositionY(MathX.MoveTowards(y, flyHeight, step));
            SpeedUpModifier = MathX.Lerp(flightSpeed, startSpeed, part);
            LiftCoinsInTime(settings, flyHeight);
            if (timeLeft != null) timeLeft.Fill = 1 - part;
            if (part < 1) yield return Wait.NextFrame;
        }
        // From here a slide no longer goes to EndStunt but is handled as usual, while IsRiding
        // stays true until the handle is cleared.
        StuntState = StuntPhase.None;
        if (roars) audio.ClearLoopingEffectSound();
        StopSpeedLines();
        yield return Wait.NextFrame;

        TryReleasingStuntCoins();
        // HandleLanding uses this up. Set on the ground, it would wait for the landing of some
        // later jump.
        if (IsInAir) LandingImpactPending = true;
        ResetCoinPicture();
        while (JumpInProgress || DropInProgress || MyTransform.Position.Y > ground)
        {
            // Repeated on each frame, so that a new jump or glide cannot keep the runner in the
            // air.
            JumpRequestPending = GlideInProgress = false;
            JumpCancelRequested = true;
            yield return Wait.NextFrame;
            // On high ground he has landed although he is still well above the floor.
            if (MyTransform.Position.Y > ground + FloorTolerance && !OnHighGround) continue;
            audio.playEffectClip(SoundEffectId.JumpLand, force: true);
            break;
        }
        StopFire();
        yield return Wait.NextFrame;
        // Half a second takes the place of the protection that BeginRide switched on.
        MainController.SetInvulnerable(SafeAfterStunt);
        StuntRideHandle = default;
        audio.ClearLoopingEffectSound();
        FinishStunt();
    }

    /// <summary>
    /// For a ramp that starts at 100 and is 20 long, a runner at 105 gets 0.25. The result is not
    /// clamped: it is negative before the ramp and above 1 behind it.
    /// </summary>
    private float PlaceOnRamp(StuntVehicleSettings settings) =>
        (MyTransform.Position.Z - StuntAreaStart) / settings.stuntRampLength;

    private float RampHeightHere(StuntVehicleSettings settings) =>
        settings.stuntRampHeight * settings.stuntRampCurve.At(PlaceOnRamp(settings));

    private void BeginRide()
    {
        Lane lane = CurrentLane;
        if (StuntLaneAsset != null)
        {
            StuntLaneAsset.used = 1;
            lane = LevelController.GetClosestLane(StuntLaneAsset.Node.Position.X);
        }
        if (IsOnRamp)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Started stunt while on ramp");
            ExitRamp();
        }
        // A jump measures its timing by the place where it began; a ride counts as 1, the end of
        // the range.
        StuntTiming = 1;
        StuntState = StuntPhase.OnStuntRamp;
        MainController.SetInvulnerable(value: true, duration: 0);
        AudioSystem.instance!.playEffectClip(SoundEffectId.JumpLaunch, force: true);
        // A change that already ends in the stunt's lane may finish; any other is replaced by a
        // jump to that lane.
        if (LaneChangeInProgress && (lane != CurrentLane || lane != RequestedLane))
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Tried to change away from stunt lane");
            // The body moves at once, and the model gets the difference to make up: from 2 to 0 it
            // starts 2 to the side.
            float x = MyTransform.Position.X;
            ForceStopAllMovement();
            WarpToLane(lane, seconds: 0);
            MainController.Model.Lag(new Vector3(x - MyTransform.Position.X, 0, 0), LeapSeconds);
            AdjustCameraToCurrentLane();
            Movement.X = 0;
        }
        ControlState = ControlFlags.MovementControl;
    }

    /// <summary>The picture that runs out during the flight.</summary>
    private Image? ShowIndicator()
    {
        // Without an open display the flight runs as usual, only with nothing to count it down.
        if (GUIPanels.instance.Live()?.isPanelActive(PanelId.UiCanvas_GamePlay) != true) return null;
        StuntIndicator = StuntDisplay.Live()?.AddPowerUpIndicator(SpriteId.Icon_Huaban);
        if (StuntIndicator.Live()?.Get<PowerUpIndicator>().Live() is not { } sign) return null;
        // The icon itself is returned as the picture that empties, so it takes the size of the
        // fill image.
        sign.PowerUpIcon.Node.Get<UiRect>()!.Size = sign.FillImage.Node.Get<UiRect>()!.Size;
        return sign.PowerUpIcon;
    }

    /// <summary>Puts the motor, a kettle with its fire, on the scooter. False when there is no board to put it on.</summary>
    private bool StartMotor(Node template)
    {
        if (MainController.VehicleAnimator.Live() is not { Node.ChildCount: > 0 } vehicle) return false;
        Node motor = template.Copy(vehicle.Node.Child(0));
        motor.ResetLocalTransform();
        motor.LocalEuler = new Vector3(180, 90, 0);
        StuntFireEffect = LevelController.instance!.PlayEffectUnpooled(EffectId.Effect_Scooter_Fire, MyTransform.Position,
            followTarget: null, laneObject: null, float.MaxValue);
        // The motor counts even without its fire, so its sound still plays.
        if (StuntFireEffect == null || motor.ChildCount == 0) return true;
        Node fire = StuntFireEffect.Node;
        fire.SetParent(motor.Child(0));
        // Only after SetParent do the reset and the values below refer to the motor.
        fire.ResetLocalTransform();
        fire.LocalEuler = new Vector3(0, 0, 90);
        fire.LocalPosition = new Vector3(1, 0, -1.1f);
        return true;
    }

    /// <summary>
    /// The ride calls this after landing, and FinishStunt calls it again; the null at the end makes
    /// the second call do nothing. StopSpeedLines works the same way.
    /// </summary>
    private void StopFire()
    {
        if (StuntFireEffect != null)
        {
            // The scooter goes at once, and its smoke a little later.
            StuntFireEffect.Node.SetParent(null);
            StuntFireEffect.Stop();
        }
        StuntFireEffect = null;
    }

    private void StopSpeedLines()
    {
        if (StuntSpeedLinesEffect != null)
        {
            // Whoever takes the effect from the pool next may want it to end by itself.
            StuntSpeedLinesEffect.Indefinite = false;
            StuntSpeedLinesEffect.Stop();
        }
        StuntSpeedLinesEffect = null;
    }

    /// <summary>
    /// Raises the camera with the rider, and keeps it a little lower than behind a runner. He comes nearer to it that way: if his lane is
    /// at the side, it goes aside as well, or he would ride at the picture's edge.
    /// </summary>
    internal void ApplyStuntCamera()
    {
        StuntVehicleSettings settings = LaneObject.General.stuntVehicleSettings;
        SetCameraDollyOffset(new Vector3(StuntCameraAside, settings.stuntCameraOffsetY, 0));
        ref Axis height = ref LevelController.instance!.RunningCameraDolly.Settings.Y;
        // These two lines must follow SetCameraDollyOffset, which sets its own smoothening in the
        // air.
        height.AxisInterval = FollowInterval.Automatic;
        height.Smoothening = settings.stuntCameraSmootheningY;
    }

    internal void ResetStuntCamera()
    {
        // A landing from before may call this when a new ride is already on the ramp, and must not
        // take its camera away. FinishStunt therefore sets StuntState to None first.
        if (StuntState == StuntPhase.OnStuntRamp) return;
        SetCameraDollyOffset(Vector3.Zero);
        ref Axis height = ref LevelController.instance!.RunningCameraDolly.Settings.Y;
        height.AxisInterval = FollowInterval.Triggered;
        height.Smoothening = 10;
    }
}
