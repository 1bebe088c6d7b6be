/*
 * Numbers the stats from 0; COUNT is 9, the values before it.
 */
namespace Varnel.Skills;

public enum StatType : byte
{
    None = 0, Damage, Defence, Health, SkillActivationCount, Speed, SodaRequirement, Duration, Knockback, COUNT,
}
