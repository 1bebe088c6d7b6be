namespace Varnel.Base;

// Who plays, and the state of his run.
public abstract partial class MainBase
{
    /// <summary>The executer that everybody uses.</summary>
    public SkillExecuter skillExecuter = null!;
    /// <summary>An executer whose skills go on when a run is left.</summary>
    public SkillExecuter skillExecuterNoKill = null!;

    /// <summary>Who is playing, once the database has started.</summary>
    public static AccountRow account { get; set; } = null!;

    /// <summary>The player's data, there as soon as the first scene that has them.</summary>
    public static UserData UserDataInstance => DataHandler.instance!.userData;

    public MTRandom RandomGenerator { get; set; } = new((uint)Tools.getSecondsSinceEpoch());
    public abstract GameStateFlags RuntimeStatisticsBaseValues { get; }

    /// <summary>The clock of the run is on.</summary>
    public bool GameStartTiming { get; set; }
    /// <summary>Seconds of the run.</summary>
    public float GameTime { get; set; }
    /// <summary>The run went on after a death.</summary>
    public bool IsResurrection { get; set; }
    /// <summary>How the last run was started, for the reports.</summary>
    public string GameStartType { get; set; } = "";

    public bool runValueCleanOngoing { get; protected set; }
    /// <summary>A pause of the window only saves.</summary>
    public bool _ignoreApplicationPause { get; set; }

    // How often the system has said in this session that memory runs short, and when last. Desktop systems don't say so: no effect.
    public int onLowMemoryCount { get; set; }
    public float onLowMemoryTime { get; set; }

    public partial void SetGameState(GameState state);

    /// <summary>Leaves for the run that the statistics describe.</summary>
    public partial void loadLevel();

    /// <summary>The way into a run has failed somewhere.</summary>
    protected internal abstract void ReturnFromFailedStart();

    /// <summary>What the back key does.</summary>
    public virtual void HandleEscapeButton() { }

    protected override void OnCreate()
    {
        current = this;
        RecordMainThread();
        // What comes with this object stays for all scenes.
        foreach (Node root in Scenes.Roots) root.Persistent = true;
        Node.Add<DebugWindow>();
    }
}
