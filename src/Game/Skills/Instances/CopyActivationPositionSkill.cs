namespace Varnel.Skills;

/// <summary>Notes where an instance is now and where it looks, for its own data, for other skills' or in data of this skill.</summary>
[AssetMenu("RUdeza/Skills/CopyActivationPosition")]
[SkillInfo(SkillCategory.SkillData, "Copy activation position", SkillType.AlwaysActive)]
public sealed class CopyActivationPositionSkill : BaseSkill
{
    /// <summary>The skill offers a copy of its own instead of writing into what it finds.</summary>
    public bool provideCopy;
    // Look in the group that has started this one instead of in this one.
    public bool findSourceFromCaller;
    public bool findTargetFromCaller;
    /// <summary>Brings the source up to date first.</summary>
    public bool modifyOriginal = true;
    public bool copyPositionFromInstance = true;
    public bool copyForwardFromInstance = true;

    private bool CopiesFromInstance => copyPositionFromInstance || copyForwardFromInstance;

    public override SkillDataFlags ProvidedSkillData => provideCopy ? SkillDataFlags.ActivationPosition : SkillDataFlags.None;

    public override SkillDataFlags RequiredSkillData =>
        (modifyOriginal || provideCopy ? SkillDataFlags.ActivationPosition : SkillDataFlags.None)
        | (modifyOriginal || CopiesFromInstance ? SkillDataFlags.Instance : SkillDataFlags.None);

    public override SkillData? CreateSkillData(SkillGroupActivation group, byte skillIndex) =>
        provideCopy ? new InstanceSkillData(group, skillIndex) : null;

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        // The caller is known only while it starts this group.
        SkillGroupActivation? caller = group.GetCallerGroupActivation();
        if ((findSourceFromCaller || findTargetFromCaller) && caller is null) return SkillResult.Done;
        SkillData? source = Find(findSourceFromCaller, RequiredSkillData);
        Node? instance = (source as IInstanceData)?.GetInstance().Live();
        if (modifyOriginal)
        {
            if (instance == null) return SkillResult.Done;
            Note(instance, source as IActivationPositionData);
        }
        if (provideCopy)
        {
            InstanceSkillData own = group.DataOf<InstanceSkillData>(skillIndex)!;
            if (RequiredSkillData != SkillDataFlags.ActivationPosition) Note(instance, own);
            else if (source is IActivationPositionData place)
                (own.activationPos, own.activationForward) = (place.GetActivationPosition(), place.GetActivationForward());
            return SkillResult.Done;
        }
        Note(instance, (findSourceFromCaller == findTargetFromCaller ? source
            : Find(findTargetFromCaller, SkillDataFlags.ActivationPosition)) as IActivationPositionData);
        return SkillResult.Done;

        SkillData? Find(bool fromCaller, SkillDataFlags wanted) =>
            fromCaller ? caller!.FindSkillData(wanted, caller.skillIndex) : group.FindSkillData(wanted, skillIndex);
    }

    private void Note(Node? instance, IActivationPositionData? into)
    {
        if (instance == null || into is null) return;
        if (copyForwardFromInstance) into.SetActivationForward(instance.Forward);
        if (copyPositionFromInstance) into.SetActivationPosition(instance.Position);
    }
}
