/*
 * Holds the alternative routes of a junction; its methods take a MovementDirection to say which
 * route is meant.
 */
namespace Game;

public sealed partial class BlockJunction
{
    /// <summary>
    /// Empty rather than null by default, so a loop over the routes of a plain junction simply does
    /// nothing.
    /// </summary>
    public JunctionRoute[] AlternativeRoutes = [];

    public BlockStatus GetRouteStatus(MovementDirection direction) => NotYet.Answer<BlockStatus>(default);
    public float GetRouteAngle(MovementDirection direction) => NotYet.Answer(0f);
    public float GetRouteStartZ(MovementDirection direction) => NotYet.Answer(0f);
    public float GetRouteEndX(MovementDirection direction) => NotYet.Answer(0f);
    public float GetRouteBlockGenY(MovementDirection direction) => NotYet.Answer(0f);
    public void SetRouteBlockGenY(MovementDirection direction, float y) => NotYet.Say();
    public void AdvanceRoute(MovementDirection direction, float distance) => NotYet.Say();
    public float EnterRoute(MovementDirection direction) => NotYet.Answer(0f);
}
