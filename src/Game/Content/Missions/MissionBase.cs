namespace Game;

/// <summary>The targets of a mission and how far the player has come.</summary>
public abstract partial class MissionBase
{
    /// <summary>
    /// The targets. A story mission goes from one to the next with one count. A daily mission has one for each place, and only that
    /// of its own place counts.
    /// </summary>
    public int[] targetMax = [];
    public MissionTargetType MissionTargetType;
    public int specificTargetIndex = -1;
    [NotStored] public int progress;
    /// <summary>How many targets have been reached: the player's stars.</summary>
    [NotStored] public int completion;
    /// <summary>For how many targets the player has his reward.</summary>
    [NotStored] public int claim;
    /// <summary>The progress that the player was told last.</summary>
    [NotStored] public int progressShownGameplay;

    public int completionCount { get => completion; set => completion = value; }
    public int currentProgress => progress;

    public bool isMissionCompleted => completion >= LevelCount;
    public bool isMissionClaimed => claim >= LevelCount;

    /// <summary>0 once all targets are reached.</summary>
    public int currentTarget => isMissionCompleted ? 0 : TargetOf(completion);
    public int previousTarget => completion > 0 ? TargetOf(completion - 1) : 0;

    private bool HasOneTarget => MissionTargetType == MissionTargetType.SpecificTarget;
    private int LevelCount => HasOneTarget ? 1 : targetMax.Length;

    /// <summary>False for a daily mission without a place.</summary>
    private bool HasTargets => !HasOneTarget || IsLevel(specificTargetIndex);

    private int TargetOf(int level)
    {
        int index = HasOneTarget ? specificTargetIndex : level;
        return IsLevel(index) ? targetMax[index] : 0;
    }

    private bool IsLevel(int index) => (uint)index < (uint)targetMax.Length;
}
