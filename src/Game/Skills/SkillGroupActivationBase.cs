namespace Varnel.Skills;

/// <summary>A group of skills that runs, or has run.</summary>
public abstract partial class SkillGroupActivationBase(ItemActivation item, byte groupIndex)
{
    public SkillResult status { get; set; }
    public byte groupIndex { get; } = groupIndex;
    /// <summary>The next skill to start.</summary>
    public byte skillIndex { get; set; }
    public ushort callerGroupActivationId { get; set; }
    public ushort groupActivationId { get; set; }
    public ChainedSkillEntry[] skillExecutionDatas { get; set; } = [];
    public ItemActivation itemAssetActivations { get; } = item;

    public virtual void CleanupSkills() => NotYet.Say();
    public SkillData? FindSkillData(SkillDataFlags wanted, byte skillIndex, bool ignored, byte depth) =>
        NotYet.Answer<SkillData?>(null);
    public void AddRoutine(IEnumerator<float> routine, bool blocking, byte skillIndex) => NotYet.Say();
    /// <summary>Whether no routine holds the group up.</summary>
    public bool UpdateRoutines() => NotYet.Answer<bool>(true);
    public SkillGroupActivation? GetCallerGroupActivation() => NotYet.Answer<SkillGroupActivation?>(null);
    public BaseSkill GetSkill(byte skillIndex) => itemAssetActivations.itemAsset.SkillGroups[groupIndex].Skills[skillIndex];
    public byte ProjectState(byte skillIndex) => NotYet.Answer<byte>(default);
    public void SetProjectState(byte skillIndex, byte value) => NotYet.Say();
    public int GetConditionalBits(byte skillIndex, byte depth) => NotYet.Answer(0);
    public void LogGroup(string text, SkillDebugFlags category) => NotYet.Say();
    public void LogSkill(string text, byte skillIndex, SkillDebugFlags category) => NotYet.Say();
}
