/*
 * Counts reached mission targets and plays the end of a won run. IsWinConditionReached adds the
 * target, reads the mission's stars and either prepares the next target or ends the run and starts
 * the victory sequence. That sequence is a routine on Routines.Shared which runs on over many
 * frames while the character is already paused. It waits for a fit place, settles the chased
 * object or its cut-scene, clears and takes the final lane, celebrates and opens the result panel.
 * Lane, stage and delay are decided early and used by the later steps, so their order matters.
 */
namespace Game;

// A mission's target is reached: a star for it, and after the last one the end of the run.
public sealed partial class MainCharacterController
{
    private const int AllStars = 3;

    /// <summary>Counts the reached target. True when it was the last one and the run ends.</summary>
    public bool IsWinConditionReached(DeathCause cause)
    {
        // Other causes leave the statistics untouched.
        if (cause != DeathCause.MissionTargetReached) return false;
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        run.CompleteTarget();
        run.StarsGained = true;
        GeneralConfigsAsset configs = LaneObject.General;
        if (configs.IsFlagEnabled(GeneralConfigFlags.ApplyMinSpeedImmediately)) CheckMinSpeedReached();

        // Read after CompleteTarget. A mission that can't be found counts as 0 stars and therefore
        // is not won.
        int stars = MissionsAsset.Find(run.CurrentMissionIndex)?.completion ?? 0;
        // With 2 stars the run goes on, unless one-star missions are enabled, where 1 is enough.
        bool oneStar = configs.IsFlagEnabled(GeneralConfigFlags.UseOneStarMissions), won = stars >= (oneStar ? 1 : AllStars);
        LevelController level = LevelController.instance!;
        if (won) level.RunEnded(RunEndReason.mission_complete);
        else level.energyController.InitMission(run.CurrentMissionType);
        // One-star missions get no star announcement, which is why AnnounceStars can measure
        // winning against three.
        if (!oneStar) AnnounceStars(stars, run.CurrentMissionType);
        if (!won) return false;
        PlayMissionVictorySequence();
        SetState(PlayerState.Paused);
        return true;
    }

    public void PlayMissionVictorySequence()
    {
        // Set before the routine starts, so that he can't be hurt while it still waits for a good
        // place.
        IsInvulnerable = true;
        LevelController.instance!.IsWon = true;
        UIController.instance!.SetGameplayItemsVisibility(false);
        Routines.Shared.Run(MissionVictorySequence());
    }

    private static void AnnounceStars(int stars, MissionType type)
    {
        bool won = stars >= AllStars;
        // A target panel that is already open is told of the completion, and no second message is
        // queued.
        if (won && GUIPanels.instance!.GetInstance<UiCanvas_MissionTargetReched>().Live() is { } open)
        {
            open.MissionCompleted();
            return;
        }
        // Values other than 1 and 2 show three stars.
        SpriteId image = stars switch { 1 => SpriteId.Icon_Star, 2 => SpriteId.Icon_2Stars, _ => SpriteId.Icon_3Stars };
        LevelController.instance!.energyController.gameplayCanvas.Live()?.ShowRewardQueueItem(new StarsQueueItem
        {
            linkedLoads = [ResLoad.GetImageAsync(image), MissionTargetInfo.LoadTemplate(type)],
            args = won ? UiCanvas_MissionTargetReched.GetArgs(keepOpen: true, missionComplete: true) : null,
        });
    }

