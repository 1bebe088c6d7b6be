namespace Game;

/// <summary>Plays particle systems together, at a place or after a node.</summary>
public sealed partial class EffectPlayer : Component
{
    /// <summary>Steps that the particles have behind them when they appear.</summary>
    public int PrePlayFrames = 1;
    public Vector3 PositionOffset;
    /// <summary>An offset that is multiplied by the player's speed: fast runs push the effect ahead.</summary>
    public Vector3 playerMoveSpeedOffset;
    /// <summary>Has no effect.</summary>
    public bool FetchParticleSystems;
    public ParticleSystem[] ParticleSystems = [];
    /// <summary>Seconds that the effect plays: at least as long as its longest system, and as anybody has asked for.</summary>
    public float Duration;
    public bool Indefinite;
    public bool followOnlyZ;

    private double endTime;
    private Node? followTarget;
    private bool stopWhenTargetLost;
    private bool ending;

    public LaneObject? TargetLaneObject { get; set; }
    public PoolItemHandle MyPoolItem { get; set; }
    public Node MyTransform => Node;
    /// <summary>An offset for the present use alone.</summary>
    public Vector3 tempOffset { get; set; }

    /// <summary>Starts the effect. A duration of 0 leaves it its own length.</summary>
    public void Play(Node? followTarget, LaneObject? laneObject, float duration)
    {
        ending = false;
        Duration = MathF.Max(Duration, duration);
        if (followTarget != null)
        {
            this.followTarget = followTarget;
            stopWhenTargetLost = true;
            MyTransform.LocalScale = followTarget.LocalScale;
        }
        TargetLaneObject = laneObject;
        endTime = Time.Now + Duration;
        foreach (ParticleSystem particles in ParticleSystems)
        {
            particles.Clear();
            for (int i = 0; i < PrePlayFrames; i++) particles.Simulate(Time.Delta);
            particles.Play();
        }
    }

    private bool HasParticles => Array.Exists(ParticleSystems, static particles => particles.IsPlaying);

    /// <summary>Ends the effect. When its last particles have lived out, it goes.</summary>
    public void Stop()
    {
        foreach (ParticleSystem particles in ParticleSystems) particles.StopEmission();
        ending = HasParticles;
        if (!ending) Leave();
    }

    /// <summary>Gives the effect back to its pool, or removes it when it has none.</summary>
    private void Leave()
    {
        ending = false;
        followTarget = null;
        stopWhenTargetLost = false;
        tempOffset = Vector3.Zero;
        if (MyPoolItem.GetItem() is { } item)
        {
            Report("Returning effect to pool ");
            item.ReturnToPool(true);
        }
        else if (MyPoolItem.id == 0)
        {
            Report("Destroying unpooled effect ");
            Node.Remove();
        }
    }

    protected override void OnCreate()
    {
        foreach (ParticleSystem particles in ParticleSystems) Duration = MathF.Max(Duration, particles.Duration);
    }

    protected override void OnFrame()
    {
        if (followTarget != null) Follow(followTarget);
        if (ending)
        {
            if (!HasParticles) Leave();
            return;
        }
        if (followTarget == null && stopWhenTargetLost)
        {
            Stop();
            return;
        }
        if (Indefinite ? followTarget == null || !followTarget.ActiveInTree : Time.Now > endTime) Stop();
    }

    private void Follow(Node target)
    {
        float speed = LevelController.instance.Live()?.MainCharacterController.Live()?.GetMovementSpeed() ?? 0;
        Vector3 place = target.Position + PositionOffset + tempOffset + playerMoveSpeedOffset * speed;
        if (followOnlyZ) MyTransform.SetPositionZ(place.Z);
        else MyTransform.Position = place;
    }

    private void Report(string what) =>
        GameLog.Write(this, GameLogLevel.DLevel3, $"{what}{Name}, duration {Duration} {Tools.getFullPath(Node)}");
}
