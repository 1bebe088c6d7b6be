namespace Varnel.Skills;

/// <summary>Ends another skill of its group. One that has ended already is cleaned up.</summary>
[AssetMenu("RUdeza/Skills/EndSkill")]
[SkillInfo(SkillCategory.FlowControl, "End skill", SkillType.AlwaysActive)]
public sealed class EndSkillExecutionSkill : BaseSkill
{
    public short targetSkillIndex;
    public bool alsoCleanup = true;
    /// <summary>The target is counted from this skill.</summary>
    public bool indexIsRelative;
    public ConditionalCheck conditionalCheck;

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        int target = targetSkillIndex + (indexIsRelative ? skillIndex : 0);
        if (target < 0 || target >= group.skillExecutionDatas.Length || !conditionalCheck.Check(group, skillIndex)
            || group.IsFinished(target)) return SkillResult.Done;
        if (!group.IsDone(target)) group.skillExecutionDatas[target].skillActivationEnded |= SkillGroupActivationBase.BitDone;
        else if (alsoCleanup) group.Finish(target);
        return SkillResult.Done;
    }
}
