/*
 * Packs the two flags of the target panel, keepOpen first.
 */
namespace Game;

public sealed partial class UiCanvas_MissionTargetReched : GUIPanel
{
    public static object?[] GetArgs(bool keepOpen, bool missionComplete) => [keepOpen, missionComplete];

    public void MissionCompleted() => NotYet.Say();
}
