namespace Game;

public sealed partial class LaneObject
{
    internal static int ResetId { get; } = Animator.Id("Reset");
    internal static int MovingId { get; } = Animator.Id("Moving");
    private static readonly int PlayId = Animator.Id("Play");
    private static readonly int PlaySecondId = Animator.Id("Play_2");
    private static readonly int InteractId = Animator.Id("Play2");
    private static readonly int AnimStateTimeId = Animator.Id("AnimStateTime");

    public float ReactToPlayerDist { get; set; }
    /// <summary>Seconds until the player's distance is looked at again.</summary>
    internal float reactionTimer { get; set; }
    internal bool hasReacted { get; set; }
    /// <summary>What follows the reaction under way.</summary>
    internal ObstacleEffectKind nextEffect { get; set; }

    /// <summary>Begins the object's part in the run, into which its block has come.</summary>
    public void Init(bool resetPosition)
    {
        if (MyBlock == null) return;
        ReactToPlayerDist = MathF.Max(ReactToPlayerDist, MinimumReactDist);
        hasReacted = false;
        if (EffectAnimator != null) BeginAnimation(EffectAnimator);
        if (awaitingInit)
        {
            InitialLocalPosition = Node.LocalPosition;
            awaitingInit = false;
        }
        else if (resetPosition) Node.LocalPosition = InitialLocalPosition;
        if (!resetPosition && ObstacleEffectType == ObstacleEffectKind.None) return;

        LevelController level = LevelController.instance!;
        if (!MyBlock.AlternativeRoute) TargetWorldPosition = Node.Position;
        if (level.MainCharacterController.Live() is not { } runner) return;
        if (level.CurrentGameMode != GameMode.SuperHero && ObstacleEffectType is ObstacleEffectKind.Animation
            or ObstacleEffectKind.AnimationAndInteractAnimation or ObstacleEffectKind.InteractAnimation)
        {
            if (DistanceTo(runner) <= ScaleWithSpeed(runner, ReactToPlayerDist))
            {
                hasReacted = true;
                TriggerEffect(ObstacleEffectType, fastForward: true);
            }
            reactionTimer = ReactionSpeed;
        }
        // A side road lies across, and comes here again when it is turned.
        if (!MyBlock.AlternativeRoute) SqueezeRamp(runner);
    }

    private void BeginAnimation(Animator animator)
    {
        animator.SetTrigger(ResetId);
        if (movementDirection == MovementDirection.None)
        {
            if (ObstacleEffectType == ObstacleEffectKind.None) animator.Enabled = false;
        }
        else if (ObstacleEffectType == ObstacleEffectKind.AnimationIdleAndParticleEffect)
        {
            animator.SetTrigger(MovingId);
            TriggerEffect(ObstacleEffectKind.ParticleEffect, fastForward: false);
        }
        else if (ObstacleEffectType == ObstacleEffectKind.AnimationIdle) animator.SetBool(MovingId, true);
    }

    private float DistanceTo(MainCharacterController runner)
    {
        float depth = MyColliderHolder == null ? 0 : MyColliderHolder.Position.Z - Node.Position.Z;
        return TargetWorldPosition.Z - runner.MyTransform.Position.Z - depth;
    }

    /// <summary>The faster the run has become, the earlier things begin.</summary>
    private static float ScaleWithSpeed(MainCharacterController runner, float distance)
    {
        MovementController controller = runner.ActiveController;
        return distance * controller.BaseMovementSpeed / (controller.BaseMovementSpeed - controller.SpeedIncreased);
    }

    private void LookForRunner(MainCharacterController runner)
    {
        reactionTimer -= Time.Delta;
        if (reactionTimer > 0) return;
        float distance = DistanceTo(runner), reach = ScaleWithSpeed(runner, ReactToPlayerDist);
        if (nextEffect != ObstacleEffectKind.None)
        {
            if (distance <= reach - ScaleWithSpeed(runner, DistanceBetweenEffects)) TriggerEffect(nextEffect, fastForward: false);
        }
        else if (!hasReacted)
        {
            if (distance <= reach)
            {
                hasReacted = true;
                TriggerEffect(ObstacleEffectType, fastForward: false);
            }
            reactionTimer = ReactionSpeed;
        }
    }

    internal void TriggerEffect(ObstacleEffectKind kind, bool fastForward)
    {
        float duration = 0;
        switch (kind)
        {
            case ObstacleEffectKind.ParticleEffect:
                duration = PlayParticles(LaneObjectGraphics);
                if (!TriggeredOnce) hasReacted = false;
                nextEffect = ObstacleEffectKind.None;
                break;
            case ObstacleEffectKind.ParticleEffectAndAnimation:
                duration = PlayParticles(null);
                nextEffect = ObstacleEffectKind.Animation;
                break;
            default:
                if (EffectAnimator != null) duration = Animate(EffectAnimator, kind, fastForward);
                break;
        }
        reactionTimer += duration;
        GameLog.Write(this, GameLogLevel.DLevel3,
            $"TriggerEffect {kind} duration {duration} m_ReactionSpeed {reactionTimer} {Node.Path}");
    }

    private float Animate(Animator animator, ObstacleEffectKind kind, bool fastForward)
    {
        float duration = animator.State().Length;
        bool follows = nextEffect != ObstacleEffectKind.None;
        if (!follows && !fastForward && SoundEffectOnReact != SoundEffectId.None)
            AudioSystem.instance!.playEffectClip(SoundEffectOnReact, force: true);
        switch (kind)
        {
            case ObstacleEffectKind.Animation:
                animator.SetTrigger(follows ? PlaySecondId : PlayId);
                if (fastForward) FastForward(animator, duration);
                if (!TriggeredOnce) hasReacted = false;
                nextEffect = ObstacleEffectKind.None;
                break;
            case ObstacleEffectKind.AnimationAndParticleEffect:
                animator.SetTrigger(PlayId);
                nextEffect = ObstacleEffectKind.ParticleEffect;
                break;
            case ObstacleEffectKind.AnimationParticleAnimation:
                animator.SetTrigger(PlayId);
                nextEffect = ObstacleEffectKind.ParticleEffectAndAnimation;
                break;
            case ObstacleEffectKind.AnimationAndInteractAnimation:
                animator.SetTrigger(PlayId);
                if (fastForward) FastForward(animator, duration);
                ReactToPlayerDist = MathF.Abs(MyColliderHolder!.LocalPosition.Z) + interactDistance;
                nextEffect = ObstacleEffectKind.InteractAnimation;
                break;
            case ObstacleEffectKind.InteractAnimation:
                animator.SetTrigger(InteractId);
                if (fastForward) FastForward(animator, duration);
                nextEffect = ObstacleEffectKind.None;
                break;
            default:
                return 0;
        }
        return duration;
    }

    /// <summary>Puts an animation to its end: the runner was near already, and what he would have seen is over.</summary>
    private static void FastForward(Animator animator, float duration)
    {
        animator.SetFloat(AnimStateTimeId, 1);
        for (int i = 0; i < 3; i++) animator.Advance(duration);
    }

    private float PlayParticles(Node? followTarget)
    {
        EffectPlayer? player = LevelController.instance!.PlayEffect(ParticleEffect, Node.Position, followTarget, this,
            minimumDuration: 0, keepOffset: true);
        if (player == null) return 0;
        if (followTarget != null) player.Node.Rotation = Node.LocalRotation;
        else player.Node.LocalRotation = Node.LocalRotation;
        player.Node.Position = Node.Position;
        return player.Duration;
    }
}
