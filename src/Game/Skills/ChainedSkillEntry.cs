namespace Varnel.Skills;

/// <summary>The state of one skill in a running group.</summary>
public struct ChainedSkillEntry
{
    /// <summary>Bits of <see cref="SkillGroupActivationBase"/>, and the skill's own state in the low four.</summary>
    public byte skillActivationEnded;
    public byte childSkillIndex;
    public SkillData? skillActivation;
}
