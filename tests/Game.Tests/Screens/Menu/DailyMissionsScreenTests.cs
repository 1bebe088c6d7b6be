/*
 * Plays through the three daily missions on their screen: one is skipped and replaced after an
 * hour, then all are completed for a chest. The local function Row reads the variable screen at
 * each call, so it follows the panel that is opened the second time.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class DailyMissionsScreenTests
{
    [Fact]
    public void All_three_bring_a_chest_once_and_a_skipped_one_comes_back_as_another()
    {
        using TestHost host = Start();
        UiCanvas_DailyMissions screen = host.Open<UiCanvas_DailyMissions>();
        int missionBefore = Player.userData.getInt(SaveItemId.DailyMission_Medium_Index);
        // Row 1 is the medium mission. Skipping it starts a wait of one hour and leaves the first
        // row free to be skipped.
        host.TapOn(Row(1).CancelMissionImage.Node);
        Assert.Equal(("New challenge in", "1h ", true), (Row(1).MissionDescriptionText.Text,
            Row(1).MissionProgressText.Text, Row(0).CancelMissionImage.Node.Active));
        TestHost.SkipDate(TimeSpan.FromHours(1));
        host.GoBack();
        screen = host.Open<UiCanvas_DailyMissions>();
        Assert.NotEqual(missionBefore, Player.userData.getInt(SaveItemId.DailyMission_Medium_Index));
        Assert.StartsWith("0/", Row(1).MissionProgressText.Text, StringComparison.Ordinal);

        for (int slot = 0; slot < 3; slot++)
        {
            Assert.False(screen.OpenChestsPanelInputListener.Enabled);
            Player.UpdateDailyMissionProgress(slot, 100000, true, DailyMissionType.None, 0);
            // Updating twice would hand out a second chest if the reward were not remembered. That
            // chest would show as a count of 1 beside the one in the slot.
            for (int i = 0; i < 2; i++) screen.updateUI(PanelUpdateKind.Everything);
        }
        Assert.Equal((GlobalType.Chest_Best, 0), (Player.GetSlotChestType(0), Player.GetChestCount(GlobalType.Chest_Best)));
        host.TapOn(screen.OpenChestsPanelInputListener.Node);
        host.Await<UiCanvas_AvailableChests>();
        host.GoBack();
        host.GoBack();
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));

        DailyMissionTemplate Row(int slot) => screen.DailyMissionsLayout.Node.Child(slot).Get<DailyMissionTemplate>()!;
    }
}
