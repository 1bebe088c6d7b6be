/*
 * Holds the running value of one stat, as a class so that SkillStatSet can change it while looping
 * over its array.
 */
namespace Varnel.Skills;

public sealed class SkillStat(StatType statType, float value)
{
    public StatType statType { get; } = statType;
    public float CalculatedValue { get; set; } = value;
}
