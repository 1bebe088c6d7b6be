namespace Game;

/// <summary>
/// The values are bits and can be combined: HideAntenna with RemoveEyes is 18. A new flag needs the
/// next free power of two.
/// </summary>
[Flags]
public enum AppearanceFlags : byte
{
    None = 0,
    HideAntenna = 2,
    HideHeadAccessory = 4,
    RemoveEyelids = 8,
    RemoveEyes = 16,
    FreezeEyelidMotion = 32,
}
