/*
 * Deals with lane objects that have to leave the road, and keeps those still flying off in a list
 * of their own.
 */
namespace Game;

public sealed partial class LevelController
{
    public List<LaneObject> laneObjectsFlyingOff { get; set; } = [];

    /// <summary>
    /// The array may be null and so may its entries; check both before walking it.
    /// </summary>
    public LaneObject?[]? GetLaneObjectsInRange(float cutOffZ) => NotYet.Answer<LaneObject?[]?>(null);
    public bool DisableLaneObjectsInCurrentBlock(float cutOffZ, bool flyOff, bool force) => NotYet.Answer(false);
    public void DisableLaneObjectsInCurrentBlockAsync(float cutOffZ, bool flyOff, bool force, bool allowMoveToSafeLane) => NotYet.Say();
    internal IEnumerator<Wait> DisableLaneObjectsAsync(LaneObject?[]? laneObjects, float cutOffZ, bool flyOff, bool force,
        bool allowMoveToSafeLane) =>
        NotYet.Routine();
    public void ClearFlyingLaneObjects() => NotYet.Say();
}
