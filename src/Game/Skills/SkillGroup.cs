namespace Varnel.Skills;

/// <summary>Skills that run one after the other when their event comes.</summary>
public sealed class SkillGroup
{
    public SkillAction Action;
    /// <summary>Has no effect.</summary>
    public int GlobalTypeFlags = -1;
    /// <summary>Has no effect.</summary>
    public SkillDataFlags requiredSkillData;
    public SkillGroupFlags skillGroupFlags;
    /// <summary>Has no effect.</summary>
    public byte allowedTriggerGroups;
    public List<BaseSkill> Skills = [];
    /// <summary>A note for whoever edits the item.</summary>
    public string description = "";
}
