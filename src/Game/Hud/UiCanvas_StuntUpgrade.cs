/*
 * Takes the upgrade of one stunt.
 */
namespace Game;

public sealed partial class UiCanvas_StuntUpgrade : GUIPanel
{
    /// <summary>
    /// Here character comes first and missionType last.
    /// </summary>
    public static object?[] GetArgs(int character, int stunt, int missionType) => [character, stunt, missionType];

    public void UpgradeStunt() => NotYet.Say();
}
