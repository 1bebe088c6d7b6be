/*
 * Checks the items that are power-ups: their first skill must be of the matching type, and no two
 * may share an icon. Items that the table does not list are passed over.
 */
namespace Game;

/// <summary>Who takes a power-up again gives its first skill new time, and the display tells power-ups apart by their icons.</summary>
public sealed class PowerUpItemsRule : IContentCheck
{
    private static readonly Dictionary<GlobalType, SkillType> PowerUps = new()
    {
        [GlobalType.Skill_SuperPowers] = SkillType.SuperPowers,
        [GlobalType.Skill_DoubleCoins] = SkillType.DoubleCoins,
        [GlobalType.Skill_Magnet] = SkillType.Magnet,
        [GlobalType.Skill_FirstPerson] = SkillType.FirstPerson,
        [GlobalType.Skill_SuperHero] = SkillType.SuperHero,
        [GlobalType.Skill_Pogostick] = SkillType.Pogostick,
    };

    public string Code => "C030";

    public void Check(ContentCheck check)
    {
        // The set spans all assets, so the second item with an icon is reported and the first is
        // not.
        HashSet<SpriteId> icons = [];
        foreach (ItemAsset item in check.All<ItemAsset>())
        {
            if (!PowerUps.TryGetValue(item.globalType, out SkillType type)) continue;
            // Fails without a group or a skill, too; later groups and skills are not looked at.
            // Only a full match assigns the skill whose icon the next branch reads.
            if (item.SkillGroups is not [{ Action: SkillAction.OnActivate, Skills: [GameSkill skill, ..] }, ..] || skill.skillType != type)
                check.Error(this, item, nameof(item.SkillGroups),
                    "the first skill of the first group, which OnActivate starts, is the one of type " + type);
            else if (!icons.Add(skill.SkillIcon))
                check.Error(this, item, nameof(item.SkillGroups),
                    "another power-up has the icon " + skill.SkillIcon + ": its badge would take the place of this one's");
        }
    }
}
