using System.Collections;

namespace Varnel.Skills;

/// <summary>The values of somebody who wears items, and the skills that he may use. Nothing in the game uses it yet.</summary>
public class SkillStatSet(ItemStat[] linkedStats)
{
    private readonly SkillStat[] skillStats =
        [.. linkedStats.Select(static stat => new SkillStat(stat.statType, stat.value.GetValue(0)))];

    public ItemStat[] linkedStats { get; } = linkedStats;

    /// <summary>What is worn, in the order in which it was put on.</summary>
    public List<ItemAsset> EquippedItems { get; } = new(5);
    /// <summary>Which skills are on, by their type; all are without it.</summary>
    public BitArray? skillsEnabled { get; private set; }

    /// <summary>0 without a stat of that type; otherwise the first one counts.</summary>
    public float GetCalculatedValue(StatType type) => Array.Find(skillStats, stat => stat.statType == type)?.CalculatedValue ?? 0;

    public bool IsEquipped(GlobalType type) => EquippedItems.Exists(item => item.globalType == type);

    public void ModifyStat(StatType type, ModifyStatAction action, float amount)
    {
        if (!Enum.IsDefined(action)) return;
        foreach (SkillStat stat in skillStats)
        {
            if (stat.statType != type) continue;
            stat.CalculatedValue = action.Apply(stat.CalculatedValue, amount);
            GameLog.Write(this, GameLogLevel.DLevel4, $"Value changed for skill stat: {type} value now: {stat.CalculatedValue}");
        }
    }

    /// <summary>Applies the items on top of what they have changed before: it adds up with every change of clothes.</summary>
    public void ApplyItemStats()
    {
        foreach (ItemAsset item in EquippedItems)
            foreach (ItemStat stat in item.stats) ModifyStat(stat.statType, stat.modifyStatAction, stat.value.GetValue(0));
    }

    public virtual void Equip(ItemAsset item)
    {
        GameLog.Write(this, GameLogLevel.DLevel4, $"Equip item: {item.globalType}");
        EquippedItems.Add(item);
        ApplyItemStats();
    }

    public virtual void Unequip(GlobalType type)
    {
        GameLog.Write(this, GameLogLevel.DLevel4, $"Unequip item: {type}");
        int index = EquippedItems.FindIndex(item => item.globalType == type);
        if (index >= 0) EquippedItems.RemoveAt(index);
        ApplyItemStats();
    }

    /// <summary>The first item always stays.</summary>
    public virtual void UnequipAndReplace(ItemAsset? old, ItemAsset? with)
    {
        if (old != null) GameLog.Write(this, GameLogLevel.DLevel4, $"UnequipAndReplace item: {old.globalType}");
        if (old == null || with == null) return;
        int index = EquippedItems.Count < 2 ? -1 : EquippedItems.FindIndex(1, item => item.globalType == old.globalType);
        if (index >= 0) EquippedItems[index] = with;
        ApplyItemStats();
    }

    /// <summary>From now on only the listed skills are on.</summary>
    public void EnableSkillToggle(object source, SkillType[]? skills)
    {
        GameLog.Write(this, GameLogLevel.DLevel3, $"Skill toggle enabled from {source}");
        if (skills is null) return;
        skillsEnabled = new BitArray((int)SkillType.MAX);
        foreach (SkillType skill in skills) skillsEnabled[(int)skill] = true;
    }

    public void SetSkillEnabled(SkillType skill, bool enabled)
    {
        if (skillsEnabled is null) return;
        GameLog.Write(this, GameLogLevel.DLevel3, $"Enabled skill {skill}");
        skillsEnabled[(int)skill] = enabled;
    }

    public bool IsSkillEnabled(SkillType skill) => skillsEnabled is null || skillsEnabled[(int)skill];
}
