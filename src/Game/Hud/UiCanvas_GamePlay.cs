/*
 * Offers the display's general effects: an indicator for a power-up, a flash of colour and objects
 * that fly to a place on the canvas.
 */
namespace Game;

/// <summary>What the player sees over the world while he runs.</summary>
public sealed partial class UiCanvas_GamePlay : GUIPanel
{
    /// <summary>
    /// The answer can be null, so check it.
    /// </summary>
    public Node? AddPowerUpIndicator(SpriteId icon) => NotYet.Answer<Node?>(null);
    public void SetFlashColor(Color color) => NotYet.Say();
    public void FlyObjectToPosition(Node objectToFly, UiRect targetRect, bool allowChangingParent, bool viewportPosition,
        Vector3 startPositionOffset, float startPositionOffsetDuration, FlightCurveType flightCurve, bool useDummyObject,
        bool destroyAtEnd) =>
        NotYet.Say();
}
