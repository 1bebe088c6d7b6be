namespace Game;

/// <summary>Leads the game through its states and keeps what outlives a run.</summary>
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
