namespace Varnel.Skills;

/// <summary>Skills that run one after the other when their event comes.</summary>
public sealed class SkillGroup
{
    public SkillAction Action;
    public int GlobalTypeFlags = -1;
    public SkillDataFlags requiredSkillData;
    public SkillGroupFlags skillGroupFlags;
    public byte allowedTriggerGroups;
    public List<BaseSkill> Skills = [];
    public string description = "";
}
