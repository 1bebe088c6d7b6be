/*
 * Follows chests from the moment they are given until their prizes are shown, with the clock moved
 * by hand instead of waiting. Give adds chests to the player, the first of which takes the slot
 * and starts its time while the rest are counted by kind. Shown gathers the timer and the three
 * buttons for one comparison. However a chest is opened, OpenChest then takes the test through the
 * rewards screen and back.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class ChestsTests : IDisposable
{
    private readonly TestHost host = Start();

    private static UiCanvas_AvailableChests Screen => Manager.GetInstance<UiCanvas_AvailableChests>()!;

    private static (string Time, bool Open, bool Buy, bool Free) Shown => (Screen.ChestOpeningTimerText.Text,
        Screen.OpenNowButton.Node.Active, Screen.BuyOpenButton.Node.Active, Screen.FreeOpenButton.Node.Active);

    public void Dispose() => host.Dispose();

    /// <summary>
    /// 52 good chests are given; one lies in the slot, so 51 are counted. When it has been opened,
    /// the best chest takes its place, and the count of that kind falls from 1 to 0.
    /// </summary>
    [Fact]
    public void A_chest_waits_its_time_opens_once_and_the_best_of_the_others_follows()
    {
        host.Open<UiCanvas_AvailableChests>();
        Assert.Equal(("--:--:--", false, false, false), Shown);
        Assert.True(Screen.NoChestText.Node.ActiveInTree);
        host.GoBack();
        Give(GlobalType.Chest_Good, GlobalType.Chest_Good, GlobalType.Chest_Best, GlobalType.Chest_Better);
        for (int i = 0; i < 50; i++) Give(GlobalType.Chest_Good);
        host.Open<UiCanvas_AvailableChests>();
        // A good chest takes three hours, and a moment of them has already gone.
        Assert.Equal(("2h 59m", false, true, false), Shown);
        Assert.False(Screen.NoChestText.Node.ActiveInTree);
        Assert.Equal(("51x", "1x", "1x"),
            (Screen.GoodChestCountText.Text, Screen.BetterChestCountText.Text, Screen.BestChestCountText.Text));

        TestHost.SkipDate(TimeSpan.FromHours(3));
        // The open screen notices the new time by itself, but needs a little over a second of
        // frames for it.
        host.Run(1.1f);
        Assert.Equal(("Open now", true, false, false), Shown);
        host.TapOn(Screen.OpenNowButton.Node);
        // The tap closes this screen, so the lookup finds none before the rewards are awaited.
        Assert.Null(Screen);
        string[] prizes = OpenChest();
        Assert.NotEmpty(prizes);
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
        Assert.Equal((GlobalType.Chest_Best, 0), (Player.GetSlotChestType(0), Player.GetChestCount(GlobalType.Chest_Best)));
    }

    [Fact]
    public void Coins_open_it_earlier_and_too_few_change_nothing()
    {
        Give(GlobalType.Chest_Better);
        int price = ResLoad.instance!.generalConfigsAsset.OpenChestInstantlyCost;
        // Twice the price less one pays for a single opening and leaves price - 1, which is one
        // coin too few for the next.
        Player.userData.setInt(SaveItemId.Coins, price * 2 - 1);
        host.Open<UiCanvas_AvailableChests>();
        host.TapOn(Screen.BuyOpenButton.Node);
        Assert.Equal(price - 1, Player.CurrentCoinAmount);
        OpenChest();

        Give(GlobalType.Chest_Better);
        Player.userData.setInt(SaveItemId.Coins, price - 1);
        host.Open<UiCanvas_AvailableChests>();
        host.TapOn(Screen.BuyOpenButton.Node);
        // A refused purchase leaves the coins, the chest in its slot and its waiting time as they
        // were.
        Assert.Equal((PopupType.OutOfCoins, price - 1, GlobalType.Chest_Better, false),
            (Manager.GetInstance<UiCanvas_Popup>()!.PopupTypeSet,
            Player.CurrentCoinAmount, Player.GetSlotChestType(0), Player.IsChestReady));
    }

    [Fact]
    public void Nobody_pays_for_a_chest_whose_time_has_just_come()
    {
        Give(GlobalType.Chest_Good);
        Player.userData.setInt(SaveItemId.Coins, 10_000);
        host.Open<UiCanvas_AvailableChests>();
        // No frame runs between the skip and the click, so the screen still offers the purchase
        // although the chest is ready. The click must open it without taking coins.
        TestHost.SkipDate(TimeSpan.FromHours(3));
        Screen.BuyOpenButtonClicked();
        Assert.Equal(10_000, Player.CurrentCoinAmount);
        Assert.NotEmpty(OpenChest());
    }

    [Fact]
    public void Without_adverts_in_the_game_it_opens_for_nothing()
    {
        // Set before the screen opens, which then offers the free button.
        Settings.Features!.showAdsEnabled = false;
        Give(GlobalType.Chest_Good);
        host.Open<UiCanvas_AvailableChests>();
        host.TapOn(Screen.FreeOpenButton.Node);
        Assert.NotEmpty(OpenChest());
    }

    [Fact]
    public void Home_says_when_a_chest_can_be_opened()
    {
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, 1);
        Give(GlobalType.Chest_Good);
        // Home is shown again so that it takes in the completed mission and the new chest.
        Manager.ShowGUIPanel(PanelId.UiCanvas_Home, null);
        Image news = Manager.GetInstance<UiCanvas_Home>()!.ChestsNotificationImage;
        Assert.False(news.Node.ActiveInTree);
        TestHost.SkipDate(TimeSpan.FromHours(3));
        // Home looks for a ready chest from time to time, so the badge needs about two seconds to
        // appear.
        host.Run(2.1f);
        Assert.True(news.Node.ActiveInTree);
    }

    private static void Give(params GlobalType[] chests)
    {
        foreach (GlobalType chest in chests) Player.AddNewChest(chest, ChestGainReason.mission_reward);
    }

    /// <summary>Two taps: the chest opens, the screen closes. Answers what lay in it.</summary>
    private string[] OpenChest()
    {
        // The prizes are read between the taps, since the second tap closes the screen that holds
        // them.
        UiCanvas_MissionRewards screen = host.Await<UiCanvas_MissionRewards>();
        host.Tap(screen.Node);
        host.Run(2);
        string[] prizes = Tiles(screen.Rewards);
        host.TapOn(screen.Node);
        return prizes;
    }
}
