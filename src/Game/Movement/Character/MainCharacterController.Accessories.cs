/*
 * Keeps the character's accessory, its renderer and the two high jump animators. The nodes and
 * animators may be null, so check them before use.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public Node? CurrentAccessory { get; set; }
    public Node? CurrentAccessoryRenderer { get; set; }
    public AccessoryType currentAccessoryType { get; set; }
    public Animator? ItemHighJumpLeft { get; set; }
    public Animator? ItemHighJumpRight { get; set; }

    public void LoadAccessory(AccessoryType accessory) => NotYet.Say();
    public void CharacterAppearanceAboutToChange() => NotYet.Say();
    public void SetItemHighJumpEnabled(bool enabled) => NotYet.Say();
}
