namespace Varnel.Skills;

/// <summary>What a skill keeps for one activation of its group.</summary>
public partial class SkillData(SkillGroupActivation skillGroupActivation, byte skillIndex)
{
    public byte skillIndex { get; } = skillIndex;
    public bool VisualOnly { get; set; }
    public SkillGroupActivation skillGroupActivation { get; } = skillGroupActivation;
}
