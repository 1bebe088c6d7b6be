/*
 * Sets the controller up, switches it on and off and spreads its start over several calls.
 * OnCreate prepares the colliders, masks and MainController; EnableController then sets Enabled
 * and lets OnEnableController fetch the animator and reset the state. SlowStart is to be called
 * until it answers Done, which SlowStartDone remembers.
 */
namespace Game;

public abstract partial class MovementController
{
    public bool SlowStartDone { get; set; }

    protected override void OnCreate()
    {
        base.OnCreate();
        SetActiveCollider(StandCollider);
        // The stunt triggers are in this mask but not in OverlapMask.
        hitMask = LayerIds.LayerMask_Obstacle | LayerIds.LayerMask_TriggerStunt | LayerIds.LayerMask_Collectable | LayerIds.LayerMask_Ramp;
        OverlapMask = LayerIds.LayerMask_Collectable | LayerIds.LayerMask_Obstacle | LayerIds.LayerMask_Ramp;
        MainController = Node.GetBelow<MainCharacterController>(inactive: true)!;
    }

    protected override void OnStart() => AdjustCameraToCurrentLane();

    protected override void OnLate()
    {
        // The climb ends before the base class does its late work, so that work already finds
        // IsOnRamp false at the top.
        CheckRampTop();
        base.OnLate();
    }

    public void EnableController(float forwardOffset)
    {
        Enabled = true;
        OnEnableController(forwardOffset);
    }

    public virtual void DisableController() => Enabled = false;

    public virtual void OnEnableController(float forwardOffset)
    {
        MainController.OverrideHit();
        // Fetched anew at each switch, and before the lines below, which already use it.
        CharacterAnimator = LevelController.instance!.MainCharacterController.MyAnimator;
        SetForwardRotation();
        CharacterAnimator.SetBool(OnGroundId, true);
        ResetState();
    }

    public void SetForwardRotation() => CharacterAnimator.Node.Euler = new Vector3(Settings.CharacterForwardRotation, 0, 0);

    /// <summary>One step of the slow start.</summary>
    public abstract JobStatus StartMovementLoops();
    public abstract void ResumeRoutines();
    public abstract void PauseRoutines();

    /// <summary>One step of what takes longer to begin than a frame allows.</summary>
    public JobStatus SlowStart()
    {
        if (SlowStartDone) return JobStatus.Done;
        JobStatus status = StartMovementLoops();
        // A status other than Done leaves this false, so the next call takes another step.
        SlowStartDone = status == JobStatus.Done;
        return status;
    }

    /// <summary>Each starting block that the road counted for it brings the next speed.</summary>
    public void CheckStartingBlockSpeedup()
    {
        LevelController level = LevelController.instance!;
        // Each call uses up one block: a count of 2 speeds up two calls, and the third checks the
        // minimum speed instead.
        if (level.nextStartBlockIncreasesSpeedPlayer >= 1)
        {
            level.nextStartBlockIncreasesSpeedPlayer--;
            level.MainCharacterController.IncreaseSpeed(true);
        }
        else level.MainCharacterController.CheckMinSpeedReached();
    }
}
