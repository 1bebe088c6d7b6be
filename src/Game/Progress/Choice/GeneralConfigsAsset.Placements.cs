/*
 * Chooses what the shop offers at a placement. FindOffer walks the special offers in their
 * configured order and FindSubscription does the same for subscriptions, which step in only if the
 * caller allows it and no offer was blocked. The Get and Has methods share these two searches, so
 * they agree on the same arguments. What Get returns is a copy marked with its placement. A lookup
 * is not a pure read, for it can write the start time of a limited offer into the save.
 */
namespace Game;

// What is offered where. An offer without an id is none.
public sealed partial class GeneralConfigsAsset
{
    /// <summary>
    /// A missing settings or data object compares as null with true or false, which fails, so
    /// forced ads stay off until both are there.
    /// </summary>
    public bool IsForcedAdsEnabled => IsFlagEnabled(GeneralConfigFlags.ForcedAdsEnabled)
        && Settings.Features.Live()?.showAdsEnabled == true && DataHandler.instance.Live()?.HasNoAds == false;

    /// <summary>The time of a limited offer begins when it is first looked up.</summary>
    public ShopItem GetOfferForPlacement(IAPPlacement placement, bool onlyAvailable, bool orSubscription) =>
        FindOffer(placement, onlyAvailable, out bool blocked) is { } index ? shop.SpecialOffers[index] with { runtimePlacement = placement }
            : orSubscription && !blocked ? GetSubscriptionForPlacement(placement, onlyAvailable)
            : new ShopItem();

    /// <inheritdoc cref="GetOfferForPlacement"/>
    public bool HasOfferForPlacement(IAPPlacement placement, bool onlyAvailable, bool orSubscription) =>
        FindOffer(placement, onlyAvailable, out bool blocked) is not null
        || orSubscription && !blocked && HasSubscriptionForPlacement(placement, onlyAvailable);

    /// <summary>
    /// The subscription mark is set on the copy alone; a caller cannot expect it on the items in
    /// the shop's own list.
    /// </summary>
    public ShopItem GetSubscriptionForPlacement(IAPPlacement placement, bool onlyAvailable) =>
        FindSubscription(placement, onlyAvailable) is { } index
            ? shop.Subscriptions[index] with { runtimePlacement = placement, isSubscription = true } : new ShopItem();

    public bool HasSubscriptionForPlacement(IAPPlacement placement, bool onlyAvailable) =>
        FindSubscription(placement, onlyAvailable) is not null;

    /// <summary>An offer that does not exist counts as owned: nobody can buy it.</summary>
    public bool IsSpecialOfferOwned(int index) => (uint)index >= (uint)shop.SpecialOffers.Length || IsOwned(shop.SpecialOffers[index]);

    /// <summary>
    /// An index out of range is not open, which matches IsSpecialOfferOwned: neither lets a missing
    /// item be bought.
    /// </summary>
    public bool IsSubscriptionOpen(int index) => (uint)index < (uint)shop.Subscriptions.Length && !IsOwned(shop.Subscriptions[index]);

    /// <summary>
    /// Gives the configured state only: a limited offer whose hours are over, or one already owned,
    /// still answers with the same value.
    /// </summary>
    public IAPAvailability GetSpecialOfferAvailabilityByFlag(SaveFlagId flag)
    {
        int index = GetSpecialOfferIndexByFlag(flag);
        return index < 0 ? IAPAvailability.UnAvailable : shop.SpecialOffers[index].availability;
    }

    public int GetSpecialOfferIndexByFlag(SaveFlagId flag) =>
        Array.FindIndex(shop.SpecialOffers, offer => offer.nonConsumableSaveValue == flag);

    private static UserData Saved => MainBase.UserDataInstance;

    private static bool IsOwned(in ShopItem item) => Saved.getFlag(item.nonConsumableSaveValue);

    /// <summary>Blocked: the offer that belongs here hides, and nothing else may take its place.</summary>
    private int? FindOffer(IAPPlacement placement, bool onlyAvailable, out bool blocked)
    {
        blocked = false;
        for (int i = 0; i < shop.SpecialOffers.Length; i++)
        {
            ref readonly ShopItem offer = ref shop.SpecialOffers[i];
            // An offer that is not for sale is passed over, so a later one can take the placement.
            if (Array.IndexOf(offer.placements, placement) < 0 || onlyAvailable && !IsForSale(offer)) continue;
            // Only the first offer that passed the line above is tested. One set flag among its
            // blocking values ends the whole search, and the callers leave out the subscription
            // too.
            blocked = onlyAvailable && Array.Exists(offer.blockingSaveValues, Saved.getFlag);
            if (blocked) return null;
            // A saved 0 means that the time has not begun. Later lookups find another number and
            // leave it, so the offer is not prolonged.
            if (offer.availability == IAPAvailability.AvailableForHours && offer.availabilityHoursSaveValue != SaveItemId.None
                && Saved.getInt(offer.availabilityHoursSaveValue) == 0)
                Saved.setInt(offer.availabilityHoursSaveValue, MainBase.SecondsSinceEpoch);
            return i;
        }
        return null;
    }

    private static bool IsForSale(in ShopItem offer)
    {
        if (IsOwned(offer)) return false;
        if (offer.availability != IAPAvailability.AvailableForHours) return offer.availability == IAPAvailability.Available;
        if (offer.availabilityHoursSaveValue == SaveItemId.None) return false;
        int shown = Saved.getInt(offer.availabilityHoursSaveValue);
        // An offer not yet shown must count as for sale, or FindOffer would never reach the step
        // that starts its time. With 24 hours it lasts up to and including second 86,400 after the
        // start.
        return shown == 0 || MainBase.SecondsSinceEpoch - shown <= offer.availabilityInHours * 3600;
    }

    private int? FindSubscription(IAPPlacement placement, bool onlyAvailable)
    {
        for (int i = 0; i < shop.Subscriptions.Length; i++)
        {
            ref readonly ShopItem item = ref shop.Subscriptions[i];
            // Subscriptions know no limited hours and no blocking flags: when only available ones
            // are wanted, any state but Available is passed over.
            if (Array.IndexOf(item.placements, placement) >= 0
                && (!onlyAvailable || item.availability == IAPAvailability.Available && IsSubscriptionOpen(i))) return i;
        }
        return null;
    }
}