    /// <summary>The runner comes to rest on a cleared road, is glad, and the result opens.</summary>
    internal IEnumerator<Wait> MissionVictorySequence()
    {
        GameLog.Write(this, GameLogLevel.DLevel2, "MissionVictorySequence started");
        LevelController level = LevelController.instance!;
        // Waits out a change of lane height, a turning junction and stretches with no place for a
        // winner.
        while (IsLaneHeightChangeOngoing || level.RotatingWithJunction || level.HasNoPlaceForWinner(MyTransform.Position.Z))
        {
            // What protected him before may end on the way.
            IsInvulnerable = true;
            yield return Wait.NextFrame;
        }

        // The rest of the sequence counts on the basic runner, so another controller hands over
        // before the run is marked as ending.
        if (ActiveController != BasicRunner) ChangeActiveController(BasicRunner, distance: 0, changeCurve: true);
        ActiveController.ControlState = ControlFlags.InputControl;
        level.RunEnding = true;
        ActiveController.TargetReached();
        // Remembered before he is moved. ClearFinalPosition may need it to keep him on this lane.
        Lane currentLane = ActiveController.CurrentLane;
        yield return Wait.NextFrame;

        // Loading begins here, long before the confetti is shown, and is waited for just before it
        // plays.
        JobStep confetti = level.CreateEffectPool(EffectId.Effect_Win_Confetti_in_Game, 1, level.Node, 1);
        if (BasicRunner.IsRiding) BasicRunner.EndStunt(false);
        level.DisableLaneObjectsInCurrentBlock(MyTransform.Position.Z + 4, flyOff: false, force: true);
        // Defaults for a mission without a cut-scene: he ends on the middle lane, the confetti
        // follows him, and the move takes one camera blend.
        Lane endLane = Lane.Middle;
        Node stage = MyTransform;
        float blend = CameraController.instance!.GetDefaultBlendDuration(), delay = blend;
        // A living mission object with an end timeline decides the lane and plays its cut-scene.
        // One without a timeline is hidden below, and with no object neither happens.
        if (level.missionObject.Live() is { missionEndTimeline: not TimelineType.None } chased)
        {
            endLane = chased.currentLane;
            if (endLane != currentLane)
            {
                ActiveController.AdjustCameraToLane(endLane);
                Model.MoveBody(new Vector3(LevelController.GetLaneXPos(endLane, 1), LevelController.GetGroundYPos(),
                    MyTransform.Position.Z), blend);
                // The cut-scene is loaded after the body and camera have had their blend to reach
                // the other lane.
                yield return Wait.Seconds(blend);
            }
            BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync("Timeline/" + chased.missionEndTimeline,
                ".prefab", bundleIndex: 0, 1);
            while (!load.IsDone) yield return Wait.NextFrame;
            // If the timeline plays, it becomes the stage and its duration the delay: a timeline
            // of 4 seconds makes the final move last 4 seconds. If loading fails, the defaults
            // stand and the sequence goes on.
            if (load.AssetTransform.Live() is { } template
                && TimelineController.PlayTimeline(chased.missionEndTimeline, template).Live() is { } timeline)
                (stage, delay) = (timeline.Node, (float)timeline.Duration);
        }
        else if (level.missionObject != null)
        {
            // Caught: it goes with a sign, not just away.
            Node caught = level.missionObject.Node;
            level.PlayEffect(EffectId.Effect_Collect_Powerup, caught.Position, followTarget: null, laneObject: null,
                minimumDuration: 0, keepOffset: false);
            caught.Active = false;
        }
        yield return Wait.NextFrame;

        // The lane goes in by reference because a solid lane can change it. The controller's lane
        // and the camera are therefore set after this call.
        Vector3 finalPos = ClearFinalPosition(ref endLane, currentLane);
        yield return Wait.NextFrame;
        level.RunningCameraDolly.TriggerY(finalPos.Y, immediate: false);
        ActiveController.CurrentLane = endLane;
        ActiveController.AdjustCameraToLane(endLane);
        SlowMotionController.MoveTransformOverTime(MyTransform, finalPos, delay);
        // Waits as long as the move started above takes, so that he stands still before the camera
        // settles.
        yield return Wait.Seconds(delay);
        // Skills are ended before the celebration, and the camera gets one more blend after that.
        if (FirstPersonSkill.FirstPersonActive)
        {
            Main.instance!.skillExecuter.KillAllSkills();
            yield return Wait.Seconds(blend);
        }

        StandOnGround();
        SettleCamera(level, finalPos.Y);
        while (!confetti.IsDone) yield return Wait.NextFrame;
        // A cut-scene plays on the middle lane, on whichever he has won.
        level.PlayEffect(EffectId.Effect_Win_Confetti_in_Game, stage.Position, stage, laneObject: null,
            minimumDuration: 0, keepOffset: false);
        AudioSystem.instance!.playEffectClip(SoundEffectId.Completed, force: true);
        if (DataHandler.instance!.isMusicEnabled) AudioSystem.instance.playBackgroundMusic(MusicTrack.Win, 0.1f, ".wav", loop: false);
        yield return Wait.NextFrame;

        // Hidden visuals have nothing to show, so the jump and the wait for its clip are left out.
        if (Visuals.Active)
        {
            Celebrate();
            yield return Wait.Seconds(Tools.GetAnimationClipLength(MyAnimator, RunnerClips.Goal));
        }
        yield return Wait.NextFrame;
        // If he is off the ground, or higher than the final place, after the jump, he is put back
        // at its height.
        if (!MyAnimator.GetBool(MovementController.OnGroundId) || MyTransform.Position.Y > finalPos.Y)
        {
            StandOnGround();
            MyTransform.Position = MyTransform.Position with { Y = finalPos.Y };
        }
        yield return Wait.Seconds(2);

        GUIPanels panels = GUIPanels.instance!;
        panels.ShowGuiPanelAsync(PanelId.UiCanvas_GameOver);
        while (panels.ongoingPanelLoad == PanelId.UiCanvas_GameOver) yield return Wait.NextFrame;
        UIController.instance!.EnableDisableResources(false);
    }

