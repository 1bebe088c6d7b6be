namespace Game;

public sealed partial class MainCharacterController
{
    // Found in the character's model each time it is built.
    public Node Visuals { get; set; } = null!;
    public Node MainModel { get; set; } = null!;
    public Node? BackpackBone { get; set; }
    public Node? LeftHand { get; set; }
    public Node? RightHand { get; set; }
    public Node? GasMaskParent { get; set; }
    public Node? CapeParent { get; set; }
    public Node? VehicleParent { get; set; }
    public Node? GunParent { get; set; }
    public Node? SwordParent { get; set; }
    public Node? CharacterWeapon { get; set; }

    public CharacterType currentCharacter { get; set; }
    /// <summary>His own copies, one for each part that can be lit.</summary>
    public Material?[]? materials { get; set; }
    /// <summary>What the copies were made of.</summary>
    internal Material?[]? originalMaterials { get; set; }

    public void HandleCharacterAppearance(MissionGoal ignored, CharacterType character, AccessoryType accessory,
        bool applyAccessoryMaterial) =>
        NotYet.Say();
    public void InitMaterials() => NotYet.Say();
    internal void InitMaterialSlot(int slot, Node part) => NotYet.Say();
    public void SetAnimatorStatesForAccessory(AccessoryType accessory) => NotYet.Say();
    public void GeneralConfigsReload() => NotYet.Say();
}
