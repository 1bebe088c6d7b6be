namespace Game;

public struct Accessory()
{
    public AccessoryType AccessoryType;
    public SpriteId AccesoryImage;
    public SaveFlagId UnlockSaveValue;
    public UnlockType UnlockType;
    /// <summary>Coins, seconds since the first start or completed missions, as the unlock type says.</summary>
    public int UnlockPrice;
    public AccessoryMechanics AccessoryMechanics;
    public AppearanceFlags AppearanceFlags;

    // Nothing in the game reads these yet.
    public string AccessoryName = "";
}
