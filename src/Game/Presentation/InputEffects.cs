namespace Game;

/// <summary>Shows what a skill would reach while the player aims it. No skill is aimed yet.</summary>
public sealed class InputEffects : Component
{
    private const float HeightAboveGround = 0.1f;

    /// <summary>The effect is off at 0 and below.</summary>
    public float skillTargetingEffectAreaRadius;

    /// <summary>What the skill would take out at once.</summary>
    public List<InputEffectIcon> effectIcons { get; } = [];
    /// <summary>The mark on the ground: the first child, if nobody sets another. Its child and grandchild emit particles.</summary>
    public Node? areaEffect { get; set; }
    public Vector3 areaEffectPosition { get; private set; }

    protected override void OnCreate()
    {
        if (Node.ChildCount == 0) return;
        areaEffect = Node.Child(0);
        areaEffectPosition = areaEffect.Position;
    }

    protected override void OnFrame()
    {
        if (skillTargetingEffectAreaRadius <= 0 || areaEffect == null) return;
        Node emitter = areaEffect.Child(0);
        Vector2 size = new(2 * skillTargetingEffectAreaRadius);
        emitter.Get<ParticleSystem>()!.Size = size;
        emitter.Child(0).Get<ParticleSystem>()!.Size = size;
        areaEffect.Position = areaEffectPosition with { Y = HeightAboveGround };
    }

    // Nothing in the game calls these yet.
    public void updateRadiousEffect(Vector3 position, float radius)
    {
        if (areaEffect == null) return;
        areaEffect.Active = true;
        skillTargetingEffectAreaRadius = radius;
        areaEffectPosition = position;
    }

    public void resetValues()
    {
        skillTargetingEffectAreaRadius = 0;
        if (areaEffect != null) areaEffect.Active = false;
    }

    public void showInputEffectIcon(Node target, InputEffectIconType type)
    {
        foreach (InputEffectIcon icon in effectIcons)
            if (ReferenceEquals(icon.target, target)) return;
        effectIcons.Add(new InputEffectIcon(target, type));
    }

    public void destroyInstakillsInfo()
    {
        for (int i = effectIcons.Count - 1; i >= 0; i--)
        {
            effectIcons[i].DestroyIcon();
            effectIcons.RemoveAt(i);
        }
    }
}
