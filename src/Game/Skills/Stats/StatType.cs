/*
 * Keys the stats: ModifyStatSkill and SkillStatSet change each entry whose type equals the one
 * given.
 */
namespace Varnel.Skills;

public enum StatType : byte
{
    None = 0,
    Damage = 1,
    Defence = 2,
    Health = 3,
    SkillActivationCount = 4,
    Speed = 5,
    SodaRequirement = 6,
    Duration = 7,
    Knockback = 8,
    COUNT = 9,
}
