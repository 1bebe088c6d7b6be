/*
 * Tests its condition once per Execute and, if it holds, hands the following skills to the group's
 * PassOver one by one, then is done either way.
 */
namespace Varnel.Skills;

/// <summary>Passes over the skills that follow when its condition holds.</summary>
[AssetMenu("RUdeza/Skills/SkipNextSkill")]
[SkillInfo(SkillCategory.FlowControl, "SkipNextSkills", SkillType.AlwaysActive)]
public sealed class SkipNextSkillsSkill : BaseSkill
{
    public ConditionalCheck conditionalCheck;
    public int countToSkip = 1;

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        if (!conditionalCheck.Check(group, skillIndex)) return SkillResult.Done;
        // Skill 2 with a count of 3 in a group of 5 gives min(5, 4) = 4, so 3 and 4 are passed
        // over. Adding as long keeps a huge count from overflowing; a count of 0 or less skips
        // nothing.
        int last = (int)Math.Min((long)skillIndex + countToSkip, group.skillExecutionDatas.Length - 1);
        for (int i = skillIndex + 1; i <= last; i++)
        {
            group.LogSkill(skillIndex, SkillDebugFlags.Unsorted, $"skip skill {i}");
            group.PassOver(i);
        }
        return SkillResult.Done;
    }
}
