/*
 * Packs the reward panel's arguments; GetArgs keeps the order of Setup's parameters, and the
 * rewards may be null.
 */
namespace Game;

public sealed partial class UiCanvas_MissionRewards : GUIPanel
{
    public static object?[] GetArgs(MissionRewardsKind kind, GlobalType chestType, Structs.Value[]? rewards) => [kind, chestType, rewards];

    public void Setup(MissionRewardsKind kind, GlobalType chestType, Structs.Value[]? rewards) => NotYet.Say();
    public void PanelClicked() => NotYet.Say();
    public void ShowAndClaimRewards() => NotYet.Say();
}
