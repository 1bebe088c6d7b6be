/*
 * Mission panel, set up for one mission by its index.
 */
namespace Game;

public sealed partial class UiCanvas_Missions : GUIPanel
{
    public void SetupPanel(int missionIndex) => NotYet.Say();
    public void ButtonStartMissionClicked() => NotYet.Say();
}
