/*
 * Gathers the shop's items in separate lists for special offers, free items, regular items and
 * subscriptions, and names the save value that goes with the days of forced offers.
 */
namespace Game;

public struct Shop()
{
    public int daysOffersAreForced;
    public SaveItemId offersForcedDaysSaveValue;
    public ShopItem[] SpecialOffers = [];
    public ShopItem[] PossibleFreeItems = [];
    public ShopItem[] ShopItems = [];
    public ShopItem[] Subscriptions = [];

    // Nothing in the game reads these yet.
    public SubscriberBenefits[] subscriberBenefits = [];
}
