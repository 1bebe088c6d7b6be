/*
 * Takes the character from his last hit to a second life or to the end of the run. The energy
 * checks set MoveState.Dead and pass the cause to Die, which reports it, turns the camera to the
 * closest lane and pauses the energies. After that either RunContinued hands control back through
 * the delayed ResumeAfterContinue, which lifts the pause, or RunEnded waits for the last clip and
 * lets EndRun show the game over panel.
 */
namespace Game;

public abstract partial class MovementController
{
    /// <summary>
    /// A fall counts as death before it is over. A ramp can still save him, because ForceEnterRamp
    /// changes the state before HandleRampHit asks this.
    /// </summary>
    public bool IsDead => MovementState is MoveState.FreeFalling or MoveState.Dead;

    /// <summary>Answers whether the last hit took the last glove.</summary>
    public bool CheckCollisionEnergyDeath()
    {
        // This reads the energy without taking any, so the cost of the hit must be paid before the
        // call.
        if (LevelController.instance!.energyController.HasEnergyLeft(EnergyType.Power)) return false;
        ChangeMovementState(MoveState.Dead);
        AudioSystem.instance!.playEffectClip(SoundEffectId.Brock, force: false);
        Die(DeathCause.Collision);
        return true;
    }

    public void CheckMissionEnergyDeath()
    {
        LevelController level = LevelController.instance!;
        // Immortal prevents this death; the collision check above does not look at it.
        if (level.energyController.HasEnergyLeft(EnergyType.Mission_Refill_Timed) || global::Game.Settings.Features!.Immortal) return;
        // The character would lie in the air. The next frame asks again.
        if (level.EndsAtHole(MyTransform.Position.Z)) return;
        ChangeMovementState(MoveState.Dead);
        Die(DeathCause.MissionOutOfEnergy);
    }

    private void Die(DeathCause cause)
    {
        LevelController level = LevelController.instance!;
        level.MainCharacterController.ZeroEnergy(cause);
        // Goes by the position and not by CurrentLane, since death may come in the middle of a
        // lane change.
        AdjustCameraToClosestLane();
        level.energyController.paused = true;
    }

    public virtual void PlayDeathAnim()
    {
        ControlState = ControlFlags.NoControl;
        Movement = Vector3.Zero;
        // Clears triggers still waiting, such as a jump, so that they cannot play after the death.
        // It must come before SetTrigger, or it would clear the death trigger too.
        AnimatorParameterCache.ResetTriggers(CharacterAnimator);
        CharacterAnimator.SetTrigger(DeathId);
        MainController.SetCapeTrigger("Pose");
    }

    public virtual void TargetReached() { }
    public virtual void CollisionDeath() { }
    public virtual void DropDownDeath() { }

    public virtual void RunContinued()
    {
        CharacterAnimator.SetTrigger(ContinueId);
        Delay(nameof(ResumeAfterContinue), 1);
    }

    public virtual void ResumeAfterContinue()
    {
        // The character may have lost his new life meanwhile.
        if (MainController.State == PlayerState.Dead) return;
        SpeedUpModifier = 1;
        ControlState = ControlFlags.FullControl;
        LevelController level = LevelController.instance!;
        // At Z 200 with a distance of 30, the cut-off lies at 230.
        float cutOff = MyTransform.Position.Z + LaneObject.General.ResumeRunCutOffDistance;
        level.DisableLaneObjectsInCurrentBlockAsync(cutOff, flyOff: true, force: false, allowMoveToSafeLane: true);
        level.energyController.paused = false;
        if (FirstPersonSkill.FirstPersonActive) CameraController.instance!.ActivateFirstPersonRunningCamera();
        MainController.SetInvulnerable(1);
    }

    /// <summary>Brings the character back to running with full control, after the world has turned.</summary>
    public void Continue()
    {
        // The energies, the obstacles and SpeedUpModifier stay as they are here, unlike in
        // ResumeAfterContinue.
        if (MainController.State == PlayerState.Dead) return;
        ChangeMovementState(MoveState.Running);
        ControlState = ControlFlags.FullControl;
    }

    public virtual void RunEnded()
    {
        CharacterAnimator.SetTrigger(EndId);
        // The wait is as long as the clip, so the panel opens when the animation has played.
        Delay(nameof(EndRun), AnimatorParameterCache.GetClipLength(CharacterAnimator, RunnerClips.DeathEnd));
        AudioSystem.instance!.playEffectClip(SoundEffectId.Fail, force: true);
    }

    public virtual void EndRun()
    {
        LevelController.instance!.RunEnded(RunEndReason.death);
        GUIPanels.instance!.ShowGuiPanelAsync(PanelId.UiCanvas_GameOver);
        UIController.instance!.EnableDisableResources(false);
    }
}
