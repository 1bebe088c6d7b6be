/*
 * Opens chests on the mission reward screen inside a started game and checks three things: what is
 * drawn, what is paid and when. The screen gets its chest in three ways: contents handed over for
 * display only, the chest waiting in the player's slot, or the reward of a completed mission. In
 * each case a click opens the chest and the reward tiles appear only as time runs on, so the tests
 * alternate clicks with host.Run. Payment is read from Player, the display from the tiles.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class ChestTests
{
    /// <summary>
    /// Four values go in, but the test below expects three tiles, and neither of the two amounts of
    /// 2 is printed as "x2".
    /// </summary>
    private static readonly Structs.Value[] contents =
    [
        new(GlobalType.Currency_Coins, 1200), new(GlobalType.Currency_Energy, 2), new(GlobalType.Reward_UnlockSite, 2),
        new(GlobalType.Reward_UnlockCharacter, 4),
    ];

    [Theory]
    [InlineData(GlobalType.Chest_Good)]
    [InlineData(GlobalType.Reserved_Chest_2)]               // has no model
    public void A_chest_that_is_already_the_players_shows_what_it_held_and_gives_nothing_more(GlobalType type)
    {
        using TestHost host = Start();
        ResLoad.instance!.generalConfigsAsset.BooleanFlags |= GeneralConfigFlags.TightEnergy;
        // Read before the screen opens, so a payment at any later moment would show up in the
        // comparison below.
        int coins = Player.CurrentCoinAmount;
        UiCanvas_MissionRewards screen =
            host.Open<UiCanvas_MissionRewards>(UiCanvas_MissionRewards.GetArgs(MissionRewardsKind.ExtraChest, type, contents));
        // The tiles come only after the first tap.
        Assert.Empty(Tiles(screen.Rewards));
        host.Tap(screen.Node);
        // Further taps do not hurry it.
        screen.PanelClicked();
        host.Run(2);
        Assert.Equal(["x1200", "", "x4"], Tiles(screen.Rewards));
        Assert.Equal(coins, Player.CurrentCoinAmount);

        // The nodes are kept from the time the screen is open. The check below then asks whether
        // these very cameras are gone after closing.
        Node[] cameras = [screen.Stage.PanelCamera, screen.Stage.ModelCamera];
        host.Tap(screen.Node);
        // What it has hidden comes back gently, as it once came.
        CanvasGroup home = Manager.GetInstance<UiCanvas_Home>()!.ResizableContent!.Node.Get<CanvasGroup>()!;
        // Right after the closing tap the home screen is still partly transparent; once time has
        // run it must have reached 1.
        Assert.True(home.Alpha < 1);
        host.Run(1);
        Assert.Equal(1, home.Alpha);
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
        Assert.Equal((true, true, true, UIBackgroundType.None), (cameras[0] == null, cameras[1] == null, Bar.EnergyHolder.Node.Active,
            Manager.GetCurrentBackground()));
    }

    [Fact]
    public void A_chest_in_its_slot_is_paid_once_and_only_when_its_time_has_come()
    {
        using TestHost host = Start();
        Player.AddNewChest(GlobalType.Chest_Best, ChestGainReason.mission_reward);
        // The chest's time is not up yet, so the click brings no tiles and the chest stays in slot
        // 0.
        Assert.Empty(Open(host, wait: 2));
        Assert.Equal(GlobalType.Chest_Best, Player.GetSlotChestType(0));
        // It looks like the one that waited.
        Node look = ResLoadBase.LoadBundleAsset<Node>("Prefabs/Misc/Chests/Chest_Best", ".prefab", 0)!;
        Assert.Equal(Box(look), Box(Scenes.First<SlotChest>()!.Node));

        // The same ready chest is now opened twice. Closed 0.5 after the click, it is still in its
        // slot; given 2, it is shown and the slot is emptied.
        Player.SkipChestTimer();
        Open(host, wait: 0.5f);
        Manager.CloseGUIPanel(PanelId.UiCanvas_MissionRewards, true, false);
        host.Run(2);
        // Nobody saw it open.
        Assert.Equal(GlobalType.Chest_Best, Player.GetSlotChestType(0));
        Assert.NotEmpty(Open(host, wait: 2));
        Assert.Equal(GlobalType.None, Player.GetSlotChestType(0));
        // With the slot empty, the same steps bring nothing, so the chest cannot pay a second
        // time.
        Assert.Empty(Open(host, wait: 2));
    }

    [Fact]
    public void The_chest_of_a_mission_fills_a_second_row()
    {
        using TestHost host = Start();
        // Seven different types make seven tiles, which is more than the first row takes: five go
        // there and two into the second row.
        GlobalType[] types = [GlobalType.Currency_Coins, GlobalType.Resource_Wood, GlobalType.Resource_Wire, GlobalType.Resource_Bricks,
            GlobalType.Resource_Metal, GlobalType.Resource_Electronics, GlobalType.Currency_TokenMagnet];
        ResLoad.instance!.currenciesAsset.Chests[0] = new Chest
        {
            ChestType = GlobalType.Chest_Good, ChestPredefinedRewards = [.. types.Select(type => new Structs.Value(type, 3))],
        };
        // Mission 0 now brings the chest set up above. Its completion is counted but not its
        // claim, so the reward is still open when the screen is set up.
        ResLoad.instance.missionsAsset.Missions[0].MissionRewards[0].TargetRewards = [new() { RewardType = GlobalType.Chest_Good }];
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, 1);
        Player.loadMissions();
        int wood = Player.userData.getInt(SaveItemId.Resource_Wood);
        UiCanvas_MissionRewards screen = (UiCanvas_MissionRewards)Manager.ShowGUIPanel(PanelId.UiCanvas_MissionRewards, null)!;
        screen.Setup(MissionRewardsKind.CompletedMission, GlobalType.Chest_Good, null);
        host.Run(0.5f);
        screen.PanelClicked();
        host.Run(2);
        // Each type was given with amount 3, so wood must rise by exactly 3 and one mission must
        // be claimed.
        Assert.Equal((5, 2), (Tiles(screen.Rewards).Length, Tiles(screen.Rewards_2).Length));
        Assert.Equal((1, wood + 3), (Player.GetClaimedMissionsCount(), Player.userData.getInt(SaveItemId.Resource_Wood)));
    }

    [Fact]
    public void All_that_a_chest_holds_is_seen()
    {
        using TestHost host = Start();
        // Casting a range of numbers relies on the five resources following one another in
        // GlobalType from Resource_Wood on. With coins and the token that makes seven values.
        Structs.Value[] full = [.. Enumerable.Range((int)GlobalType.Resource_Wood, 5).Select(type => new Structs.Value((GlobalType)type, 9)),
            new(GlobalType.Currency_Coins, 300), new(GlobalType.Currency_CharacterToken, 1)];
        UiCanvas_MissionRewards screen = host.Open<UiCanvas_MissionRewards>(
            UiCanvas_MissionRewards.GetArgs(MissionRewardsKind.ExtraChest, GlobalType.Chest_Best, full));
        screen.PanelClicked();
        host.Run(2);
        // Collected below the whole screen and not from one row, so the count holds however the
        // tiles are split between rows.
        List<RewardTemplate> tiles = [];
        screen.Node.GetAllBelow(tiles);
        Assert.Equal(full.Length, tiles.Count);
        // A tile closer than 61 pixels to the left or right edge counts as not fully seen.
        Assert.All(tiles, tile => Assert.InRange(TestHost.PixelOf(tile.Node).X, 61, Screen.Width - 61));
    }

    /// <summary>
    /// A chest's look is judged by the mesh of its Body/Box child, so prefabs compared here must
    /// keep these two names.
    /// </summary>
    private static Mesh? Box(Node chest) => chest.Child("Body")!.Child("Box")!.Get<MeshFilter>()!.Mesh;

    /// <summary>
    /// Shows the reward screen for the slot chest, clicks it and returns the tile texts found after
    /// the given wait. The wait decides how far the opening gets: 0.5 ends before the slot is
    /// emptied, 2 after it.
    /// </summary>
    private static string[] Open(TestHost host, float wait)
    {
        // A screen left by an earlier call is closed first, so each call starts with an unopened
        // chest.
        if (Manager.GetInstance<UiCanvas_MissionRewards>().Live() is { } open) Manager.CloseGUIPanel(open.id, true, false);
        UiCanvas_MissionRewards screen = (UiCanvas_MissionRewards)Manager.ShowGUIPanel(PanelId.UiCanvas_MissionRewards, null)!;
        // No type and no contents are passed: what is opened depends on the player's slot.
        screen.Setup(MissionRewardsKind.SlotChest, GlobalType.None, null);
        host.Run(0.5f);
        screen.PanelClicked();
        host.Run(wait);
        return Tiles(screen.Rewards);
    }
}
