namespace Game;

/// <summary>Something that the player picks up.</summary>
public sealed partial class Collectable : Component
{
    public LaneObjectType CollectableType;
    public bool NoShine;

    /// <summary>The coin has a second one beside it.</summary>
    public bool Doubled { get; set; }
    public char letter { get; set; }
    public bool debugSpawned { get; set; }
    public EffectPlayer? distanceShine { get; set; }
    public Material? overrideMaterial { get; set; }

    public void CollectedByPlayer() => NotYet.Say();
    public void TryReturningToPool(bool doFlyAnimation) => NotYet.Say();
    public void SetMaterial(Material? material) => NotYet.Say();
    public void SetLetter(char letter) => NotYet.Say();

    public static void ExecuteItemAssetSkills(ItemAsset item) => NotYet.Say();

    // Without an item they take the one of their kind.
    public static void StartSkill_DoubleCoins(ItemAsset? item) => NotYet.Say();
    public static void StartSkill_Magnet(ItemAsset? item) => NotYet.Say();
    public static void StartSkill_FirstPerson(ItemAsset? item) => NotYet.Say();
    public static void StartSkill_Pogostick(ItemAsset? item) => NotYet.Say();
    public static void StartSkill_SuperPowers(ItemAsset? item) => NotYet.Say();
}
