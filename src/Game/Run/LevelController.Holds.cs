/*
 * Holds the state that makes road building wait, mainly around junctions. The limit starts at
 * negative infinity, so any finite player position is beyond it and nothing is held at first.
 */
namespace Game;

public sealed partial class LevelController
{
    /// <summary>No road is built until the player is beyond this z.</summary>
    public float BlockGenerationOnHoldUntil { get; set; } = float.NegativeInfinity;
    public bool RotatingWithJunction { get; set; }
    public Site nextOptionalSiteEntrance { get; set; }

    /// <summary>
    /// This and the next query are static, so they can be asked without a controller.
    /// </summary>
    public static bool WaitingToEnterJunction => NotYet.Answer(false);
    public static bool WaitingToEnterJunctionNoActiveCheck => NotYet.Answer(false);
    public bool AllBlocksActivated => NotYet.Answer(true);
    public void JunctionEntered(GlobalType trigger, BlockPromise junction, Site targetSite) => NotYet.Say();
    public void ExitingBlockBecauseOfTransition(Block? block) => NotYet.Say();
}
