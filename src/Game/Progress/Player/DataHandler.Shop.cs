/*
 * Keeps a drawn free item in the save and turns shop entries into what the player owns.
 * HandlePurchase chooses the list by its flags, sends chests to OpenChest and other values to
 * Grant, and lets the answers decide whether the purchase screen opens. No price is taken here.
 */
namespace Game;

public sealed partial class DataHandler
{
    /// <summary>Special offers come up by themselves on the player's first days.</summary>
    public bool AreOffersStillForced => Configs.shop.offersForcedDaysSaveValue != SaveItemId.None
        && userData.getInt(Configs.shop.offersForcedDaysSaveValue) < Configs.shop.daysOffersAreForced;

    /// <summary>Draws a free item unless there is one. Answers whether there was one before.</summary>
    public bool checkFreeItemAvailability()
    {
        ShopItem[] items = Configs.shop.PossibleFreeItems;
        int index = userData.getInt(SaveItemId.Shop_FreeItemIndex);
        // A save can name an item that the shop no longer has.
        bool isThere = index >= 0 && index < items.Length && userData.getInt(SaveItemId.Shop_FreeItemTimer) != 0;
        // The answer rests on the index read before the draw: with 5 items a saved 7 draws anew
        // and gives true, a saved -1 draws and gives false. An empty list changes nothing.
        if (isThere || items.Length == 0) return index >= 0;
        int drawn = Random.RangeInclusive(0, items.Length - 1);
        userData.setInt(SaveItemId.Shop_FreeItemIndex, drawn);
        // Hours become seconds, so 24 of them end 86400 seconds from now. The check above asks
        // just whether this is 0.
        userData.setInt(SaveItemId.Shop_FreeItemTimer, MainBase.SecondsSinceEpochNow + items[drawn].availabilityInHours * 3600);
        return index >= 0;
    }

    /// <summary>Gives what an item of the shop holds, and shows it where it was bought.</summary>
    public void HandlePurchase(int index, bool isFreeItem, bool isSpecialOffer, CurrencyGainReason source)
    {
        Shop lists = Configs.shop;
        ShopItem[] items = isFreeItem ? lists.PossibleFreeItems : isSpecialOffer ? lists.SpecialOffers : lists.ShopItems;
        // As an unsigned number -1 becomes 4294967295, so one comparison covers both ends.
        // RealMoneyPurchaseDone passes -1 for an unknown product.
        if ((uint)index >= (uint)items.Length) return;
        ref readonly ShopItem item = ref items[index];
        if (isSpecialOffer)
        {
            userData.setFlag(item.nonConsumableSaveValue, true);
            ProgressScreens.ShowOfferTaken();
        }
        bool toShow = false;
        Structs.Value[]? chestContents = null;
        // Grant has to run for later values even when toShow is true already; |= still calls it,
        // where || would skip the gift.
        foreach (Structs.Value value in item.itemValues)
        {
            if (Loader.currenciesAsset.IsChest(value.Type))
            {
                chestContents = OpenChest(value.Type, isFreeItem ? ChestGainReason.shop_free : ChestGainReason.shop_purchase);
                toShow = true;
            }
            else toShow |= Grant(value, source);
        }
        if (toShow) ProgressScreens.ShowPurchase(item.itemValues, chestContents, restored: source == CurrencyGainReason.iap_store_restore);
    }

    /// <summary>Answers whether the player is to be shown what he has got.</summary>
    private bool Grant(Structs.Value value, CurrencyGainReason source)
    {
        switch (value.Type)
        {
            case GlobalType.Reward_UnlockCharacter:
                return IsCharacter(value.Amount) && TryToUnlockCharacter((CharacterType)value.Amount, source switch
                {
                    CurrencyGainReason.bought_real_money => CharacterUnlockReason.bought_real_money,
                    CurrencyGainReason.shop_free => CharacterUnlockReason.shop_free,
                    CurrencyGainReason.iap_store_restore => CharacterUnlockReason.iap_store_restore,
                    _ => CharacterUnlockReason.debug_window,
                });
            case GlobalType.Currency_Coins:
                CoinsGiven(value.Amount, source, ignored: true);
                return true;
            case GlobalType.Reward_FreeRevive:
                // Set, not added: a second one still leaves the count at 1.
                userData.setInt(SaveItemId.FreeRevivesCount, 1);
                return false;
            case GlobalType.Reward_IncreaseMaxEnergy:
                // The maximum can rise but not fall: with 10 saved, a value of 8 changes nothing.
                if (userData.getInt(SaveItemId.MissionMaxEnergy) < value.Amount) userData.setInt(SaveItemId.MissionMaxEnergy, value.Amount);
                return false;
            case GlobalType.Reward_NoAds:
                userData.setFlag(SaveFlagId.No_Ads_Bought, true);
                return false;
            // A new kind of reward needs its own case, or it gives nothing.
            default: return false;
        }
    }
}
