namespace Game;

/// <summary>The button of an accessory. No screen uses it yet.</summary>
public sealed class AccessoryTemplate : Component
{
    public AccessoryType AccessoryType;
    public InputListener InputListener = null!;
    public Image AccessoryBGImage = null!;
    public Image AccessoryImage = null!;
    public Node LockedImage = null!;
}
