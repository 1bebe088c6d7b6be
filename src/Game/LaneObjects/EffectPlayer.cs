namespace Game;

/// <summary>Plays particle systems together, at a place or after a node.</summary>
public sealed partial class EffectPlayer : Component
{
    /// <summary>Steps that the particles have behind them when they appear.</summary>
    public int PrePlayFrames = 1;
    public Vector3 PositionOffset;
    /// <summary>Times the player's speed: fast runs push the effect ahead.</summary>
    public Vector3 playerMoveSpeedOffset;
    public bool FetchParticleSystems;
    public ParticleSystem[] ParticleSystems = [];
    public float Duration;
    public bool Indefinite;
    public bool followOnlyZ;

    public LaneObject? TargetLaneObject { get; set; }
    public PoolItemHandle MyPoolItem { get; set; }
    public Node MyTransform { get; set; } = null!;
    public Vector3 tempOffset { get; set; }

    /// <summary>A duration of 0 leaves the effect its own length.</summary>
    public void Play(Node? followTarget, LaneObject? laneObject, float duration) => NotYet.Say();
    public void Stop() => NotYet.Say();
    public float GetDuration() => Duration;
}
