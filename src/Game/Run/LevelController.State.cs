/*
 * Holds the shared state of a run: cameras, player, game mode, end of run, pools, random
 * generators and the job queue. InitializeState tells how far the start has come, and
 * InitializeDone is derived from it. Several references are declared with null!, which only quiets
 * the compiler: they are null until set, so use them after the start has assigned them.
 */
using System.Text;

namespace Game;

public sealed partial class LevelController
{
    /// <summary>
    /// May be null, and is typed so, unlike the dollies below.
    /// </summary>
    public Node? MainCamera { get; set; }
    public TargetFollower RunningCameraDolly { get; set; } = null!;
    public SimpleTargetFollower TransitionCameraDolly { get; set; } = null!;
    public MainCharacterController MainCharacterController { get; set; } = null!;
    public MissionObject? missionObject { get; set; }
    public List<string> MissionPrefabPaths { get; set; } = [];
    public GameMode CurrentGameMode { get; set; }
    /// <summary>
    /// With negative infinity the time since then is infinite, so a check for a minimum pause
    /// passes the first time.
    /// </summary>
    public float timeLastInSuperHero { get; set; } = float.NegativeInfinity;
    public float timeLastTeleport { get; set; } = float.NegativeInfinity;
    public bool RunEnding { get; set; }
    public bool RunEndingFlashActive { get; set; }
    public string reasonOfDeath { get; set; } = "";
    public Vector3 reasonOfDeathOffset { get; set; }
    public List<LaneObject> laneObjectsFlyingOff { get; set; } = [];
    public SiteMask unlockedSitesFlag { get; set; }

    /// <summary>How far the start of the run has come; above 9999 it is running.</summary>
    public int InitializeState { get; set; }
    public RoutineHandle InitializeRoutineHandle { get; set; }
    /// <summary>
    /// 9999 is not yet done, 10000 is.
    /// </summary>
    public bool InitializeDone => InitializeState > 9999;

    public Material? CoinMaterial { get; set; }
    public Material? CoinMaterial10x { get; set; }
    public Texture? DefaultCoinTex { get; set; }
    /// <summary>By effect number.</summary>
    public ObjectPool?[] EffectPools { get; set; } = [];
    /// <summary>Parent of the pooled effects.</summary>
    public Node goEffects { get; set; } = null!;
    public Dictionary<LaneObjectType, ObjectPool> DictObjectPools { get; set; } = [];
    public PowerupSpawnLimit[] PowerupSpawnLimits { get; set; } = [];
    /// <summary>
    /// Indexed by the number of a RandomStream, so it must be filled before RandomInt is called;
    /// the empty start makes any lookup throw.
    /// </summary>
    public MTRandom[] randGens { get; set; } = [];
    public MeshCombinerTamo MyMeshCombiner { get; set; } = null!;
    /// <summary>
    /// Exists from construction, so jobs can be queued before the start is done.
    /// </summary>
    public JobQueue MyJobQueue { get; set; } = new();
    public Node BlockPrefab { get; set; } = null!;

    /// <summary>The frame rates of the run, for its report.</summary>
    public StringBuilder averageFpsString { get; set; } = new();
}
