/*
 * Builds the runner's character and equips it, either as the one player or as a separate figure
 * for show. The player's node is kept in LayerIds.PlayerTransform and used again by later calls,
 * while a figure for show is made anew each time. InstantiatePlayer has BuildModel replace the
 * model only when needed, then adds shadow, accessory and materials, and poses the character if
 * the main menu is there. TakePlayerAlong later frees the player's node from its parent in the
 * menu.
 */
namespace Game;

public sealed partial class LevelController
{
    /// <summary>
    /// Euler angles in degrees, set by Carry on a weapon after its local transform has been reset.
    /// </summary>
    private static readonly Vector3 WeaponTurn = new(0, 90, 90);

    /// <summary>Builds the player's character, or a copy that only stands there.</summary>
    public static Node InstantiatePlayer(CharacterType character, AccessoryType accessory, bool asPlayer)
    {
        DataHandler data = DataHandler.instance!;
        Node player;
        MainCharacterController controller;
        if (asPlayer)
        {
            // Made only once; later calls find the same node and change the character on it.
            if (LayerIds.PlayerTransform == null)
            {
                LayerIds.PlayerTransform = Make("Prefabs/MainCharacter", parent: null);
                LayerIds.PlayerTransform.Persistent = true;
            }
            player = LayerIds.PlayerTransform;
            controller = player.Get<MainCharacterController>()!;
            if (instance != null)
            {
                // The level's own controller goes before the one on the player's node. A level
                // that has none yet is given that one, so both then work on the same object.
                if (instance.MainCharacterController == null) instance.MainCharacterController = controller;
                controller = instance.MainCharacterController;
            }
            // The selection is filled in before it is read. If both the argument and the selection
            // are None, Korvel is stored as selected and then built.
            if (data.SelectedCharacter == CharacterType.None) data.SelectedCharacter = CharacterType.Korvel;
            if (character == CharacterType.None) character = data.SelectedCharacter;
        }
        else
        {
            player = Make("Prefabs/MainCharacter", parent: null);
            controller = player.Get<MainCharacterController>()!;
            // A figure for show has the same prefab as the player, so its controller is switched
            // off. Here the character is used as passed: None isn't replaced by the selection.
            controller.Enabled = false;
        }

        CharacterInfo info = ResLoad.instance!.characterInfoAsset.GetCharacterInfo(character);
        // Must be worked out before BuildModel, which sets currentCharacter and Visuals; the
        // answer is needed again for the materials below.
        bool rebuilt = character != controller.currentCharacter || controller.Visuals == null;
        if (rebuilt) BuildModel(controller, character, info.characterModelAsset!);
        // The shadow follows the controller's transform, not the model, so it outlasts a change of
        // character and is made only if missing.
        if (controller.Shadow == null) controller.Shadow = MakeShadow(controller.MyTransform);

        MenuCharController? menu = MainMenuCamera.instance.Live()?.MenuCharacterController;
        // Puts the player on the first slot of the menu only while the home panel is open or
        // loading. Missing GUIPanels give null, which counts as no.
        if (asPlayer && menu != null && GUIPanels.instance.Live()?.isPanelActiveOrLoading(PanelId.UiCanvas_Home) == true)
            controller.MyTransform.SetParent(menu.characterTeleportSlots[0].Node, keepWorld: false);

        // A default accessory of the character goes before everything else. Without one, COUNT as
        // argument means whatever the character has equipped, and any other value is worn as
        // given, None included. BuildModel has run by now, so currentCharacter is the character
        // asked for.
        AccessoryType worn = info.defaultAccessory;
        if (worn is AccessoryType.None or AccessoryType.COUNT)
            worn = accessory == AccessoryType.COUNT ? data.GetCharactersEquippedAccessory(controller.currentCharacter) : accessory;
        controller.LoadAccessory(worn);
        controller.HandleCharacterAppearance(MissionGoal.None, character, worn, applyAccessoryMaterial: true);
        // Also covers a model that was kept but whose materials were never set up.
        if (rebuilt || controller.materials is null)
        {
            controller.InitMaterials();
            GameLog.Write(controller, GameLogLevel.DLevel2, $"Generated visuals for {character}");
        }

        // Outside of the menu the character is ready here; what follows only sets the idle pose
        // and disables him for display.
        if (menu == null) return player;
        controller.MyAnimator.SetTrigger("Idle");
        controller.SetCapeTrigger("Idle");
        controller.DisableCharacter();
        // With != true, missing GUIPanels count as the upgrade panel being closed, so the reset
        // still takes place.
        if (asPlayer && menu.CharacterInBackground(character)
            && GUIPanels.instance.Live()?.isPanelActiveOrLoading(PanelId.UiCanvas_CharacterUpgrade) != true)
            menu.ResetCharacters();
        return player;
    }

