/*
 * Takes the two answers to a request for a rating.
 */
namespace Game;

public sealed partial class UiCanvas_RateMe : GUIPanel
{
    public void RateMeYesClicked() => NotYet.Say();
    public void RateMeNoClicked() => NotYet.Say();
}
