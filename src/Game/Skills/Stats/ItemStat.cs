/*
 * Ties a levelled value to a stat type and to the action with which SkillStatSet applies it.
 */
namespace Varnel.Skills;

public struct ItemStat
{
    public StatType statType;
    public LevelableFloat value;
    public ModifyStatAction modifyStatAction;
}
