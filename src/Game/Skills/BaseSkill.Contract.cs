namespace Varnel.Skills;

public abstract partial class BaseSkill
{
    public virtual bool IsBlocking => _BlockExecution;
    /// <summary>What later skills find in this one's data once it has ended.</summary>
    public virtual SkillDataFlags ProvidedSkillData => SkillDataFlags.None;
    public virtual SkillDataFlags RequiredSkillData => SkillDataFlags.None;
    public virtual SkillData? CreateSkillData(SkillGroupActivation group, byte skillIndex) => null;

    /// <summary>Does the work of one frame.</summary>
    public abstract SkillResult Execute(SkillGroupActivation group, byte skillIndex);

    /// <summary>Puts away what the skill has left. The call may come for a skill that never ran, and more than once.</summary>
    public virtual void Cleanup(SkillGroupActivationBase group, byte skillIndex) { }
}
