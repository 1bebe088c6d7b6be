namespace Game;

/// <summary>Shows in the meta area what the player has repaired.</summary>
public sealed partial class MissionFixes : Component
{
    public static MissionFixes? instance { get; private set; }

    public Node? BuildDustParticleEffect;
    public Vector3 ParticleEffectOffset;
    /// <summary>The loader's own when none is set.</summary>
    public MissionFixesAsset? MissionFixesAsset;
    /// <summary>Fixables stand below the first.</summary>
    public Node[] FixingPositions = [];
    /// <summary>Repairables and their effects stand below it.</summary>
    public Node RepairablesPosition = null!;
    /// <summary>The ground, which opens over the basement.</summary>
    public RepairableObject groundAnimator = null!;

    /// <summary>The stamp card waits to be shown.</summary>
    public bool ShowCard { get; set; }

    public bool TryToDoRepairs() => NotYet.Answer(false);
    public bool CheckRepairables(bool animateNew, RepairableObject? disappearing) => NotYet.Answer(false);
    public void CheckRepairablesAnims(bool animateNew, RepairableObject? disappearing) => NotYet.Say();
    public bool CheckMetaCamera() => NotYet.Answer(false);
    public void PlayNewBuildSequence(RepairableObject appearing, RepairableObject? disappearing) => NotYet.Say();
    public EffectPlayer? PlayRepairableEffect(RepairEffect effect, RepairableObject repairable) => NotYet.Answer<EffectPlayer?>(null);
    public void StampCardClosed() => NotYet.Say();
    public void TestFixes() => NotYet.Say();

    protected override void OnCreate() => instance = this;
}
