/*
 * Checks the shop, its timed gift and its special offers, from the click to the coins, the popup
 * and the chosen character. The tests change the configuration in memory before they open the
 * panel that reads it, and move the clock with SkipDate instead of waiting. Clicks are often sent
 * twice or straight to the panel's method, to show that a reward is given once even when the
 * button is not what stops it.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

public sealed class ShopTests : IDisposable
{
    private readonly StringWriter log = new();
    private readonly TestHost host;

    private static GeneralConfigsAsset Configs => ResLoad.instance!.generalConfigsAsset;
    private static UiCanvas_Shop Shop => Manager.GetInstance<UiCanvas_Shop>()!;

    public ShopTests() => host = Start(log);

    public void Dispose() => host.Dispose();

    [Fact]
    public void The_gift_can_be_had_once_when_its_time_has_come()
    {
        // With a single gift left it is certain which one the card offers.
        Configs.shop.PossibleFreeItems = Configs.shop.PossibleFreeItems[..1];
        ShopItem gift = Configs.shop.PossibleFreeItems[0];
        host.Open<UiCanvas_Shop>();
        ShopItemTemplate card = Cards().Single(card => card.freeItem);
        Assert.Equal(("Opens in 23h 59m", false), (card.TimerLayoutText.Text, card.BuyButton.Enabled));
        TestHost.SkipDate(TimeSpan.FromHours(gift.availabilityInHours));
        // A little more than a second, so that a card that looks at the time once a second has
        // noticed the new date.
        host.Run(1.1f);
        int coins = Player.CurrentCoinAmount;
        // No frame passes between the two clicks, yet the coins below grow by one gift only.
        for (int i = 0; i < 2; i++) Shop.FreeItem_Clicked("");
        host.Run(1.1f);
        Assert.Equal((coins + gift.itemValues[0].Amount, NumberText.Times(gift.itemValues[0].Amount), false),
            (Player.CurrentCoinAmount, Addon!.BottomText!.Text, card.BuyButton.Enabled));
        host.TapOn(Addon.OKButton!.Node);
        TestHost.SkipDate(TimeSpan.FromHours(gift.availabilityInHours));
        host.Run(1.1f);
        Shop.FreeItem_Clicked("");
        // The gift taken before has started a new wait, and after that wait it is paid a second
        // time.
        Assert.Equal(coins + 2 * gift.itemValues[0].Amount, Player.CurrentCoinAmount);
        host.Run(1.1f);
        host.TapOn(Addon.OKButton!.Node);
        host.GoBack();
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
        Assert.True(Bar.EnergyHolder.Node.ActiveInTree);
    }

    [Fact]
    public void What_stands_in_the_list_wrongly_is_left_out_and_everything_else_gives_itself()
    {
        // A reference to the configuration's own field. The entry is spoiled before the shop
        // opens, as the cards are made from it then.
        ref ShopItem[] items = ref Configs.shop.ShopItems;
        items[0].itemValues = [];
        Configs.shop.PossibleFreeItems = [];
        host.Open<UiCanvas_Shop>();
        Assert.Contains("The shop leaves out " + items[0].shopID, log.ToString(), StringComparison.Ordinal);
        ShopItemTemplate[] cards = Cards();
        // The special offer comes first, then the two items that are left; the spoiled one has no
        // card.
        Assert.Equal([true, false, false], cards.Select(card => card.offeritem));
        int coins = Player.CurrentCoinAmount;
        // Empty, not a number, negative, and 3, which is just past the end of the three items.
        // None of them may change the coins.
        foreach (string wrong in (string[])["", "x", "-1", "3"]) Shop.ShopItem_Clicked(wrong);
        // Card 1 belongs to items[1], because the offer's card has taken the place of the item
        // left out.
        host.TapOn(cards[1].BuyButton.Node);
        Assert.Equal((coins + items[1].itemValues[0].Amount, true),
            (Player.CurrentCoinAmount, Manager.isPanelActive(PanelId.UiCanvas_Popup)));
    }

    [Theory]
    [InlineData(PanelId.UiCanvas_Shop)]
    [InlineData(PanelId.UICanvas_SpecialOffer)]
    [InlineData(PanelId.UiCanvas_OfferView)]
    public void An_offered_character_comes_once_and_costs_nothing(PanelId screen)
    {
        Player.userData.setInt(SaveItemId.Coins, 30000);
        bool asGift = screen == PanelId.UiCanvas_Shop;
        if (asGift)
        {
            // Makes a gift of the offer's first value, the character, without the coins. This has
            // to come before the special offers are emptied below.
            Configs.shop.PossibleFreeItems = [Configs.shop.SpecialOffers[0] with
                { itemValues = Configs.shop.SpecialOffers[0].itemValues[..1], itemImages = [SpriteId.Character_Glimber] }];
            Configs.shop.SpecialOffers = [];
            host.Open<UiCanvas_Shop>();
            Shop.ClaimFreeItem();
        }
        else if (screen == PanelId.UiCanvas_OfferView)
        {
            UiCanvas_OfferView view = host.Open<UiCanvas_OfferView>(
                UiCanvas_OfferView.GetArgs(Configs.shop.SpecialOffers[0], true, PanelId.UiCanvas_Home));
            host.Tap(view.LayoutHolder.Node.GetBelow<OfferLayout>()!.Node.Child("Buy")!);
            // A second purchase right after the tap. If it counted, the coins would be 40000 and
            // not 35000.
            view.BuyOfferClicked();
        }
        else
        {
            UICanvas_SpecialOffer offer = host.Open<UICanvas_SpecialOffer>(UICanvas_SpecialOffer.GetArgs(0, true, PanelId.UiCanvas_Home));
            host.Tap(offer.Offer.BuyButton.Node);
            offer.BuyOfferClicked();
        }
        // The offer brings 5000 coins along with the character, the gift only the character.
        // Nothing is taken from the 30000 in either case.
        int coins = asGift ? 30000 : 35000;
        Assert.Equal(coins, Player.CurrentCoinAmount);
        host.TapOn(host.Await<UiCanvas_Popup>().AddonHolder.Node.GetBelow<PopupAddon>()!.OKButton!.Node);
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
        // The new character is selected at once and is also the first one in the menu behind the
        // panels.
        Assert.Equal((CharacterType.Glimber, CharacterType.Glimber, coins), (Player.SelectedCharacter,
            MainMenuCamera.instance!.MenuCharacterController.charModels![0].currentCharacter, Player.CurrentCoinAmount));
    }

    [Fact]
    public void Who_has_the_character_is_not_offered_him()
    {
        Player.userData.setFlag(ResLoad.instance!.characterInfoAsset.GetUnlockSaveValue(CharacterType.Glimber), true);
        Player.userData.setInt(SaveItemId.MissionsCompletedCount, 5);
        UiCanvas_MissionJournal journal = host.Open<UiCanvas_MissionJournal>();
        journal.PanelCloseButtonClicked();
        host.Await<UiCanvas_Home>();
        // Nothing may even be loading, as an offer on its way would not yet be among the active
        // panels.
        Assert.Equal(0, Manager.loadingPanelsCount);
        // Asked for directly, the offer must stay away as well.
        Manager.ShowGuiPanelAsync(PanelId.UICanvas_SpecialOffer, UICanvas_SpecialOffer.GetArgs(0, true, PanelId.UiCanvas_Home));
        host.Run(1);
        Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
    }

    /// <summary>
    /// Needs an open shop. The order is that of the list on the screen, which the tests rely on
    /// when they pick a card by its index.
    /// </summary>
    private static ShopItemTemplate[] Cards()
    {
        Node list = Shop.ShopItemsLayout.Node;
        return [.. Enumerable.Range(0, list.ChildCount).Select(i => list.Child(i).Get<ShopItemTemplate>()!)];
    }
}
