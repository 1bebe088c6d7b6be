using System.Collections;

namespace Varnel.Skills;

/// <summary>Runs the skills of items.</summary>
public abstract partial class SkillExecuterBase : Component
{
    public Routines? mec { get; set; }
    public List<ItemActivation> itemAssetActivations { get; } = [];

    public ItemActivation? ActivateNewItemAssetSkills(ItemAsset item, SkillAction action, SkillData? sharedSkillData = null,
        BitArray? skillsEnabled = null, SkillDataFlags provided = SkillDataFlags.None) =>
        NotYet.Answer<ItemActivation?>(null);
    public virtual ItemActivation? FindItemAssetActivations(GlobalType itemType) => NotYet.Answer<ItemActivation?>(null);
    public virtual void KillAllSkills() => NotYet.Say();
}
