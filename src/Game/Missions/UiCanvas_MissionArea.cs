/*
 * Panel of the mission area, which holds the stamp card that StampCardVisible concerns.
 */
namespace Game;

public sealed partial class UiCanvas_MissionArea : GUIPanel
{
    public StampCard StampCard = null!;

    public void UpdateResourceView() => NotYet.Say();
    public void StampCardVisible(bool visible, bool newStamp) => NotYet.Say();
}
