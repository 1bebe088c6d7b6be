namespace Game;

public sealed partial class CharacterModelAsset : SwappableBodyPartsModelAsset
{
    public Node? model;
    public EffectId shockwaveEffect;
    public float hitZModifier = 1;
    public Material? defaultMat;
    /// <summary>Worn with the cape.</summary>
    public Material? capeMat;
    /// <summary>Worn with the crown.</summary>
    public Material? goldenMat;
    public Texture? scooterTexture;
    public Controller? runController;
    public Controller? vehicleController;
    public Clip? customHitAnim;
    public Node? hitWeapon;
    public StuntVehicleClips[] stuntClipOverrides = [];

    // Nothing in the game reads these yet.
    public float characterHeight = 1.8f;
}
