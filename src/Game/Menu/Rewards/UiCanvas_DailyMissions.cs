/*
 * The daily missions panel; a mission is addressed by its slot number.
 */
namespace Game;

public sealed partial class UiCanvas_DailyMissions : GUIPanel
{
    public void SkipDailyMission(int slot) => NotYet.Say();
}
