namespace Varnel.Skills;

/// <summary>A note between the skills of a group. It does nothing.</summary>
[AssetMenu("RUdeza/Skills/Documentation")]
[SkillInfo(SkillCategory.Misc, SkillType.DocumentationSkill, SkillType.AlwaysActive)]
public sealed class DocumentationSkill : BaseSkill
{
    public string text = "";

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex) => SkillResult.Done;
}
