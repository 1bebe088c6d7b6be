/*
 * Checks the shop of each GeneralConfigsAsset: the form of the first special offer, the cards of
 * shop items and free items, and the things that all of them give. Card tests the single value and
 * image and then calls Grants. Special offers go straight to Grants, so they may hold several
 * values.
 */
namespace Game;

/// <summary>What the shop can show and grant.</summary>
public sealed class ShopRule : IContentCheck
{
    /// <summary>
    /// These types pass without a look at the currencies; Grants accepts chests besides them.
    /// </summary>
    private static readonly GlobalType[] Granted =
    [
        GlobalType.Reward_NoAds, GlobalType.Reward_IncreaseMaxEnergy, GlobalType.Reward_UnlockCharacter, GlobalType.Reward_FreeRevive,
        GlobalType.Currency_Coins,
    ];

    public string Code => "C018";

    public void Check(ContentCheck check)
    {
        // Only the first asset is asked about chests, and there may be none.
        CurrenciesAsset? currencies = check.All<CurrenciesAsset>().FirstOrDefault();
        foreach (GeneralConfigsAsset configs in check.All<GeneralConfigsAsset>())
        {
            Shop shop = configs.shop;
            // The pattern does not match null either, so an empty list of offers gets this error
            // too.
            if (shop.SpecialOffers.FirstOrDefault() is not
                { nonConsumableSaveValue: SaveFlagId.Offer_CharacterBundle_Bought, itemImages.Length: 2 })
                check.Error(this, configs, "shop.SpecialOffers", "the first offer is the character bundle, with two images for its card");
            for (int i = 0; i < shop.SpecialOffers.Length; i++) Grants(Place.Of("shop.SpecialOffers", i), shop.SpecialOffers[i]);
            for (int i = 0; i < shop.ShopItems.Length; i++) Card(Place.Of("shop.ShopItems", i), shop.ShopItems[i]);
            for (int i = 0; i < shop.PossibleFreeItems.Length; i++)
            {
                Card(Place.Of("shop.PossibleFreeItems", i), shop.PossibleFreeItems[i]);
                // Zero and negative hours are both refused; this comes on top of what Card reports
                // for the same item.
                if (shop.PossibleFreeItems[i].availabilityInHours <= 0)
                    check.Error(this, configs, Place.Of("shop.PossibleFreeItems", i), "without availabilityInHours it never runs out");
            }

            void Card(string place, ShopItem item)
            {
                // Exactly one of each: an item with none is reported like one with two. Its values
                // are still looked at below.
                if (item.itemValues.Length != 1 || item.itemImages.Length != 1)
                    check.Error(this, configs, place, "only things with one value and one image get a card");
                Grants(place, item);
            }

            void Grants(string place, ShopItem item)
            {
                // Each value is judged alone, so one item can give several errors. Comparing with
                // true counts a missing answer as no: without a live CurrenciesAsset every chest
                // is reported.
                foreach (Structs.Value value in item.itemValues)
                    if (!Granted.Contains(value.Type) && currencies.Live()?.IsChest(value.Type) != true)
                        check.Error(this, configs, place + ".itemValues", "purchases do not give " + value.Type);
            }
        }
    }
}
