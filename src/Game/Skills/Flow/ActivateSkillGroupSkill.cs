namespace Varnel.Skills;

/// <summary>Starts another group of its item, once or several times.</summary>
[AssetMenu("RUdeza/Skills/ActivateSkillGroup")]
[SkillInfo(SkillCategory.FlowControl, "ActivateGroup", SkillType.AlwaysActive)]
public sealed class ActivateSkillGroupSkill : BaseSkill
{
    /// <summary>The group, counted from 1; 0 for none.</summary>
    public byte skillGroupId;
    public uint count = 1;
    /// <summary>The item's value of this kind says how often the group starts, in place of the count.</summary>
    public StatType getCountFromStat;
    /// <summary>Each start waits for the end of the one before.</summary>
    public bool blockBetweenEach = true;
    /// <summary>Each start waits only until the one before has come to its skill of this number.</summary>
    public byte blockOnlyUntilIdStarted;
    /// <summary>Seconds from start to start.</summary>
    public float delayBetweenActivations;
    /// <summary>The skill keeps no data when there is nothing to remember.</summary>
    public bool nullActivationIfPossible = true;

    private bool RunSideBySide => !blockBetweenEach && blockOnlyUntilIdStarted == 0;

    public override SkillData? CreateSkillData(SkillGroupActivation group, byte skillIndex) =>
        nullActivationIfPossible && !blockBetweenEach && !IsBlocking && delayBetweenActivations <= 0 ? null
            : new ActivateSkillGroupSkillData(group, skillIndex) { activations = RunSideBySide ? [] : null };

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        if (skillGroupId == 0) return SkillResult.Done;
        ActivateSkillGroupSkillData? data = group.DataOf<ActivateSkillGroupSkillData>(skillIndex);
        if (data?.currentActivation is { } last)
        {
            data.elapsed += Time.Delta;
            if (IsWaitingFor(last) || IsTooEarly(data)) return SkillResult.YieldFrame;
        }
        if (group.ProjectState(skillIndex) == 0)
        {
            for (long left = CountFor(group) - (data?.count ?? 0); left > 0; left--)
            {
                SkillGroupActivation started =
                    group.itemAssetActivations.ActivateSkillGroup((byte)(skillGroupId - 1), group.groupActivationId, existing: null);
                if (data is null) continue;
                data.currentActivation = started;
                data.activations?.Add(started);
                data.count++;
                if (IsWaitingFor(started) || IsTooEarly(data)) return SkillResult.YieldFrame;
            }
            group.SetProjectState(skillIndex, 1);
        }
        if (data is null) return SkillResult.Done;
        if (IsBlocking && blockOnlyUntilIdStarted == 0
            && (data.activations?.Exists(IsRunning) ?? (data.currentActivation is { } current && IsRunning(current))))
            return SkillResult.YieldFrame;
        data.currentActivation = null;
        data.activations = null;
        return SkillResult.Done;
    }

    /// <summary>A stat that was divided by 0 has no end, but an item counts its groups in a byte.</summary>
    private long CountFor(SkillGroupActivation group) => getCountFromStat == StatType.None ? count
        : (long)MathF.Round(MathF.Min(group.itemAssetActivations.itemAsset.GetStatValue(getCountFromStat, level: 0), byte.MaxValue));

    private static bool IsRunning(SkillGroupActivation group) => group.status < SkillResult.Done;

    private bool IsWaitingFor(SkillGroupActivation group) => blockBetweenEach && IsRunning(group)
        && (blockOnlyUntilIdStarted == 0 || group.skillIndex < blockOnlyUntilIdStarted);

    private bool IsTooEarly(ActivateSkillGroupSkillData data)
    {
        if (delayBetweenActivations <= 0) return false;
        if (data.elapsed < delayBetweenActivations) return true;
        data.elapsed -= delayBetweenActivations;
        return false;
    }
}
