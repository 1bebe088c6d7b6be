/*
 * Answers requests to build the player, play effects, move coins and clear lane objects. It
 * declares no fields, and its methods read none of the controller's state. Where a caller needs an
 * object back it gets a new one or null, so the results must be checked by their type.
 */
namespace Game;

public sealed partial class LevelController
{
    /// <summary>Builds the player's character, or a copy that only stands there.</summary>
    public static Node InstantiatePlayer(CharacterType character, AccessoryType accessory, bool asPlayer) =>
        NotYet.Answer<Node>(new("Player"));

    /// <summary>
    /// Gives a step that is Done on its first run, which lets a chain of jobs go on; no pool is
    /// filled by it.
    /// </summary>
    public JobStep CreateEffectPool(EffectId effect, int poolSize, Node parent, short createInAdvance) =>
        NotYet.Answer<JobStep>(new DelegateJob(_ => JobStatus.Done));
    /// <summary>
    /// A null player is a normal result, so don't chain calls on it.
    /// </summary>
    public EffectPlayer? PlayEffect(EffectId effect, Vector3 position, Node? followTarget, LaneObject? laneObject,
        float minimumDuration, bool keepOffset) =>
        NotYet.Answer<EffectPlayer?>(null);
    public EffectPlayer? PlayEffectUnpooled(EffectId effect, Vector3 position, Node? followTarget, LaneObject? laneObject,
        float minimumDuration) =>
        NotYet.Answer<EffectPlayer?>(null);
    public void SpawnCoinsFromObject(int amount, Node source) => NotYet.Say();
    /// <summary>
    /// A new mover is made on each call for the node of the coin, so two calls for one coin give
    /// two movers.
    /// </summary>
    public LaneObjectMoveTowards FlyCoinToPosition(LaneObject coin, Vector3 target, float speed, bool correctTarget) =>
        NotYet.Answer<LaneObjectMoveTowards>(new(coin.Node));
    public void RotateAllCollectables() => NotYet.Say();
    public void CheckLettersFromBlocks(LaneObject collected) => NotYet.Say();
    public void CheckHidableCollectablesVisibility(Node? excluded) => NotYet.Say();
    public void ResetPowerUpLimits() => NotYet.Say();

    public LaneObject?[]? GetLaneObjectsInRange(float cutOffZ) => NotYet.Answer<LaneObject?[]?>(null);
    public bool DisableLaneObjectsInCurrentBlock(float cutOffZ, bool flyOff, bool force) => NotYet.Answer(false);
    /// <summary>
    /// Returns nothing to wait on, unlike the version above, which gives a bool.
    /// </summary>
    public void DisableLaneObjectsInCurrentBlockAsync(float cutOffZ, bool flyOff, bool force, bool allowMoveToSafeLane) => NotYet.Say();
    public void ClearFlyingLaneObjects() => NotYet.Say();
    /// <summary>
    /// Accepts a null block, as does the method below.
    /// </summary>
    public void ShowStuntJumpTip(Block? block) => NotYet.Say();
    public void AddArrowsToStuntLanes(Block? block) => NotYet.Say();
}
