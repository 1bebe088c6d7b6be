namespace Game;

// Where a stunt can be done, how far the runner is there, and every way in which a stunt ends.
public sealed partial class BasicRunnerController
{
    /// <summary>Farther beside the middle of a stunt area than this, the runner has left it.</summary>
    private const float StuntAreaReach = 2;
    private const float SafeAfterStunt = 0.5f;

    public StuntAreaState InStuntArea { get; set; }
    public StuntPhase StuntState { get; set; }
    /// <summary>Where in its area a stunt began, from 0 to 1.</summary>
    public float StuntTiming { get; set; }
    internal float StuntAreaStart { get; set; }
    internal float StuntAreaEnd { get; set; }
    /// <summary>So far a stunt that comes too late is still looked for.</summary>
    internal float StuntAreaEndLate { get; set; }
    internal float StuntAreaX { get; set; }
    public LaneAsset? StuntLaneAsset { get; set; }
    /// <summary>Nothing in the game reads it yet.</summary>
    internal Block? StuntBlock { get; set; }
    /// <summary>The next landing clears the road ahead.</summary>
    internal bool LandingImpactPending { get; set; }

    public bool StuntInProgress => StuntState != StuntPhase.None;
    /// <summary>True from the foot of the ramp until the runner has landed.</summary>
    public bool IsRiding => StuntRideHandle.IsRunning || PerformStuntHandle.IsRunning;

    public float GetCurrentStuntTiming() =>
        MathX.Clamp01((MyTransform.Position.Z - StuntAreaStart) / (StuntAreaEnd - StuntAreaStart));

    public int GetStuntAreaIndex() => StuntDisplay.Live()?.GetStuntIndex(GetCurrentStuntTiming()) ?? 0;

    // The run begins before its display is open.
    private static UiCanvas_GamePlay? StuntDisplay => LevelController.instance!.energyController.gameplayCanvas;

    private void EnterStuntArea(LevelTrigger trigger, BoxCollider box)
    {
        Bounds area = box.Bounds;
        if (area.Max.Z < MyTransform.Position.Z || InStuntArea != StuntAreaState.No || LevelController.instance!.RunEnding) return;
        StuntAreaStart = area.Min.Z;
        StuntLaneAsset = trigger.Node.Get<LaneAsset>();
        List<BoxCollider> boxes = [];
        trigger.Node.GetAllBelow(boxes, inactive: true);
        foreach (BoxCollider each in boxes) each.Enabled = false;
        // The vehicle may still be loading: then the runner just runs through.
        if (FindVehicleHolder(trigger.Node).Live() is not { } holder) return;

        JumpRequestPending = false;
        InStuntArea = StuntAreaState.Yes;
        StuntAreaEnd = area.Max.Z;
        StuntAreaEndLate = area.Max.Z + area.Max.Z - area.Min.Z;
        StuntBlock = BlockOf(trigger);
        StuntAreaX = area.Center.X;
        MainController.EquipVehicle(MainCharacterController.GetVehicleFromHolder(holder), StuntVehicleType.Scooter);
        // The holder goes with the light that has shown where the vehicle waits.
        holder.Remove();
        if (!DataHandler.instance!.IsStuntTutorialDone)
            EventHandler.instance!.DefaultBehaviour(ID.Event_Mission_StuntTutorial, "", instance: null);
        if (!IsRiding) StuntRideHandle = Routines.Shared.Run(StuntVehicleRide());
    }

    /// <summary>Finds the vehicle's holder among all that hangs on the area.</summary>
    private static Node? FindVehicleHolder(Node area)
    {
        for (int i = 0; i < area.ChildCount; i++)
        {
            Node child = area.Child(i);
            if (child.ChildCount > 0 && child.Child(0).ChildCount > 0
                && MainCharacterController.GetVehicleFromHolder(child).Layer == LayerIds.layer_MainCharacter) return child;
        }
        return null;
    }

    private void TrackStuntArea()
    {
        if (InStuntArea == StuntAreaState.No) return;
        Vector3 position = MyTransform.Position;
        bool isFree = !PerformStuntHandle.IsRunning && !JumpInProgress;
        if (InStuntArea == StuntAreaState.WaitingForLateAnalytics)
        {
            if (isFree && position.Z >= StuntAreaEndLate) StuntAreaExpired(cancelled: false, markUsed: true);
        }
        else if (isFree && MathF.Abs(position.X - StuntAreaX) > StuntAreaReach) StuntAreaExpired(cancelled: false, markUsed: true);
        else if (isFree && position.Z >= StuntAreaEnd)
        {
            StuntAreaExpired(cancelled: false, markUsed: false);
            InStuntArea = StuntAreaState.WaitingForLateAnalytics;
        }
        else StuntDisplay.Live()?.UpdateStuntView(GetCurrentStuntTiming());
    }

