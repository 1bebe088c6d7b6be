namespace Game;

/// <summary>A place that runs lead through: its blocks, its fog, and the ways out of it.</summary>
public sealed partial class SiteTemplate : DataAsset
{
    public Site site;
    public BlockInfo LevelBlockInfo = null!;
    /// <summary>The designers' set while a test group has replaced it.</summary>
    [NotStored] public BlockInfo? LevelBlockInfoOriginal;
    public Vector3 BlockOffsetAfterJunction;
    public EffectForPooling[] UsedEffects = [];
    public BlockInfo? TransitionBlocks;
    [NotStored] public BlockInfo? TransitionBlocksOriginal;
    public bool FogColorIsBackgroundColor;
    public Color FogColor;
    public float FogDistance = 70;
    public float FogDensity = 0.07f;
    /// <summary>The sky's colour above the haze.</summary>
    public Color TopLightColor = new(0.56f, 0.83f, 0.92f);
    /// <summary>The sky's colour in the haze, and that of clouds.</summary>
    public Color BottomLightColor = new(1, 0.957f, 0.863f);
    /// <summary>In layers.</summary>
    public float startingHeight;
    /// <summary>The lane part that stands for each one in a mirrored block.</summary>
    public sbyte[] LanePartMirrorOverrideIndexes = [];
    [NotStored] public RandomWeight WeightPickByRandom = new(100, 0);
    [NotStored] public RandomWeight WeightOptionalTransition = new(100, 0.25f);
    [NotStored] public RandomWeight WeightForcedTransition = new(100, 0.25f);

    // Nothing in the game reads these yet.
    public Color PortalColor;
}
