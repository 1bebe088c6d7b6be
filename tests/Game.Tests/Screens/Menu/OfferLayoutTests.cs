using static Game.Tests.Screens.MenuScreens;

namespace Game.Tests.Menu;

public sealed class OfferLayoutTests
{
    private static readonly Structs.Value Coins = new() { Type = GlobalType.Currency_Coins, Amount = 500 },
        Energy = new() { Type = GlobalType.Reward_IncreaseMaxEnergy, Amount = 2 },
        Chest = new() { Type = GlobalType.Chest_Best, Amount = 1 },
        Character = new() { Type = GlobalType.Reward_UnlockCharacter, Amount = 3 };

    [Fact]
    public void An_offer_shows_what_comes_with_its_first_thing()
    {
        using TestHost host = Start();
        Assert.Equal(("+2 max energy, x1", true), Show([Coins, Energy, Chest]));
        Assert.Equal(("x500", false), Show([Character, Coins, Chest]));
        Assert.Equal(("", false), Show([Coins, Energy, Chest, Chest]));

        (string Tiles, bool Plus) Show(Structs.Value[] values)
        {
            ShopItem offer = ResLoad.instance!.generalConfigsAsset.shop.SpecialOffers[0];
            (offer.itemValues, offer.itemImages) = (values, [.. values.Select(_ => SpriteId.Icon_Coins)]);
            UiCanvas_OfferView view = host.Open<UiCanvas_OfferView>(UiCanvas_OfferView.GetArgs(offer, false, PanelId.UiCanvas_Home));
            OfferLayout? layout = view.LayoutHolder.Node.GetBelow<OfferLayout>();
            (string, bool) shown = layout == null ? ("", false)
                : (string.Join(", ", Tiles(layout.rewardLayout)), layout.plusSign!.Node.Active);
            host.GoBack();
            return shown;
        }
    }
}
