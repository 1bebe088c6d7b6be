/*
 * Covers the change from one site to another, by ramp or by wormhole, with a flag that tells
 * whether one is under way. The routines come from NotYet.Routine, and nothing here sets the flag.
 */
namespace Game;

public sealed partial class BasicRunnerController
{
    public bool LaneHeightChangeInProgress { get; set; }
    /// <summary>
    /// Worked out from the flag on each read, so the two cannot disagree.
    /// </summary>
    public bool IsLaneHeightChangeInProgress => LaneHeightChangeInProgress;

    public void EnteredLayerChanger(Lane lane, Site targetSite, int customValue, float edgeZ, LaneObject laneObject) => NotYet.Say();
    internal Node? FindVisibilityBlocker(Block block) => NotYet.Answer<Node?>(null);
    /// <summary>Runs up or down a ramp into another site.</summary>
    internal IEnumerator<Wait> PerformLaneHeightChange(Site targetSite, Lane targetLane, float height, float length, float edgeZPosition,
        LaneObject laneObject) =>
        NotYet.Routine();
    internal IEnumerator<Wait> TeleportThroughWormhole(Site targetSite, Lane lane, LaneObject laneObject) => NotYet.Routine();
}
