/*
 * Answers questions about switches, stunt prices, spawn groups, test groups and shop offers.
 * IsFlagEnabled tests bits directly: with switches 2 on, asking for 6 leaves 4 and gives false,
 * while asking for 0 is true. The other lookups go through NotYet.
 */
namespace Game;

public sealed partial class GeneralConfigsAsset
{
    /// <summary>Whether all the given switches are on.</summary>
    public bool IsFlagEnabled(GeneralConfigFlags flag) => ((int)flag & ~BooleanFlags) == 0;
    public bool IsForcedAdsEnabled => NotYet.Answer(false);
    /// <summary>
    /// Null means that no levels are known for the stunt; StuntLevelsRule reports that.
    /// </summary>
    public CharacterStuntLevel? FindStuntLevels(StuntType type) => NotYet.Answer<CharacterStuntLevel?>(null);
    public PowerupSpawnGroupSettings? GetSpawnGroupSettings(PowerupSpawnGroupType type) =>
        NotYet.Answer<PowerupSpawnGroupSettings?>(null);

    public AbTestGroup[] GetPlatformAbTestGroups() => NotYet.Answer<AbTestGroup[]>([]);
    public void ApplyAbTestGroup(AbTestGroup group, ResLoad loader) => NotYet.Say();

    // An offer without an id is none.
    public ShopItem GetOfferForPlacement(IAPPlacement placement, bool onlyAvailable, bool orSubscription) =>
        NotYet.Answer<ShopItem>(new());
    public bool HasOfferForPlacement(IAPPlacement placement, bool onlyAvailable, bool orSubscription) => NotYet.Answer(false);
    /// <summary>
    /// Like the offer lookup, this hands on an item and not null.
    /// </summary>
    public ShopItem GetSubscriptionForPlacement(IAPPlacement placement, bool onlyAvailable) => NotYet.Answer<ShopItem>(new());
    public bool HasSubscriptionForPlacement(IAPPlacement placement, bool onlyAvailable) => NotYet.Answer(false);
    public bool IsSpecialOfferOwned(int index) => NotYet.Answer(false);
    public bool IsSubscriptionOpen(int index) => NotYet.Answer(false);
    public IAPAvailability GetSpecialOfferAvailabilityByFlag(SaveFlagId flag) => NotYet.Answer<IAPAvailability>(default);
    /// <summary>
    /// The neutral value is −1, since 0 would be a real index.
    /// </summary>
    public int GetSpecialOfferIndexByFlag(SaveFlagId flag) => NotYet.Answer<int>(-1);
}
