using System.Text;

namespace Game;

public sealed partial class LevelController
{
    /// <summary>How far the start of the run has come; see <see cref="StartStep"/>.</summary>
    public int InitializeState { get; set; }
    public RoutineHandle InitializeRoutineHandle { get; set; }
    public bool InitializeDone => InitializeState >= StartStep.Running;
    /// <summary>The runner has left the station, or has landed where the run begins.</summary>
    public bool HasArrived => InitializeState >= StartStep.Arrived;

    public SiteMask unlockedSitesFlag { get; set; }
    public MissionObject? missionObject { get; set; }
    public List<string> MissionPrefabPaths { get; set; } = [];
    public MeshCombinerTamo MyMeshCombiner { get; set; } = null!;
    public Node BlockPrefab { get; set; } = null!;
    /// <summary>The frame rates of the run, for its report.</summary>
    public StringBuilder averageFpsString { get; set; } = new();

    internal IEnumerator<Wait> CreateInitializeRoutine(SiteTemplate? testSite) => new LevelInitializeRoutine(this, testSite).Run();
}
