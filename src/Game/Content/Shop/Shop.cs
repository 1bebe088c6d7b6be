namespace Game;

public struct Shop()
{
    public int daysOffersAreForced;
    public SaveItemId offersForcedDaysSaveValue;
    public ShopItem[] SpecialOffers = [];
    public ShopItem[] PossibleFreeItems = [];
    public ShopItem[] ShopItems = [];
    public ShopItem[] Subscriptions = [];
    public SubscriberBenefits[] subscriberBenefits = [];
}
