/*
 * Adds the events of a run to Analytics, and a static helper that packs a block's identifier and
 * its mirroring into one signed number. Identifier 12 gives -12 when LaneObjectPosMult is below 0,
 * and 12 when it is 0 or more; identifier 0 gives 0 either way, so the mirroring is lost there.
 */
namespace Game;

public sealed partial class Analytics
{
    /// <summary>Negative for a mirrored block.</summary>
    public static int GetBlockIdentifier(Block block) =>
        (int)block.MyBlockTemplate.BlockIdentifier * (block.LaneObjectPosMult < 0 ? -1 : 1);

    public void ClearRunValues() => NotYet.Say();
    public void SiteTaken(Site site) => NotYet.Say();
    public void SiteMissed(Site site) => NotYet.Say();
    /// <summary>
    /// The block may be null here and in the similar events below, but GetBlockIdentifier reads its
    /// block unchecked, so test for null before combining them.
    /// </summary>
    public void MissionGoalMissed(Block? block, Vector3 position) => NotYet.Say();
    public void MissionGoalCollected(Block? block, Vector3 position) => NotYet.Say();
    public void PowerupMissed(Block? block, int type, Vector3 position) => NotYet.Say();
    public void PowerupCollected(Block? block, int type, Vector3 position) => NotYet.Say();
    public void Stunt(Block? block, int value, Vector3 position) => NotYet.Say();
    public void RunStartClicked(PlayMode mode) => NotYet.Say();
    public void RunEnded(PlayMode mode, RunEndReason reason, string deathObstacle, int deathBlockId) => NotYet.Say();
    public void KeepRunningPopupShow(PlayMode mode, int missionGoal, int missionProgress) => NotYet.Say();
    public void KeepRunningPopupPress(PlayMode mode, KeepRunningChoice choice, int missionGoal, int missionProgress) => NotYet.Say();
}
