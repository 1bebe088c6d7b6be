namespace Game;

/// <summary>A story mission: what it asks for, how its run is tuned, and the player's progress in it.</summary>
/// <remarks>
/// Levels: the values that hold for each star.<br/>
/// Reward: one thing that a mission gives.<br/>
/// Rewards: all rewards of one level.<br/>
/// SpeechBubble: something that is said in a mission; nothing says it yet.<br/>
/// </remarks>
public sealed partial class Mission : MissionBase
{
    public SaveItemId SaveValueInt;
    public MissionGoal MissionGoal;
    public SiteMask SiteRestrictions;
    /// <summary>Blocks that the run uses before, or in place of, those of its sites.</summary>
    public BlockIdentifier[] PredefinedBlocks = [];
    public BlockIdentifier EndBlock;
    public string TargetString1 = "";
    public string TargetString2 = "";
    public string TargetString3 = "";
    public string MissionDesc = "";
    public string ObjectiveDesc = "";
    public float MissionDifficultyModifier;
    public int TargetSpacingVariance;
    public int TargetSpacing1;
    public int TargetSpacing2;
    public int TargetSpacing3;
    public int HealthSpacingVariance = 50;
    public int HealthSpacing1 = 660;
    public int HealthSpacing2 = 660;
    public int HealthSpacing3 = 660;
    public int MinSpeed1 = 1;
    public int MaxSpeed1 = 2;
    public int MinSpeed2 = 2;
    public int MaxSpeed2 = 3;
    public int MinSpeed3 = 3;
    public int MaxSpeed3 = 5;
    public Rewards[] MissionRewards = [];
    public Rewards[] MissionClaimRewards = [];
    /// <summary>Given when the mission before this one is claimed.</summary>
    public Rewards[] MissionReachedRewards = [];
    public bool HelpsWithFixes;
    /// <summary>The action that the start of a run of this mission raises.</summary>
    public ID MissionEvent;
    public MissionFlags Flags;
}
