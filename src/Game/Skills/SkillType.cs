/*
 * Numbers the skill types; MAX sizes the BitArray in SkillStatSet, which these values index, so it
 * must stay above the others.
 */
namespace Varnel.Skills;

public enum SkillType : byte
{
    None = 0,
    DoubleCoins = 1,
    Magnet = 2,
    FirstPerson = 3,
    SuperHero = 4,
    Pogostick = 5,
    SuperPowers = 6,
    AlwaysActive = 7,
    DocumentationSkill = 8,
    MAX = 9,
}
