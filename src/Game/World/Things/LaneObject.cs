namespace Game;

/// <summary>An obstacle, a collectable or a trigger on the road.</summary>
/// <remarks>
/// State: its block, its group and its pool.<br/>
/// Setup: takes over what the road's layout says of it.<br/>
/// Places: where it stands, as its collider has it.<br/>
/// Colliders: the sizes of its box and its ramp.<br/>
/// Movement: lets it arrive at its place when the runner does.<br/>
/// Reactions: what it plays when the runner comes near.<br/>
/// Hits: what happens when the runner meets it.<br/>
/// Destruction: how it flies off, shrinks away and goes back to its pool.
/// </remarks>
public sealed partial class LaneObject : Component
{
    public LaneObjectType ObjectType;
    /// <summary>Has no effect: the road's layout says what belongs together.</summary>
    public LaneObjectGroupType GroupType;
    public LaneObjectDestroyType destroyType;
    public EffectId HitEffect;
    public SoundEffectId SoundEffect;
    public SoundEffectId SoundEffectOnReact;
    public LaneObjectFlags flags;
    public Node? LaneObjectGraphics;
    /// <summary>Without it nothing ever hits the object.</summary>
    public Collider? MyCollider;
    public Node? MyColliderHolder;
    public Node? RampCollider;
    public Node? Shadow;
    public LaneObjectHeightType LaneObjectHeight;
    /// <summary>The object's width in lanes.</summary>
    public byte LaneObjectWidth = 1;
    public LaneObjectHoleSize HoleSize;
    /// <summary>Whether the collider keeps its size.</summary>
    public bool CustomShape;
    public ShaderValuesSetter? MyShaderValueSetter;
    public Renderer? RandomizeColorRenderer;
    /// <summary>Has no effect.</summary>
    public bool SpawnCoinsOnDestroy;
    public int ExtraCoinsOnDestroy;
    public ObstacleEffectKind ObstacleEffectType;
    public EffectId ParticleEffect;
    public Animator? EffectAnimator;
    public bool EffectTriggeredByCol;
    public bool TriggeredOnce;
    public float MinimumReactDist;
    /// <summary>Seconds between two looks at the player's distance.</summary>
    public float ReactionSpeed = 0.2f;
    public float DistanceBetweenEffects;
    /// <summary>Has no effect.</summary>
    public Vector4 healthCheck = new(0, 0, 0, 1);
    public float interactDistance = 5;
}
