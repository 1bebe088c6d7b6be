/*
 * Turns a condition on the earlier skills into a result: Terminate if it holds, otherwise Done.
 */
namespace Varnel.Skills;

/// <summary>Ends its group when its condition holds.</summary>
[AssetMenu("RUdeza/Skills/TerminateGroup")]
[SkillInfo(SkillCategory.FlowControl, "TerminateGroup", SkillType.AlwaysActive)]
public sealed class TerminateSkillGroupSkill : BaseSkill
{
    /// <summary>
    /// Left at its default, the comparison is Disabled and gives false, so the group isn't ended.
    /// </summary>
    public ConditionalCheck conditionalCheck;

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex) =>
        conditionalCheck.Check(group, skillIndex) ? SkillResult.Terminate : SkillResult.Done;
}
