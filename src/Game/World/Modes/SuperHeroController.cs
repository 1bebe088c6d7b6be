namespace Game;

/// <summary>Flies through space along a trail of coins.</summary>
public sealed partial class SuperHeroController : MovementController
{
    /// <summary>Where a flight begins: high above every road. Its ground is as high.</summary>
    public Vector3 FlyStartPosition;

    /// <summary>The flight under way.</summary>
    public RoutineHandle FlyHandle { get; private set; }

    internal SuperHeroSettings ModeSettings => (SuperHeroSettings)Settings;

    /// <summary>The flash grows for so long, and fades for as long.</summary>
    public float GetFlashDurationHalf() => ModeSettings.FlashDuration * 0.5f;

    protected override void OnCreate()
    {
        base.OnCreate();
        InitSettings(LaneObject.General.SuperHeroSettings);
    }

    /// <summary>The way to the side is the lane change's alone.</summary>
    protected override void OnFrame()
    {
        if (MayMove)
        {
            base.OnFrame();
            Movement.X = Movement.Y = 0;
        }
        if (LevelController.instance.Live() is { } level) level.timeLastInSuperHero = (float)Time.Now;
    }

    protected override void OnLate()
    {
        if (MayMove) base.OnLate();
    }

    public override void OnEnableController(float forwardOffset)
    {
        base.OnEnableController(forwardOffset);
        SetFlying(true);
        // The start of a run brings the hero down by itself.
        if (LevelController.instance!.InitializeDone) FlyHandle = Routines.Shared.Run(new SuperHeroFlight(this).Run());
    }

    internal void SetFlying(bool flying)
    {
        CharacterAnimator.SetBool(SuperHeroID, flying);
        MainController.SetCapeBool(SuperHeroID, flying);
        SetOnGround(!flying);
    }

    internal void SetTrigger(int id)
    {
        CharacterAnimator.SetTrigger(id);
        MainController.SetCapeTrigger(id);
    }

    /// <summary>The hero is down: all that is seen, felt and heard of it.</summary>
    internal void TouchDown(Node? dust)
    {
        const float dustSeconds = 2;
        CameraController.instance!.ShakeCamera(CameraShakeType.Superhero_Landing_Shake, 1, 1);
        AudioSystem.instance!.playEffectClip(SoundEffectId.Landing, force: false);
        if (dust == null) return;
        dust.Position = MyTransform.Position;
        dust.Rotation = Quaternion.Identity;
        dust.Active = true;
        dust.Remove(dustSeconds);
    }

    /// <summary>Whatever has killed the hero, the flight goes on as it was.</summary>
    public override void RunContinued() => LevelController.instance!.energyController.paused = true;

    public override void RunEnded()
    {
        base.RunEnded();
        Routines.Shared.Kill(FlyHandle);
        FlyHandle = default;
    }

    public override JobStatus StartMovementLoops()
    {
        if (!LaneChangeHandle.IsRunning) LaneChangeHandle = Routines.Shared.Run(LaneChangeRoutine());
        return JobStatus.Done;
    }

    // Nothing in a flight can be jumped over, held or run into.
    public override void Jump(float swipe) { }
    public override void Slide(float swipe) { }
    public override bool Hold() => true;
    public override void Release() { }
    public override void ForceStopAllMovement() { }
    public override void InterruptAllMovement() { }
    public override void HeadOnCollision(LaneObject hit) { }
    public override void SideCollision(LaneObject hit) { }
    public override void ResumeRoutines() { }
    public override void PauseRoutines() { }
}
