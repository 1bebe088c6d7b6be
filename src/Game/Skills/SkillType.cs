namespace Varnel.Skills;

public enum SkillType : byte
{
    None = 0, DoubleCoins, Magnet, FirstPerson, SuperHero, Pogostick, SuperPowers, AlwaysActive, DocumentationSkill, MAX,
}
