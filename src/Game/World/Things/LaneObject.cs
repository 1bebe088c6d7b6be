namespace Game;

/// <summary>An obstacle, a collectable or a trigger on the road.</summary>
public sealed partial class LaneObject : Component
{
    public LaneObjectType ObjectType;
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
    /// <summary>In lanes.</summary>
    public byte LaneObjectWidth = 1;
    public LaneObjectHoleSize HoleSize;
    /// <summary>The collider keeps its size.</summary>
    public bool CustomShape;
    public ShaderValuesSetter? MyShaderValueSetter;
    public Renderer? RandomizeColorRenderer;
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
    public Vector4 healthCheck = new(0, 0, 0, 1);
    public float interactDistance = 5;
}
