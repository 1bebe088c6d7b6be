/*
 * Unlocks accessories and equips characters with them. The state lies in userData, as a flag for
 * each accessory and a number for each character, under keys that the assets supply.
 */
namespace Game;

public sealed partial class DataHandler
{
    private static AccessoriesAsset Accessories => Loader.accessoriesAsset;

    public bool IsAccessoryUnlocked(AccessoryType accessory) =>
        accessory == AccessoryType.None || userData.getFlag(Accessories.GetUnlockSaveValue(accessory));

    public bool TryUnlockAccessory(AccessoryType accessory)
    {
        UnlockType type = Accessories.GetUnlockType(accessory);
        // A mystery unlock skips payment. Otherwise only coins are spent: a time price of 3600
        // just needs that many seconds since the first launch.
        bool paid = type == UnlockType.MysteryUnlock
            || TryToPay(type, Accessories.GetUnlockPrice(accessory), CurrencySpendReason.unlock_accessory);
        if (paid) userData.setFlag(Accessories.GetUnlockSaveValue(accessory), true);
        return paid;
    }

    public AccessoryType GetCharactersEquippedAccessory(CharacterType character)
    {
        AccessoryType always = Loader.GetCharacterInfo(character).defaultAccessory;
        // A character's own default accessory wins over whatever was saved, even while the
        // character is locked.
        if (always is not (AccessoryType.None or AccessoryType.COUNT)) return always;
        if (!IsCharacterUnlocked(character)) return AccessoryType.None;
        return (AccessoryType)userData.getInt(Characters.GetAccessorySaveValue(character));
    }

    public bool TrySetCharacterEquippedAccessory(CharacterType character, AccessoryType accessory)
    {
        // None passes as unlocked, so it can be saved to take an accessory off.
        if (!IsCharacterUnlocked(character) || !IsAccessoryUnlocked(accessory)) return false;
        userData.setInt(Characters.GetAccessorySaveValue(character), (int)accessory);
        return true;
    }
}
