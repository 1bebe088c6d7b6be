/*
 * Holds the part of the general configuration that covers collectables, destruction, chests,
 * rewards, unlocks and stunt vehicles. The numbers have initial values, but the lists start empty,
 * so a new object does not pass FindFault until they are filled. Lists marked IndexedBy are read
 * by number and must keep the order of their enum.
 */
namespace Game;

public sealed partial class GeneralConfigsAsset
{
    // Power-ups and collectables
    public float MagnetPullRange = 30;
    public float MagnetPullSpeedMoreThanPlayerSpeed = 10;
    public float DoubleCoinsMaxDistance = 20;
    public float DoubleCoinsSpawnAnimationSpeed = 1;
    /// <summary>
    /// Needs nine entries, from Default to TrickyJumpSuperPowersCollectable. None has no entry,
    /// which is why GetSpawnGroupSettings subtracts one.
    /// </summary>
    [IndexedBy(typeof(PowerupSpawnGroupType), First = 1)] public PowerupSpawnGroupSettings[] DefaultSpawnGroupSettings = [];
    /// <summary>
    /// Made with new() so that its list is empty and not null.
    /// </summary>
    public DestructionRangeSettings destructionRange = new();
    public DestructionCoinSettings destructionCoinSettings = new();
    public NearMissSettings nearMiss;
    public Color[] ObjectRandomizeColorPalette = [];

    // Chests, rewards and what lies around the run
    public int ChestTimerInHours = 3;
    public int OpenChestInstantlyCost = 200;
    public int ResourceBaseCost = 1000;
    public int FirstStuntMission = 3;
    public Structs.Value[] LoginRewards = [];
    /// <summary>
    /// FindFault demands at least four rewards in it.
    /// </summary>
    public WheelOfFortuneSettings WheelOfFortune = new();
    /// <summary>
    /// FindStuntLevels searches here and hands out the objects themselves, so stunts share their
    /// prices and scores.
    /// </summary>
    public StuntPrices stuntPrices = new();
    /// <summary>
    /// Needs a record for each of the five characters; its override price, unless negative, takes
    /// the place of their own prices.
    /// </summary>
    public CharacterUnlocks characterUnlocks = new();
    public RunBonuses runBonuses = new();
    public StuntVehicleSettings stuntVehicleSettings = new();

    // Nothing in the game reads these yet.
    public int FreeMysteryChestTimerInHours;
}