    /// <summary>The character turns round and leaps for joy, also when he has just been lying there.</summary>
    public void Celebrate()
    {
        MyTransform.Rotation = Quaternion.Identity;
        // Triggers still waiting from the run are cleared first, so that they don't compete with
        // the goal animation.
        AnimatorParameterCache.ResetTriggers(MyAnimator);
        MyAnimator.SetInt(MovementController.GoalType, 0);
        MyAnimator.SetTrigger(MovementController.CompleteGoalID);
    }

    /// <summary>Takes away what stands where the character will be. A solid lane stays, and he on his own one.</summary>
    private Vector3 ClearFinalPosition(ref Lane endLane, Lane currentLane)
    {
        Vector3 place = new(LevelController.GetLaneXPos(endLane, 1), LevelController.GetGroundYPos(), MyTransform.Position.Z);
        // The box is narrower than a lane, so that the neighbouring lanes stay out of it, and
        // reaches three body radii ahead.
        float width = LevelController.LaneWidth, reach = 3 * ActiveController.StandCollider.Radius;
        Hit[] hits = new Hit[8];
        int count = Physics.SweepBox(place, new Vector3(0.4f * width, 6 * width, reach), Vector3.UnitZ, reach, -1, hits);
        foreach (ref readonly Hit hit in hits.AsSpan(0, count))
        {
            // Colliders that belong to no lane object, such as bare ground, are passed over.
            if (hit.Collider.Live()?.Node.GetAbove<LaneObject>().Live() is not { } found) continue;
            GameLog.Write(this, GameLogLevel.DLevel2,
                $"Found something on player final position during victory sequence {Tools.getFullPath(found.Node)}");
            // Once endLane equals currentLane this condition fails, so the lane changes at most
            // once.
            if (found.ObjectType == LaneObjectType.Obstacle_Trigger && found.Node.Layer == LayerIds.layer_Obstacle && endLane != currentLane
                && found.Node.GetAbove<LaneAsset>().Live() is { LaneType: LaneType.Solid })
            {
                endLane = currentLane;
                place.X = LevelController.GetLaneXPos(currentLane, 1);
                GameLog.Write(this, GameLogLevel.DLevel2,
                    $"Solid lane found on final position, trying to stay on current lane instead: {currentLane}");
            }
            found.ShrinkAway();
        }
        return place;
    }

    /// <summary>
    /// The cape has its own animator state and is told the same, so that it matches the body.
    /// </summary>
    private void StandOnGround()
    {
        MyAnimator.SetBool(MovementController.OnGroundId, true);
        SetCapeBool(MovementController.OnGroundId, true);
        SetCapeTrigger(MovementController.RunId);
    }

    private static void SettleCamera(LevelController level, float ground)
    {
        TargetFollower dolly = level.RunningCameraDolly;
        dolly.TriggerAll(true);
        dolly.Node.Position = dolly.Node.Position with { Y = ground };
        // The rendering camera takes the place of the active view at once.
        if (MainBase.ActiveCamera.Live() is { } camera && CameraController.instance!.ActiveCamera.Live() is { } view)
            camera.Node.Position = view.Node.Position;
    }
}
