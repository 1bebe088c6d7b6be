namespace Game;

public sealed partial class AccessoriesAsset
{
    private static readonly Accessory Nothing = new();

    public SaveFlagId GetUnlockSaveValue(AccessoryType accessory) => Of(accessory).UnlockSaveValue;
    public UnlockType GetUnlockType(AccessoryType accessory) => Of(accessory).UnlockType;
    public int GetUnlockPrice(AccessoryType accessory) => Of(accessory).UnlockPrice;
    public Sprite? GetAccessoryImage(AccessoryType accessory) => ResLoad.GetImage(Of(accessory).AccesoryImage);

    /// <summary>Whether the accessory gives all these abilities.</summary>
    public bool HasMechanic(AccessoryType accessory, AccessoryMechanics mechanic) =>
        accessory != AccessoryType.None && (Of(accessory).AccessoryMechanics & mechanic) == mechanic;

    /// <summary>Whether the accessory changes the character's looks in all these ways.</summary>
    public bool HasAppearanceFlag(AccessoryType accessory, AppearanceFlags flag) =>
        accessory != AccessoryType.None && (Of(accessory).AppearanceFlags & flag) == flag;

    // A save can name an accessory that this version lacks.
    private ref readonly Accessory Of(AccessoryType accessory)
    {
        int index = (int)accessory - 1;
        if ((uint)index < (uint)Accessories.Length) return ref Accessories[index];
        return ref Nothing;
    }
}
