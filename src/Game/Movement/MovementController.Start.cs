namespace Game;

public abstract partial class MovementController
{
    public bool SlowStartDone { get; set; }

    public void EnableController(float forwardOffset) => NotYet.Say();
    public virtual void OnEnableController(float forwardOffset) => NotYet.Say();
    public virtual void DisableController() => NotYet.Say();
    public JobStatus SlowStart() => NotYet.Answer(JobStatus.Done);
    /// <summary>One step of the slow start.</summary>
    public virtual JobStatus StartMovementLoops() => NotYet.Answer(JobStatus.Done);
    public virtual void ResumeRoutines() => NotYet.Say();
    public virtual void PauseRoutines() => NotYet.Say();
    public void CheckStartingBlockSpeedup() => NotYet.Say();
    /// <summary>Leads the character over while he runs on; the handle tells when he is there.</summary>
    public RoutineHandle TransitionTo(Vector3 target) => NotYet.Answer<RoutineHandle>(default);
}
