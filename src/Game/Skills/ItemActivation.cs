using System.Collections;

namespace Varnel.Skills;

/// <summary>An item at work.</summary>
public sealed partial class ItemActivation(ItemAsset itemAsset, SkillExecuterBase skillExecuter)
{
    public ItemAsset itemAsset { get; } = itemAsset;
    public SkillExecuterBase skillExecuter { get; } = skillExecuter;
    public List<SkillGroupActivation> skillGroupActivations { get; } = new(1);
    /// <summary>For skills that find nothing among the earlier ones of their group.</summary>
    public SkillData? sharedSkillData { get; set; }
    public SkillDataFlags skillDataProvided { get; set; }
    /// <summary>By skill type; all without it.</summary>
    public BitArray? skillsEnabled { get; set; }
    public SkillResult status { get; set; }

    /// <summary>Starts a group of the item, or starts it anew, and runs it as far as it goes at once.</summary>
    public SkillGroupActivation ActivateSkillGroup(byte groupIndex, ushort callerId, SkillGroupActivation? existing) =>
        NotYet.Answer(new SkillGroupActivation(this, groupIndex));
    /// <summary>A frame's work on a running group.</summary>
    public SkillResult ProcessGroup(SkillGroupActivation group) => NotYet.Answer(SkillResult.AtEnd);

    public string GroupLabel(SkillGroupActivationBase group) => NotYet.Answer("");
    public string SkillLabel(SkillGroupActivationBase group, byte skillIndex) => NotYet.Answer("");
}
