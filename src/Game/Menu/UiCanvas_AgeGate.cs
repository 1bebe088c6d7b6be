/*
 * The age gate panel; its single argument, boxed as AgeGateViewType, selects the view.
 */
namespace Game;

public sealed partial class UiCanvas_AgeGate : GUIPanel
{
    public static object?[] GetArgs(AgeGateViewType viewType) => [viewType];

    public void PlayClicked() => NotYet.Say();
    public void AcceptClicked() => NotYet.Say();
    public void DenyClicked() => NotYet.Say();
}