    /// <summary>What a jump does: in a stunt area it is a stunt.</summary>
    internal void RequestJump()
    {
        bool couldGlide = GlidingEnabled;
        if (InStuntArea == StuntAreaState.Yes && !PerformStuntHandle.IsRunning)
        {
            JumpCancelRequested = true;
            StuntTiming = GetCurrentStuntTiming();
            PerformStuntHandle = Routines.Shared.Run(PerformStunt(waitForLanding: true));
        }
        else
        {
            if (InStuntArea == StuntAreaState.WaitingForLateAnalytics) StuntAreaExpired(cancelled: false, markUsed: true);
            // A lane that was asked for before comes first: the jump waits for it.
            JumpRequestPending = true;
        }
        StopSlideAndRoll();
        if (couldGlide) MainController.HandleTapEnd();
    }

    /// <summary>The runner has left an area, or passed it, and has done nothing there.</summary>
    public void StuntAreaExpired(bool cancelled, bool markUsed)
    {
        bool menuIsLoading = Main.instance!.menuIsLoading;
        if (!menuIsLoading && (InStuntArea == StuntAreaState.No || IsRiding)) return;
        if (InStuntArea == StuntAreaState.Yes && StuntInProgress) ResetStuntCamera();
        if (menuIsLoading) EndTrick();
        else
        {
            StuntDisplay.Live()?.UpdateStuntViewFinal(cancelled ? -1 : 2, default);
            StuntDisplay.Live()?.StuntStarted(-1, StuntType.None, default);
            if (markUsed && StuntLaneAsset != null) StuntLaneAsset.used = 1;
        }
        InStuntArea = StuntAreaState.No;
        StuntState = StuntPhase.None;
        MainController.DestroyVehicle();
    }

    /// <summary>Ends whatever the runner does on the scooter. Who is in the air comes down fast.</summary>
    public void EndStunt(bool impactOnLanding)
    {
        // What an earlier end asked for counts no more: the runner may be on his way down already.
        LandingImpactPending = impactOnLanding && StuntInProgress && IsInAir;
        // A runner who was already coming down gets this, too: nobody else would take his safety back.
        MainController.SetInvulnerable(SafeAfterStunt);
        // On the ramp the player had nothing to say.
        if (StuntState == StuntPhase.OnStuntRamp && ControlState == ControlFlags.MovementControl) ControlState = ControlFlags.FullControl;
        AudioSystem.instance!.ClearLoopingEffectSound();
        FinishStunt();
        Routines.Shared.Kill(StuntRideHandle);
        StuntRideHandle = default;
        EndTrick();
        if (!IsInAir) return;
        LaneChangeRequestPending = false;
        LandQuickly();
    }

    private void EndTrick()
    {
        Routines.Shared.Kill(PerformStuntHandle);
        PerformStuntHandle = default;
    }

    internal void FinishStunt()
    {
        if (Main.instance!.RuntimeStatisticsValues.CurrentMissionType == MissionType.Get_StuntPoints)
            StuntDisplay.Live()?.UpdateStuntPointsValueAndUi(true);
        SpeedUpModifier = 1;
        GlideInProgress = false;
        if (IsOnRamp) ExitRamp();
        TryReleasingStuntCoins();
        StuntState = StuntPhase.None;
        InStuntArea = StuntAreaState.No;
        SetForwardRotation();
        MainController.DestroyVehicle();
        ResetStuntCamera();
        LevelController.instance!.RunningCameraDolly.TriggerY(LevelController.GetGroundYPos(), immediate: false);
        ResetCoinPicture();
        StopFire();
        StopSpeedLines();
        Tools.Destroy(StuntIndicator);
        StuntIndicator = null;
    }

    /// <summary>The runner has touched the ground after a jump or a fall.</summary>
    internal void HandleLanding()
    {
        LevelController level = LevelController.instance!;
        if (MovementState == MoveState.Dead || level.RunEnding) return;
        CharacterAnimator.SetInt(JumpTypeID, 1);
        ChangeMovementState(MoveState.Running);
        GlidingEnabled = true;
        if (StuntInProgress) StuntAreaExpired(cancelled: false, markUsed: true);
        if (!LandingImpactPending) return;
        LandingImpactPending = false;
        if (!OnHighGround) ResetStuntCamera();
        level.PlayEffect(EffectId.Effect_Character_Power_Boom, MyTransform.Position, MyTransform, laneObject: null,
            minimumDuration: 0, keepOffset: false);
        level.DisableLaneObjectsInCurrentBlockAsync(MyTransform.Position.Z + LaneObject.General.ResumeRunCutOffDistance, flyOff: true,
            force: false, allowMoveToSafeLane: false);
        CameraController.instance!.ShakeCamera(CameraShakeType.Character_Power_Boom_Shake, 1.25f, 1.5f);
    }
}
