namespace Game;

/// <summary>The game's things by name and number, and the data assets that everybody reads.</summary>
/// <remarks>
/// Start: what is loaded once, right after the start.<br/>
/// Lookups: things by their type, out of the data assets.<br/>
/// Paths: templates by the names of their types.<br/>
/// Pictures: sprites by number.<br/>
/// Caches: the templates of the road, until the next menu.<br/>
/// Tuning (in Progress): which configuration this player gets, and what follows from it.<br/>
/// World (in World): tells others that the configuration has changed.<br/>
/// </remarks>
public sealed partial class ResLoad : ResLoadBase
{
    public static ResLoad? instance { get; private set; }

    public SpritesLinkerAsset spritesLinkerAsset = null!;
    public CharacterInfoAsset characterInfoAsset = null!;
    public LaneObjectInfoAsset laneObjectInfoAsset = null!;
    public MissionFixesAsset MissionFixesAsset = null!;
    public ThemeInfoAsset themeInfoAsset = null!;
    public MissionsAsset missionsAsset = null!;
    public MissionsInfoAsset missionsInfoAsset = null!;
    public DailyMissionsAsset dailyMissionsAsset = null!;
    public CurrenciesAsset currenciesAsset = null!;
    public AccessoriesAsset accessoriesAsset = null!;
    public AudioBaseAsset audioBase = null!;

    /// <summary>The missions as delivered, while others are in use.</summary>
    public MissionsAsset? missionsAssetOriginal { get; set; }
    /// <summary>By site; none at 0.</summary>
    public SiteTemplate?[] SiteTemplates { get; set; } = new SiteTemplate?[(int)Site.COUNT];
    public Dictionary<GlobalType, ItemAsset> ItemAssetsDict { get; set; } = [];
    public List<ItemAsset> ItemAssetsList { get; set; } = [];
    public bool FirstLoadDone { get; set; }

    public GeneralConfigsAsset generalConfigsAsset => GeneralConfigs;

    protected override void OnCreate()
    {
        base.OnCreate();
        instance = this;
    }

    protected override bool ShouldRandomlyFailLoad() =>
        Settings.Features.Live() is { RandomlyFailResourceLoadPercentage: > 0 and var percentage }
        && Rng.Shared.Range(1, 101) <= percentage;
}
