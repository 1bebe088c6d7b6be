/*
 * Older mission area panel, with its own StampCardVisible switch.
 */
namespace Game;

public sealed partial class UiCanvas_MissionAreaOld : GUIPanel
{
    public void StampCardVisible(bool visible, bool newStamp) => NotYet.Say();
}
