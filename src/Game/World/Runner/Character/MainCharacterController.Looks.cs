/*
 * Dresses the runner for a character and an accessory, and gives the parts of his model materials
 * that can be lit without touching the shared assets. HandleCharacterAppearance picks the animator
 * controller and body material from the character's model asset, sets which head parts show, and
 * ends in InitMaterials. That method fills two arrays which share one slot order:
 * originalMaterials holds what a part was drawn with, materials the copy it is drawn with now. The
 * model's nodes must be set before this, because the body's renderer is read straight from
 * MainModel. GeneralConfigsReload applies tuning values again, and OnDestroy removes the shadow
 * and the accessory.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    /// <summary>What can be lit: body, head piece, antenna, the two springs, weapon, accessory.</summary>
    private const int MaterialSlots = 7, AccessorySlot = 6;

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
    /// <summary>
    /// Looked up anew at each read, so it follows currentCharacter at once. It needs
    /// ResLoad.instance and a model asset for that character.
    /// </summary>
    internal CharacterModelAsset CurrentModel =>
        ResLoad.instance!.characterInfoAsset.GetCharacterInfo(currentCharacter).characterModelAsset!;

    /// <summary>The character's own copies of materials, one for each part that can be lit.</summary>
    public Material?[]? materials { get; set; }
    /// <summary>What the parts were drawn with before.</summary>
    internal Material?[] originalMaterials { get; set; } = new Material?[MaterialSlots];

    public void HandleCharacterAppearance(MissionGoal ignored, CharacterType character, AccessoryType accessory,
        bool applyAccessoryMaterial)
    {
        // None stands for the character selected in the saved data. The method works with this
        // local choice and does not set currentCharacter.
        if (character == CharacterType.None) character = DataHandler.instance!.SelectedCharacter;
        CharacterInfo info = ResLoad.instance!.characterInfoAsset.GetCharacterInfo(character);
        CharacterModelAsset model = info.characterModelAsset!;
        // A character that copies its values from Korvel takes the same branch as Korvel: head
        // parts are left as they are, and the accessory may decide the body material.
        bool usesBaseModel = character == CharacterType.Korvel || info.CopyValuesFrom == CharacterType.Korvel;
        AccessoriesAsset accessories = ResLoad.instance.accessoriesAsset;
        if (!usesBaseModel)
        {
            Show(Antenna, !accessories.HasAppearanceFlag(accessory, AppearanceFlags.HideAntenna));
            Show(HeadAccessory, !accessories.HasAppearanceFlag(accessory, AppearanceFlags.HideHeadAccessory));
        }
        SetAnimatorStatesForAccessory(accessory);
        if (model.runController != null) MyAnimator.Controller = model.runController;

        Renderer body = MainModel.Get<Renderer>()!;
        if (usesBaseModel)
        {
            // Without applyAccessoryMaterial the body keeps its present material. Cape and Crown
            // assign the asset's own material here, which InitMaterials replaces with a copy
            // further down.
            if (applyAccessoryMaterial)
                body.SharedMaterial = accessory switch
                {
                    AccessoryType.Cape => model.capeMat,
                    AccessoryType.Crown => model.goldenMat,
                    _ => model.defaultMat.Live()?.Copy(),
                };
        }
        else if (character != CharacterType.Yandle)
        {
            // This overrides the visibility chosen from the accessory's flags above. Yandle skips
            // this branch, so for him that choice stands.
            Show(HeadAccessory, visible: false);
            // A body that has already been through InitMaterials is drawn with a copy, which
            // differs from the asset, so a later call loads the default again.
            if (body.SharedMaterial != model.defaultMat)
            {
                body.SharedMaterial = model.defaultMat.Live()?.Copy();
                BodyRenderer? antenna = Antenna.Live()?.Get<BodyRenderer>();
                if (antenna != null) antenna.SharedMaterial = model.defaultMat.Live()?.Copy();
                GameLog.Write(this, GameLogLevel.DLevel2, $"Reloading default material for: {character}");
            }
        }
        // Must come after the materials are assigned, since it copies whatever the renderers hold
        // at this moment.
        InitMaterials();
    }

    private static void Show(Node? part, bool visible)
    {
        if (part != null) part.Active = visible;
    }

    /// <summary>The face goes along with glasses and masks.</summary>
    public void SetAnimatorStatesForAccessory(AccessoryType accessory)
    {
        AccessoriesAsset accessories = ResLoad.instance!.accessoriesAsset;
        MyAnimator.SetBool(MovementController.RemoveEyelidsID, accessories.HasAppearanceFlag(accessory, AppearanceFlags.RemoveEyelids));
        MyAnimator.SetBool(MovementController.RemoveEyesID, accessories.HasAppearanceFlag(accessory, AppearanceFlags.RemoveEyes));
        MyAnimator.SetBool(MovementController.FreezeEyelidMotionID,
            accessories.HasAppearanceFlag(accessory, AppearanceFlags.FreezeEyelidMotion));
    }

    /// <summary>Gives every part a material of this character's own, so that he can be lit alone.</summary>
    public void InitMaterials()
    {
        // Both arrays start empty, so a slot whose part is missing stays null and no source from
        // an earlier model can match.
        materials = new Material?[MaterialSlots];
        originalMaterials = new Material?[MaterialSlots];
        InitMaterialSlot(slot: 0, MainModel);
        InitMaterialSlot(1, HeadAccessory);
        InitMaterialSlot(2, Antenna);
        InitMaterialSlot(3, ItemHighJumpLeft.Live()?.Node.Child(1));
        InitMaterialSlot(4, ItemHighJumpRight.Live()?.Node.Child(1));
        InitMaterialSlot(5, CharacterWeapon);
        InitMaterialSlot(AccessorySlot, CurrentAccessoryRenderer);
        SetLightingValuesMenu();
    }

    internal void InitMaterialSlot(int slot, Node? part)
    {
        // A missing part, one without a renderer or one without a living material leaves its slot
        // untouched.
        Renderer? renderer = part.Live()?.Get<Renderer>();
        if (renderer == null || renderer.SharedMaterial.Live() is not { } source) return;
        // Parts that were drawn alike stay so.
        int alike = Array.FindIndex(originalMaterials, known => known == source);
        // Stored after the search above. Stored before it, the source would find its own slot and
        // no copy would be made. If slots 0 and 2 have the same source, slot 0 makes the copy and
        // slot 2 finds index 0 and takes that same copy.
        originalMaterials[slot] = source;
        materials![slot] = alike >= 0 ? materials[alike] : source.Copy();
        renderer.SharedMaterial = materials[slot];
        if (renderer is BodyRenderer body) body.LocalBounds = new Bounds(Vector3.Zero, new Vector3(2));
    }

    public void GeneralConfigsReload()
    {
        GeneralConfigsAsset general = LaneObject.General;
        // The scale is set on the model, while the three runners take their own settings from the
        // same asset, so changed values apply without building the character again.
        MainModel.LocalScale = new Vector3(general.CharacterScale);
        BasicRunner.InitSettings(general.BasicRunnerSettings);
        WallRunner.InitSettings(general.WallRunSettings);
        SuperHeroRunner.InitSettings(general.SuperHeroSettings);
    }

    protected override void OnDestroy()
    {
        if (Shadow != null) Shadow.Remove();
        CharacterAppearanceAboutToChange();
        if (CurrentAccessory != null) CurrentAccessory.Remove();
    }
}
