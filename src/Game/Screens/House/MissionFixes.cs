namespace Game;

/// <summary>
/// The clockmaker's house on its hill, as far as the player has repaired it. It lives for as long as its screen is open: whatever
/// ends a show early, the next visit begins with what was paid for.
/// </summary>
public sealed partial class MissionFixes : Component
{
    /// <summary>With so many repairs done the ground over the basement stands open.</summary>
    private const int BasementOpensAt = 8;
    private const string AreaTemplate = "Prefabs/Menu/MissionArea";

    public static MissionFixes? instance { get; private set; }

    public Node? BuildDustParticleEffect;
    public Vector3 ParticleEffectOffset;
    /// <summary>The list of repairs; the loader's own when none is set.</summary>
    public MissionFixesAsset? MissionFixesAsset;
    /// <summary>Fixables stand below the first.</summary>
    public Node[] FixingPositions = [];
    /// <summary>Repairables and their effects stand below it.</summary>
    public Node RepairablesPosition = null!;
    /// <summary>The ground, which opens over the basement.</summary>
    public RepairableObject groundAnimator = null!;

    /// <summary>The stamp card waits to be shown.</summary>
    public bool ShowCard { get; set; }
    /// <summary>All that has been placed so far.</summary>
    public Dictionary<RepairableType, RepairableEntry> Repairs { get; } = [];

    private static DataHandler Data => DataHandler.instance!;
    private static CameraController Cameras => CameraController.instance!;
    private static GUIPanelBase? Screen => GUIPanels.instance.Live()?.GetInstance(PanelId.UiCanvas_MissionArea);
    private RepairableLevel[] Levels => MissionFixesAsset!.RepairableLevels;
    /// <summary>The pieces that stand there now.</summary>
    private RepairTarget[] LevelActions => Levels[Math.Min(Data.GetMissionFixedDoneCount(), Levels.Length - 1)].LevelActions;

    /// <summary>Reads what <see cref="Open"/> needs, without holding up the picture.</summary>
    public static IEnumerator<Wait> Load()
    {
        List<BundleLoadRequest> loads = [ResLoadBase.LoadBundleAssetAsync(AreaTemplate, ".prefab", bundleIndex: 0, 1)];
        RepairableLevel[] levels = ResLoad.instance!.MissionFixesAsset.RepairableLevels;
        foreach (RepairTarget target in levels[Math.Min(Data.GetMissionFixedDoneCount(), levels.Length - 1)].LevelActions)
            loads.Add(ResLoad.GetRepairableObjectAsync(target.RepairableType));
        foreach (BundleLoadRequest load in loads)
            while (!load.IsDone) yield return Wait.NextFrame;
    }

    /// <summary>Places the area behind the station, unless it is there.</summary>
    public static MissionFixes Open()
    {
        if (instance.Live() is MissionFixes open) return open;
        SceneDissolve.Begin();
        Node template = ResLoadBase.LoadNeededAsset<Node>(AreaTemplate, ".prefab", bundleIndex: 0)!;
        template.Copy();
        return instance!;
    }

    /// <summary>Buys the next repair and shows it. False when the player cannot pay or nothing is left to do.</summary>
    public bool TryToDoRepairs()
    {
        if (!Data.TryToBuyNextRepairablesLevel()) return false;
        // What has been paid for outlives whatever happens during the show.
        Data.SaveInBackground();
        int done = Data.GetMissionFixedDoneCount();
        RepairableObject? disappearing = null;
        foreach (RepairTarget before in Levels[done - 1].LevelActions)
            if (Repairs.TryGetValue(before.RepairableType, out RepairableEntry? entry)
                && entry.Instance.Live() is { HasDisappearAnim: true } old)
                disappearing = old;
        bool moreToCome = done < Levels.Length;
        CheckRepairablesAnims(moreToCome, disappearing);
        UpdateFixables(done);
        if (!moreToCome)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, "Last upgrade");
            Run(EndSequenceRoutine());
        }
        return true;
    }

    /// <summary>Brings the area to the state of the repairs done. True when something is being built before the player's eyes.</summary>
    public bool CheckRepairables(bool animateNew, RepairableObject? disappearing)
    {
        foreach (RepairableEntry entry in Repairs.Values)
            if (entry.Instance.Live() is { IsPlayingIdleLoop: false } placed && placed != disappearing) placed.Node.Active = false;

        bool isBuilding = false;
        foreach (RepairTarget target in LevelActions)
        {
            bool show = target.RepairAction == RepairActionType.Show;
            if (!Repairs.TryGetValue(target.RepairableType, out RepairableEntry? entry))
            {
                if (!show) continue;
                entry = Place(target.RepairableType);
                if (animateNew)
                {
                    isBuilding = true;
                    PlayNewBuildSequence(entry.Instance, disappearing);
                    continue;
                }
                entry.Instance.AppearInstantly();
                if (Data.GetMissionFixedDoneCount() >= Levels.Length) entry.Instance.SetPoweredUp();
            }
            if (!isBuilding && entry.Instance != null) entry.Instance.Node.Active = show;
        }
        return isBuilding;
    }

    public void CheckRepairablesAnims(bool animateNew, RepairableObject? disappearing)
    {
        if (!CheckRepairables(animateNew, disappearing) && Screen.Live()?.Node.Get<FadingPart>().Live() is { } screen) screen.Show(true);
    }

    /// <summary>Shows the house or what lies below it. True when the view goes down from the house.</summary>
    public bool CheckMetaCamera()
    {
        int done = Data.GetMissionFixedDoneCount();
        if (done < BasementOpensAt || done >= Levels.Length)
        {
            Cameras.ActivateMetaSurfaceCamera();
            return false;
        }
        bool goesDown = Cameras.ActiveCamera == Cameras.menuCameras.MetaSurface;
        Cameras.ActivateMetaBasementCamera();
        return goesDown;
    }

    protected override void OnCreate()
    {
        instance = this;
        if (MissionFixesAsset == null) MissionFixesAsset = ResLoad.instance!.MissionFixesAsset;
        knownFixesDoneCount = Data.GetMissionFixedDoneCount();
        if (Data.GetCompletedMissionsCount() != Data.GetClaimedMissionsCount()) ShowCard = true;
    }

    protected override void OnStart()
    {
        CheckMetaCamera();
        if (Data.GetMissionFixedDoneCount() >= BasementOpensAt) groundAnimator.AppearInstantly();
        StartFixables();
    }

    protected override void OnDestroy()
    {
        if (instance == this) instance = null;
    }

    private RepairableEntry Place(RepairableType type)
    {
        Node template = ResLoad.GetRepairableObject(type)!;
        Node copy = template.Copy(RepairablesPosition.Position, Quaternion.Identity, RepairablesPosition);
        return Repairs[type] = new RepairableEntry { Enabled = true, RepairableType = type, Instance = copy.Get<RepairableObject>()! };
    }
}
