namespace Game;

/// <summary>The game's tuning. Everybody reads it through the resource loader; only test groups and the server change it.</summary>
/// <remarks>
/// Rewards: the values of power-ups, collectables, chests and all that is given.<br/>
/// Offers: the values of adverts, offers, goals, leaderboards, sites and the interface.<br/>
/// Lookups: switches and groups by their name.<br/>
/// Reading: takes the missions of test groups out of the text that the server sends.<br/>
/// Faults: values with which the game could not go on.<br/>
/// Placements (in Progress): which offer stands where.<br/>
/// TestGroups (in Progress): writes a test group's values over a copy.<br/>
/// TestValues (in Progress): the single values that a test group can set.<br/>
/// </remarks>
public sealed partial class GeneralConfigsAsset : SerializedDataAsset
{
    public string ConfigVersionName = "";
    public AbTestGroup[] AbTestGroups = [];
    public AbTestGroup[] AbTestGroupsAndroid = [];
    public AbTestGroup[] AbTestGroupsIos = [];

    // Lanes, world and movement
    public float LaneWidth;
    public float LayerHeight = 5;
    public SwipeSettings swipeSettings = new();
    public float FullHitThreshold;
    public float RampSideHitMaxStep = 1;
    public float CharacterScale = 1;
    public float MovementTransitionDuration = 0.1f;
    public float ResumeRunCutOffDistance = 40;
    public BasicRunnerSettings BasicRunnerSettings = new();
    public WallRunSettings WallRunSettings = new();
    public SuperHeroSettings SuperHeroSettings = new();

    // Energy, power and speed
    public float EnergyFromBattery = 0.5f;
    public int MaxPower = 3;
    public int SpeedIncreaseSteps = 5;
    public int RunSpeedIncreaseDistance = 1800;
    public float StuntBlockSpacing = 400;
    public int MissionEnergyStartValue = 5;
    public int MissionEnergyMax = 5;
    /// <summary>Seconds until one unit of energy is back.</summary>
    public long MissionEnergyRecoveryInterval = 600;
    public MissionSettings missionSettings = new();

    public GeneralConfigFlags BooleanFlags;

    // Nothing in the game reads these yet.
    [NotStored] public bool AbTestApplied;
    public float JunctionRotationTime;
}
