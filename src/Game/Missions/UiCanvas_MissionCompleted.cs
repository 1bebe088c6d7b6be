/*
 * Panel for a completed mission, with handlers for its clicks.
 */
namespace Game;

public sealed partial class UiCanvas_MissionCompleted : GUIPanel
{
    public void ButtonMissionCompleted() => NotYet.Say();
    public void PanelClicked() => NotYet.Say();
}
