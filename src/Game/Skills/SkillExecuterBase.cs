using System.Collections;

namespace Varnel.Skills;

/// <summary>Runs the skills of items.</summary>
public abstract partial class SkillExecuterBase : Component
{
    public SkillDebugFlags debugFlags;

    public Routines? mec { get; set; }
    /// <summary>In the order in which they were started.</summary>
    public List<ItemActivation> itemAssetActivations { get; } = new(2);

    public ItemActivation ActivateNewItemAssetSkills(ItemAsset item, SkillAction action, SkillData? sharedSkillData = null,
        BitArray? skillsEnabled = null, SkillDataFlags provided = SkillDataFlags.None) =>
        NotYet.Answer(new ItemActivation(item, this));
    public virtual ItemActivation? FindItemAssetActivations(GlobalType itemType) => NotYet.Answer<ItemActivation?>(null);
    public virtual void KillAllSkills() => NotYet.Say();
    /// <summary>Hears what all groups and skills report of their work.</summary>
    public void Debug(string text, SkillDebugFlags category) => NotYet.Say();
}
