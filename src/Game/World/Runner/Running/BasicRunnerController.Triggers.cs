/*
 * Carries out what a road trigger asks when the runner touches it. HandleTrigger picks the case by
 * the trigger's global type and passes most of the work to the level, the camera, the tutorial or
 * the stunt code. Junctions, game mode changers and teleports first end a ride that is under way.
 * Holes have their own method, whose answer is handed on; all other cases answer true. The
 * starting block handler is also called by the wormhole routine after it has moved the runner.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    /// <summary>Keeps obstacles and ramps out of the runner's way until it is set back to 0.</summary>
    private const int NoCollisions = int.MaxValue;

    /// <summary>
    /// Only the latest prompt is remembered, so an earlier one would ask again once another has
    /// come between.
    /// </summary>
    private LevelTrigger? lastPrompt;

    private protected override bool HandleTrigger(LevelTrigger trigger, BoxCollider box)
    {
        LevelController level = LevelController.instance!;
        switch (trigger.GlobalType)
        {
            case GlobalType.Junction_Right or GlobalType.Junction_Left:
                if (IsRiding) EndStunt(false);
                ControlState = ControlFlags.NoControl;
                CollidedOnThisFrame = NoCollisions;
                Block junction = BlockOf(trigger);
                level.JunctionEntered(trigger.GlobalType, junction.MyBlockPromise!, TargetOf(trigger, junction));
                break;
            case GlobalType.Lane_Down or GlobalType.Lane_Up:
                // The lane comes from the middle of the box, its centre added to its node's
                // position, and not from where the runner is.
                Lane lane = LevelController.GetClosestLane(box.Center.X + box.Node.Position.X);
                EnteredLayerChanger(lane, trigger.TargetSite, trigger.CustomValue, box.Node.Position.Z,
                    trigger.Node.GetAbove<LaneObject>()!);
                break;
            case GlobalType.Hole:
                // The only case that can answer false, which happens when an invulnerable runner
                // is moved away.
                return HandleHole(trigger, DistanceToEnd(box));
            case GlobalType.GameModeChanger:
                // The obstacle before the trigger may just have been the runner's last.
                if (level.RunEnding || MainController.State == PlayerState.Dead
                    || trigger.TargetGameMode == GameMode.SuperHero && InStuntArea != StuntAreaState.No) break;
                if (IsRiding) EndStunt(false);
                ForceStopAllMovement();
                MainController.GameModeActivator = trigger;
                level.ChangeGameMode(trigger.TargetGameMode, DistanceToEnd(box));
                break;
            case GlobalType.GameModeEnd:
                MainController.GameModeActivator = trigger;
                level.EndGameMode(DistanceToEnd(box));
                break;
            case GlobalType.StartingBlockTrigger:
                Block starting = BlockOf(trigger);
                Site target = TargetOf(trigger, starting);
                // The site is that of the block, while the template is that of the trigger's
                // target, so the two can differ. The template is found by the number of the enum
                // value, so the order of SiteTemplates must match Site.
                HandleTrigger_StartingBlockTrigger(starting.MyBlockTemplate.Site, ResLoad.instance!.SiteTemplates[(int)target]);
                break;
            case GlobalType.CameraLookUpTrigger:
                CameraController.instance!.ActivateLookAtDistanceCamera();
                ControlState = ControlFlags.MovementControl;
                AudioSystem.instance!.playEffectClip(SoundEffectId.Enter, force: true);
                GameLog.Write(this, GameLogLevel.DLevel2, $"CameraLookUpTrigger");
                break;
            case GlobalType.CameraReturnTrigger:
                ControlState = ControlFlags.FullControl;
                if (FirstPersonSkill.FirstPersonActive) AdjustCameraToCurrentLane();
                ResetStuntCamera();
                GameLog.Write(this, GameLogLevel.DLevel2, $"CameraReturnTrigger");
                break;
            case GlobalType.CameraDownTrigger:
                LookDown(level);
                break;
            // A range over enum numbers: a value inserted between these two in GlobalType would be
            // handled here as well.
            case >= GlobalType.WaitForSwipeUpTrigger and <= GlobalType.WaitForSwipeRightTrigger:
                // The time has stood still in front of the trigger, and now the runner comes to it once more.
                if (lastPrompt == trigger) break;
                lastPrompt = trigger;
                TutorialSystem.instance.Live()?.StartWaitingForInput(trigger.GlobalType, skipIfAlreadySwiped: true);
                break;
            case GlobalType.TutorialDoneTriggerStage0 or GlobalType.TutorialStartTriggerStage0:
                TutorialSystem.instance.Live()?.TriggerTutorialDone(trigger.GlobalType);
                break;
            case GlobalType.StuntTrigger:
                EnterStuntArea(trigger, box);
                break;
            case GlobalType.StuntEndTrigger:
                if (StuntInProgress) EndStunt(true);
                break;
            case GlobalType.Trigger_SiteChangeTeleport:
                if (IsRiding) EndStunt(false);
                // The teleport runs on over many frames while this method returns at once. The
                // lane is read now, before the runner is moved.
                Routines.Shared.Run(TeleportThroughWormhole(TargetOf(trigger, BlockOf(trigger)), SettledLane,
                    trigger.Node.GetAbove<LaneObject>()!));
                break;
        }
        return true;
    }

    private void LookDown(LevelController level)
    {
        float ground = LevelController.GetGroundYPos();
        // High up, the camera is left alone unless he is dropping. With the ground at 0, a runner
        // at 3 who is not dropping changes nothing, while one at 2.9 does.
        if (MyTransform.Position.Y >= ground + 3 && !DropInProgress) return;
        SetCameraDollyOffset(new Vector3(0, -2, 0));
        level.RunningCameraDolly.TriggerY(ground, immediate: false);
        GameLog.Write(this, GameLogLevel.DLevel2, $"CameraDownTrigger");
    }

    /// <summary>
    /// At a hole's far edge the runner only stumbles. An invulnerable one is led to a safe place, and nothing else comes of the hit.
    /// </summary>
    private bool HandleHole(LevelTrigger trigger, float distanceToEnd)
    {
        // Comes before the edge test, so an invulnerable runner is moved even at the far edge.
        if (MainController.IsInvulnerable)
        {
            MainController.MoveToSafeContinueSpot(100);
            GameLog.Write(this, GameLogLevel.DLevel2, $"Entered hole trigger while invulnerable, warping to safe position");
            return false;
        }
        // In free fall the edge does not save him, however near it is.
        if (distanceToEnd < Settings.SafeEdgeThreshold && MovementState != MoveState.FreeFalling)
        {
            LandQuickly();
            MainController.SideCollision();
            return true;
        }
        LevelController level = LevelController.instance!;
        // An effect type of 0 means none. The effect is placed ahead of the runner, by twice his
        // Movement.
        if (trigger.effectType != 0) level.PlayEffectUnpooled(trigger.effectType, MyTransform.Position + Movement * 2, followTarget: null,
            laneObject: null, minimumDuration: 0);
        level.MainCharacterController.ZeroEnergy(DeathCause.Drop);
        level.reasonOfDeath = LevelController.ReasonOfDeath_Hole;
        // Kept relative to the block: a trigger at Z 312 in a block at Z 300 gives 12.
        level.reasonOfDeathOffset = trigger.Node.Position - BlockOf(trigger).MyTransform.Position;
        CollidedOnThisFrame = 1;
        return true;
    }

    public void HandleTrigger_StartingBlockTrigger(Site site, SiteTemplate? template)
    {
        CheckStartingBlockSpeedup();
        LevelController.instance!.ChangeFogSiteTemplate(template, site);
    }
}