    private static Node Make(string path, Node? parent) => ResLoad.LoadNeededAsset<Node>(path, ".prefab", bundleIndex: 0)!.Copy(parent);

    /// <summary>
    /// The shadow has no parent, so both of its components are told whom to follow. It starts out
    /// inactive.
    /// </summary>
    private static Node MakeShadow(Node target)
    {
        Node shadow = Make("Prefabs/MainCharacterShadow", parent: null);
        shadow.Get<SimpleTargetFollower>()!.Target = target;
        shadow.Get<ShadowController>()!.Target = target;
        shadow.Active = false;
        return shadow;
    }

    /// <summary>Builds the model anew and finds the places where things are put on it.</summary>
    private static void BuildModel(MainCharacterController controller, CharacterType character, CharacterModelAsset asset)
    {
        // The old model goes before the new one is copied, along with the things that hang on its
        // nodes.
        if (controller.Visuals != null) controller.Visuals.RemoveNow();
        controller.currentCharacter = character;
        controller.Visuals = asset.model!.Copy(controller.MyTransform);
        // The asset must have its main model as first child.
        controller.MainModel = controller.Visuals.Child(0);
        controller.MyAnimator = controller.Visuals.Get<Animator>()!;
        List<ObjectGlobalInfoBase> places = [];
        // The markers tell by their globalType what a node is for; those on inactive nodes are
        // wanted too.
        controller.Visuals.GetAllBelow(places, inactive: true);
        foreach (ObjectGlobalInfoBase place in places)
        {
            Node node = place.myTransform!;
            switch (place.globalType)
            {
                case GlobalType.CharacterObject_ItemHighJumpLeft:
                    controller.ItemHighJumpLeft = MakeSpring(node, "Prefabs/Characters/Item_High_Jump_Left");
                    break;
                case GlobalType.CharacterObject_ItemHighJumpRight:
                    controller.ItemHighJumpRight = MakeSpring(node, "Prefabs/Characters/Item_High_Jump_Right");
                    break;
                case GlobalType.CharacterObject_BackpackBone: controller.BackpackBone = node; break;
                case GlobalType.CharacterObject_LeftHand: controller.LeftHand = node; break;
                case GlobalType.CharacterObject_GasMaskParent: controller.GasMaskParent = node; break;
                case GlobalType.CharacterObject_CapeParent: controller.CapeParent = node; break;
                case GlobalType.CharacterObject_VehicleParent: controller.VehicleParent = node; break;
                case GlobalType.CharacterObject_RightHand:
                    controller.RightHand = node;
                    // Unlike a weapon from Carry, this one starts hidden. Dobbo gets none here
                    // even if his asset has one.
                    if (character != CharacterType.Dobbo && asset.hitWeapon != null)
                    {
                        controller.CharacterWeapon = asset.hitWeapon.Copy(node);
                        controller.CharacterWeapon.Active = false;
                    }
                    break;
                case GlobalType.CharacterObject_SwordParent:
                    controller.SwordParent = node;
                    Carry(node);
                    break;
                case GlobalType.CharacterObject_GunParent:
                    controller.GunParent = node;
                    Carry(node);
                    break;
            }
            // Only the marker is dropped, also for types not handled above; its node stays in use
            // as the place to attach things.
            place.Remove();
        }

        // Such a weapon is always in his hand.
        void Carry(Node hand)
        {
            if (asset.hitWeapon == null) return;
            Node weapon = controller.CharacterWeapon = asset.hitWeapon.Copy(hand);
            // The reset comes first, since it would undo the turn.
            weapon.ResetLocalTransform();
            weapon.LocalEuler = WeaponTurn;
            weapon.Active = true;
        }
    }

    /// <summary>
    /// Uses the foot's first child if there is one, which must then have an Animator, and leaves
    /// its pose alone. Only a newly made spring is reset and turned by −90 degrees about z. Either
    /// way it is hidden until needed.
    /// </summary>
    private static Animator MakeSpring(Node foot, string path)
    {
        Node spring;
        if (foot.ChildCount > 0) spring = foot.Child(0);
        else
        {
            spring = Make(path, foot);
            spring.ResetLocalTransform();
            spring.Turn(new Vector3(0, 0, -90));
        }
        spring.Active = false;
        return spring.Get<Animator>()!;
    }

    /// <summary>Takes the player off his plate in the menu and into the run.</summary>
    internal static void TakePlayerAlong()
    {
        // Does nothing if no player has been built. He is detached before the reset, so that his
        // local transform counts from the world's origin and not from the menu slot.
        if (LayerIds.PlayerTransform.Live() is not Node player) return;
        player.SetParent(null);
        player.Persistent = true;
        player.ResetLocalTransform();
    }
}
