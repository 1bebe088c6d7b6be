/*
 * Checks which rewards an offer panel lists beside its main one, and that an offer without a
 * fitting layout opens no panel. Show opens the panel for a set of values, reads its tiles and
 * plus sign and closes it again, so that the calls can follow one another. Offer puts the values
 * into the first special offer of the configuration.
 */
using static Game.Tests.MenuScreens;

namespace Game.Tests;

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
        // The first value gets no tile here. After coins both others are listed with a plus sign;
        // after a character only the coins are, without one.
        Assert.Equal(("+2 max energy, x1", true), Show([Coins, Energy, Chest]));
        Assert.Equal(("x500", false), Show([Character, Coins, Chest]));
        // Nothing lays these out: an empty plate would only be in the way.
        ShopItem many = Offer([Coins, Energy, Chest, Chest]);
        foreach (ShopItem offer in (ShopItem[])[many, many with { layoutType = OfferLayoutType.OfferLayout_SuperHeroes }])
        {
            // Not host.Open, which waits until the panel exists and so could not end well here.
            Manager.ShowGuiPanelAsync(PanelId.UiCanvas_OfferView, UiCanvas_OfferView.GetArgs(offer, false, PanelId.UiCanvas_Home));
            host.Run(1);
            Assert.Equal([PanelId.UiCanvas_Home], Manager.activePanels.Select(panel => panel.panelType));
        }

        (string Tiles, bool Plus) Show(Structs.Value[] values)
        {
            UiCanvas_OfferView view = host.Open<UiCanvas_OfferView>(UiCanvas_OfferView.GetArgs(Offer(values), false, PanelId.UiCanvas_Home));
            OfferLayout layout = view.LayoutHolder.Node.GetBelow<OfferLayout>()!;
            // Written anew, as after a change of the language, it has no more tiles than before.
            view.updateUI(PanelUpdateKind.Everything);
            (string, bool) shown = (string.Join(", ", Tiles(layout.rewardLayout)), layout.plusSign!.Node.Active);
            // Closes the panel only after its texts have been read, and leaves the home screen for
            // the next call.
            host.GoBack();
            return shown;
        }

        static ShopItem Offer(Structs.Value[] values)
        {
            // Each value gets a picture, so that both lists are equally long.
            ShopItem offer = ResLoad.instance!.generalConfigsAsset.shop.SpecialOffers[0];
            (offer.itemValues, offer.itemImages) = (values, [.. values.Select(_ => SpriteId.Icon_Coins)]);
            return offer;
        }
    }
}
