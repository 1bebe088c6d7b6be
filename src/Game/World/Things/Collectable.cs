namespace Game;

/// <summary>Something that the player picks up.</summary>
/// <remarks>
/// Rewards: what it brings, and its flight to the display.<br/>
/// PowerUps: starts power-ups.<br/>
/// Return: takes it from the road and gives it back to its pool.
/// </remarks>
public sealed partial class Collectable : Component
{
    private static readonly int FadeId = Shader.Id("_Fade");

    public LaneObjectType CollectableType;
    /// <summary>No light marks the object from afar.</summary>
    public bool NoShine;

    private MeshRenderer? cachedRenderer;

    /// <summary>The coin has a second one beside it.</summary>
    public bool Doubled { get; set; }
    public char letter { get; set; }
    /// <summary>The debug window sets it, and nothing reads it.</summary>
    public bool debugSpawned { get; set; }
    public EffectPlayer? distanceShine { get; set; }
    public Material? overrideMaterial { get; set; }

    public void CollectedByPlayer() => TryReturningToPool(GiveCollectReward());

    public void SetMaterial(Material? material)
    {
        if (cachedRenderer == null) cachedRenderer = Node.GetBelow<MeshRenderer>(inactive: true);
        if (cachedRenderer == null) return;
        cachedRenderer.SharedMaterial = material;
        overrideMaterial = material;
    }

    public void SetLetter(char letter)
    {
        this.letter = letter;
        TextRenderer? text = Node.GetBelow<TextRenderer>(inactive: true);
        if (text != null) text.Text = letter.ToString();
    }

    protected override void OnEnable()
    {
        if (CollectableType == LaneObjectType.Collectable_EnergyIcon) RestoreCheckpoint();
        if (CollectableType != LaneObjectType.Collectable_Coin && !NoShine && LevelController.instance != null) Shine();
    }

    /// <summary>Marks the object from afar with a light, which stays with it from use to use.</summary>
    private void Shine()
    {
        if (distanceShine == null) distanceShine = Node.GetBelow<EffectPlayer>(inactive: true);
        if (distanceShine != null)
        {
            distanceShine.Node.Active = true;
            distanceShine.Play(followTarget: null, laneObject: null, float.MaxValue);
            return;
        }
        distanceShine = LevelController.instance!.PlayEffectUnpooled(EffectId.Effect_PowerUp_LongDistance_Shine_Yellow, Vector3.Zero,
            followTarget: null, laneObject: null, float.MaxValue);
        if (distanceShine == null) return;
        distanceShine.Node.SetParent(Node);
        distanceShine.Node.LocalPosition = Vector3.Zero;
    }
}
