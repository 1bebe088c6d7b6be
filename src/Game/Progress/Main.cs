namespace Game;

/// <summary>Leads the game through its states and keeps what outlives a run.</summary>
/// <remarks>
/// Travel: the ways between menu and run, for all who send the player there.<br/>
/// Bonuses: the characters that bring a bonus to the next run.<br/>
/// Menu (in App): the way into the menu, and what it begins with.<br/>
/// RunStart (in App): what a run needs to know before its level is loaded.<br/>
/// Level (in App): the way into a run, and back when that fails.<br/>
/// CleanUp (in App): what has to end with a run.<br/>
/// Frame (in App): the turn of each frame, and the speed of time.<br/>
/// Escape (in App): the back key.<br/>
/// MissionArea (in App): keeps the meta area together with its panel.<br/>
/// </remarks>
public sealed partial class Main : MainBase
{
    public static Main? instance { get; private set; }

    public RunStatistics RuntimeStatisticsValues { get; } = new();
    public override GameStateFlags RuntimeStatisticsBaseValues => RuntimeStatisticsValues;

    // What the next run begins with.
    public GameMode StartingGameMode { get; set; }
    public float StartingLevelGenZPos { get; set; }
    /// <summary>0 lets the level draw a new one.</summary>
    public uint LevelGenerationSeed { get; set; }

    /// <summary>What remains in view from the menu until the level stands.</summary>
    public List<Node> LoadingScreenObjects { get; } = [];

    private static GeneralConfigsAsset? Configs => ResLoad.instance.Live()?.generalConfigsAsset;

    public ClientConfigIntValues ccIntValues { get; } = new();

    public void DestroyLoadingScreenObjects()
    {
        foreach (Node node in LoadingScreenObjects) Tools.Destroy(node);
        LoadingScreenObjects.Clear();
    }

    protected override void OnCreate()
    {
        instance = this;
        base.OnCreate();
    }
}
