namespace Game;

/// <summary>The game's tuning. Everybody reads it through the resource loader; only test groups and the server change it.</summary>
public sealed partial class GeneralConfigsAsset : SerializedDataAsset
{
    public string ConfigVersionName = "";
    [NotStored] public bool AbTestApplied;
    public AbTestGroup[] AbTestGroups = [];
    public AbTestGroup[] AbTestGroupsAndroid = [];
    public AbTestGroup[] AbTestGroupsIos = [];

    // Lanes, world and movement
    public float JunctionRotationTime;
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
    /// <summary>Seconds until one unit is back.</summary>
    public long MissionEnergyRecoveryInterval = 600;
    public MissionSettings missionSettings = new();

    public GeneralConfigFlags BooleanFlags;
}
