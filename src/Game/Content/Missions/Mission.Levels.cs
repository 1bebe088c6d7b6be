namespace Game;

// A level counts from 0; a mission with all its stars keeps the values of the last one.
public sealed partial class Mission
{
    public int GetTargetSpacing(int level) => Choose(level, TargetSpacing1, TargetSpacing2, TargetSpacing3);
    public int GetHealthSpacing(int level) => Choose(level, HealthSpacing1, HealthSpacing2, HealthSpacing3);
    public int GetMinSpeed(int level) => Choose(level, MinSpeed1, MinSpeed2, MinSpeed3);
    public int GetMaxSpeed(int level) => Choose(level, MaxSpeed1, MaxSpeed2, MaxSpeed3);
    public string GetCurrentTargetString() => Choose(CurrentLevel, TargetString1, TargetString2, TargetString3);

    /// <summary>The target that screens show. Unlike <see cref="MissionBase.currentTarget"/> it stays when all is done.</summary>
    public int GetDisplayTarget() => targetMax[CurrentLevel];

    /// <summary>Somebody runs ahead of the player; his template has the goal's name.</summary>
    public bool IsChase => MissionGoal.ToString().StartsWith("Run_Catch_", StringComparison.Ordinal);

    private int CurrentLevel => Math.Min(completion, targetMax.Length - 1);

    /// <summary>Takes over what another mission asks for; targets, speeds, rewards and progress stay.</summary>
    public void CopyTuningFrom(Mission other)
    {
        SaveValueInt = other.SaveValueInt;
        MissionGoal = other.MissionGoal;
        SiteRestrictions = other.SiteRestrictions;
        PredefinedBlocks = other.PredefinedBlocks;
        EndBlock = other.EndBlock;
        TargetString1 = other.TargetString1;
        TargetString2 = other.TargetString2;
        TargetString3 = other.TargetString3;
        MissionDesc = other.MissionDesc;
        ObjectiveDesc = other.ObjectiveDesc;
        MissionDifficultyModifier = other.MissionDifficultyModifier;
        TargetSpacingVariance = other.TargetSpacingVariance;
        TargetSpacing1 = other.TargetSpacing1;
        TargetSpacing2 = other.TargetSpacing2;
        TargetSpacing3 = other.TargetSpacing3;
        HelpsWithFixes = other.HelpsWithFixes;
        MissionEvent = other.MissionEvent;
    }

    private static T Choose<T>(int level, T first, T second, T third) => level switch { 0 => first, 1 => second, _ => third };
}
