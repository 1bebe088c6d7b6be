/*
 * Tests which special offer is found for a place in the menus. The offers of the shop are replaced
 * by a few made here, and flags and timers in the save then decide which of them
 * GetOfferForPlacement returns. When none fits, it returns an item with an empty shopID instead of
 * null. With onlyAvailable false, offers that can't be bought now are found as well.
 */
namespace Game.Tests;

public sealed class OfferTests
{
    private const IAPPlacement Left = IAPPlacement.MainMenuLeft;

    /// <summary>
    /// The place that is looked up stands second in the list, so an offer must be found by any of
    /// its places.
    /// </summary>
    private static ShopItem Offer(string id, IAPAvailability availability = IAPAvailability.Available) =>
        new() { shopID = id, availability = availability, placements = [IAPPlacement.ShopOnly, Left] };

    [Fact]
    public void A_limited_offer_begins_when_it_is_first_looked_up_and_ends_after_its_hours()
    {
        using LoadedConfig game = new();
        game.Configs.shop.SpecialOffers =
        [
            Offer("no clock", IAPAvailability.AvailableForHours),
            Offer("day", IAPAvailability.AvailableForHours) with
            {
                availabilityInHours = 24, availabilityHoursSaveValue = SaveItemId.IAP_Offer_Timer_1,
            },
        ];
        Assert.True(game.Configs.HasOfferForPlacement(Left, onlyAvailable: true, orSubscription: false));
        // The lookup itself has written the time at which the offer began.
        int begun = game.Saved.getInt(SaveItemId.IAP_Offer_Timer_1);
        Assert.InRange(begun, MainBase.SecondsSinceEpoch - 5, MainBase.SecondsSinceEpoch);

        // 24 hours are 86400 seconds. With 86390 gone there are ten left, enough for a slow test;
        // with 86401 the offer is over.
        game.Saved.setInt(SaveItemId.IAP_Offer_Timer_1, begun - 86390);
        ShopItem offer = game.Configs.GetOfferForPlacement(Left, true, false);
        Assert.Equal(("day", Left), (offer.shopID, offer.runtimePlacement));
        game.Saved.setInt(SaveItemId.IAP_Offer_Timer_1, begun - 86401);
        Assert.Equal("", game.Configs.GetOfferForPlacement(Left, true, false).shopID);
        Assert.Equal("no clock", game.Configs.GetOfferForPlacement(Left, false, false).shopID);
    }

    [Fact]
    public void Owned_offers_make_way_for_others_and_blocked_ones_do_not()
    {
        using LoadedConfig game = new();
        game.Configs.shop.SpecialOffers =
        [
            Offer("first") with
            {
                nonConsumableSaveValue = SaveFlagId.Offer_KeepRunning_Bought, blockingSaveValues = [SaveFlagId.No_Ads_Bought],
            },
            Offer("second") with { nonConsumableSaveValue = SaveFlagId.Offer_SuperHeroes_Bought },
        ];
        game.Configs.shop.Subscriptions = [Offer("monthly")];
        string Found(bool onlyAvailable) => game.Configs.GetOfferForPlacement(Left, onlyAvailable, orSubscription: true).shopID;

        Assert.Equal("first", Found(true));
        game.Saved.setFlag(SaveFlagId.No_Ads_Bought, true);
        // A blocked offer holds its place: neither the second offer nor the subscription is shown
        // instead.
        Assert.Equal("", Found(true));
        Assert.False(game.Configs.HasOfferForPlacement(Left, true, true));
        Assert.Equal("first", Found(false));
        game.Saved.setFlag(SaveFlagId.Offer_KeepRunning_Bought, true);
        // Once owned, the first offer is passed over, although its blocking flag is still set.
        Assert.Equal("second", Found(true));
        game.Saved.setFlag(SaveFlagId.Offer_SuperHeroes_Bought, true);
        // Subscriptions come last, when no special offer is left for the place.
        Assert.Equal("monthly", Found(true));
        Assert.True(game.Configs.GetOfferForPlacement(Left, true, true).isSubscription);
        Assert.Equal("", game.Configs.GetOfferForPlacement(IAPPlacement.MainMenuRight, false, true).shopID);
    }
}
