/*
 * Keeps the parts of the character's model that other code reaches for: nodes, hands and holders,
 * animators, shadow, materials and the kinds now worn or ridden. The properties are plain storage
 * with public setters, and the methods below hand on to NotYet without filling or reading them.
 * ModelJoint is one reader: late in the frame it shifts Visuals and Shadow, and on the next frame
 * it takes its shift off Visuals again. A new Visuals set between those two steps would have a
 * shift taken off that it never got.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    /// <summary>
    /// The three ids are looked up by name once, when the class is initialised, and shared by all
    /// controllers.
    /// </summary>
    public static readonly int ShaderId_LightDirection = Shader.Id("_LightDirection");
    public static readonly int ShaderId_LightColor = Shader.Id("_LightColor");
    public static readonly int ShaderId_LightAmbient = Shader.Id("_LightAmbient");

    // Found in the character's model each time it is built.
    public Node Visuals { get; set; } = null!;
    /// <summary>
    /// Null until it is set, though its type does not say so. The same goes for Visuals, which is
    /// why ModelJoint tests that one before use.
    /// </summary>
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
    public Animator? ItemHighJumpLeft { get; set; }
    public Animator? ItemHighJumpRight { get; set; }

    /// <summary>
    /// May be null, and ModelJoint then leaves it out. Otherwise it follows the model along x and z
    /// but not in height: a gap of (1, 0.5, 2) moves it by (1, 0, 2).
    /// </summary>
    public Node? Shadow { get; set; }
    public Node? CurrentAccessory { get; set; }
    public Node? CurrentAccessoryRenderer { get; set; }
    public Animator? CapeAnimator { get; set; }
    public Animator? VehicleAnimator { get; set; }
    /// <summary>
    /// This and the two kinds below start at their type's default, so the value alone does not tell
    /// whether one was ever set.
    /// </summary>
    public CharacterType currentCharacter { get; set; }
    public AccessoryType currentAccessoryType { get; set; }
    public StuntVehicleType currentVehicleType { get; set; }
    /// <summary>His own copies, one for each part that can be lit.</summary>
    public Material?[]? materials { get; set; }

    public void HandleCharacterAppearance(MissionGoal ignored, CharacterType character, AccessoryType accessory,
        bool applyAccessoryMaterial) =>
        NotYet.Say();
    public void InitMaterials() => NotYet.Say();
    public void SetAnimatorStatesForAccessory(AccessoryType accessory) => NotYet.Say();
    public void GeneralConfigsReload() => NotYet.Say();
    public void SetLightingValues(Vector4 lightDirection, Color lightColor, Color ambient) => NotYet.Say();
    public void SetLightingValuesMenu() => NotYet.Say();
    public void SetLightingValuesLerpFromMenu(Vector4 lightDirection, Color lightColor, Color ambient, float t) => NotYet.Say();
    public void EnableShadow(Vector3 position) => NotYet.Say();
    public void DisableShadow() => NotYet.Say();
    public void LoadAccessory(AccessoryType accessory) => NotYet.Say();
    public void CharacterAppearanceAboutToChange() => NotYet.Say();
    public void LoadVehicle(StuntVehicleType type, Node? parent, Vector3 position) => NotYet.Say();
    public void EquipVehicle(Node vehicle, StuntVehicleType type) => NotYet.Say();
    public void DestroyVehicle() => NotYet.Say();
    public static Node? GetVehicleFromHolder(Node holder) => NotYet.Answer<Node?>(null);
    public void SetItemHighJumpEnabled(bool enabled) => NotYet.Say();
    public void OverrideAnim(string clipName, Clip clip) => NotYet.Say();
    public void OverrideAnimatorClips(CharacterType character) => NotYet.Say();
    /// <summary>
    /// A trigger can be given by id or by name; the bool below takes an id only.
    /// </summary>
    public void SetCapeTrigger(int id) => NotYet.Say();
    public void SetCapeTrigger(string name) => NotYet.Say();
    public void SetCapeBool(int id, bool value) => NotYet.Say();
    public void SetItemHighJumpAnimTrigger(int id) => NotYet.Say();
    /// <summary>Plays a state at once and answers how long a clip lasts.</summary>
    public float PlayAnimation(string state, string clip) => NotYet.Answer(0f);
}
