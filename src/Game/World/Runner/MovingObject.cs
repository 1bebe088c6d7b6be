namespace Game;

/// <summary>Moves along the road and meets what stands on it.</summary>
/// <remarks>
/// Frame: the order of a frame, and the wait for a road that is not built yet.<br/>
/// Speed: the speeds, and the size of the swept shape.<br/>
/// Sweep: finds what is met on the way and tells it once.<br/>
/// Progress: counts distance and time.
/// </remarks>
public abstract partial class MovingObject : Component
{
    /// <summary>The most hits that one sweep sees.</summary>
    public const int MaxHits = 20;

    /// <summary>How far the character moves in this frame. A field, because routines add to single coordinates.</summary>
    [NotStored] public Vector3 Movement;

    public BaseMovementSettings BaseSettings { get; private set; } = null!;
    public ControlFlags ControlState { get; set; } = ControlFlags.FullControl;
    protected bool MayMove => (ControlState & ControlFlags.MovementControl) != 0;
    protected bool TakesInput => (ControlState & ControlFlags.InputControl) != 0;
    public Vector3 MovementMultiplier { get; set; } = Vector3.One;
    public float SpeedUpModifier { get; set; } = 1;
    public float SpeedFactor { get; set; } = 1;
    public int hitMask { get; set; }
    public int OverlapMask { get; set; }
    /// <summary>Above 0, obstacles and ramps are not met; it goes down by 1 a frame.</summary>
    public int CollidedOnThisFrame { get; set; }
    /// <summary>The shape that is swept.</summary>
    public Collider? ActiveCollider { get; private set; }
    public Node MyTransform { get; set; } = null!;

    /// <summary>What the last sweep met: the first <see cref="HitCount"/> entries.</summary>
    protected Hit[] CastHits { get; } = new Hit[MaxHits];
    public int HitCount { get; private set; }
    /// <summary>The order in which the hits count; the lowest 8 bits of an entry are the hit's place in <see cref="CastHits"/>.</summary>
    protected List<uint> HitOrder { get; } = new(MaxHits);

    public virtual void InitSettings(BaseMovementSettings settings) => BaseSettings = settings;

    public abstract void HitEnter(Hit hit);
    public abstract void HitExit(Collider collider);
    public abstract void HitStay(Hit hit);
    public abstract void CheckHighGround();
}
