// Nothing in the game calls these yet.
using System.Collections;

namespace Varnel.Skills;

public partial class SkillStatSet
{
    public ItemStat[] linkedStats { get; } = linkedStats;

    /// <summary>0 without a stat of that type; otherwise the first one counts.</summary>
    public float GetCalculatedValue(StatType type) => Array.Find(skillStats, stat => stat.statType == type)?.CalculatedValue ?? 0;

    public bool IsEquipped(GlobalType type) => EquippedItems.Exists(item => item.globalType == type);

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
