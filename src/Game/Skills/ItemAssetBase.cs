namespace Varnel.Skills;

/// <summary>An item: its values and what it does. Loaded once and shared.</summary>
public abstract partial class ItemAssetBase : ExtendedStructArrayAsset
{
    public ItemStat[] stats = [];
    public List<SkillGroup> SkillGroups = [];
    public GlobalType globalType;
    // These have no effect.
    public TextId itemName;
    public TextId itemDescription;
    public SkillType[] alwaysEnabledSkills = [];
}
