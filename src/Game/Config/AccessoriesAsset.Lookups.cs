/*
 * Answers questions about accessories: how one is unlocked, its price, picture, mechanics and
 * looks. Each lookup goes through NotYet.Answer with a neutral value, such as 0, false or null, so
 * callers must cope with a missing picture.
 */
namespace Game;

public sealed partial class AccessoriesAsset
{
    public SaveFlagId GetUnlockSaveValue(AccessoryType accessory) => NotYet.Answer<SaveFlagId>(default);
    public UnlockType GetUnlockType(AccessoryType accessory) => NotYet.Answer<UnlockType>(default);
    public int GetUnlockPrice(AccessoryType accessory) => NotYet.Answer(0);
    public Sprite? GetAccessoryImage(AccessoryType accessory) => NotYet.Answer<Sprite?>(null);
    public bool HasMechanic(AccessoryType accessory, AccessoryMechanics mechanic) => NotYet.Answer(false);
    public bool HasAppearanceFlag(AccessoryType accessory, AppearanceFlags flag) => NotYet.Answer(false);
}
