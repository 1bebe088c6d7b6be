namespace Varnel.Skills;

/// <summary>Changes what is added to the values of its item, for as long as the game runs.</summary>
[AssetMenu("RUdeza/Skills/ModifyStat")]
[SkillInfo(SkillCategory.Stats, "ModifyStat", SkillType.AlwaysActive)]
public sealed class ModifyStatSkill : BaseSkill
{
    public StatType statType;
    public ModifyStatAction action;
    public float value;

    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex)
    {
        foreach (ref ItemStat stat in group.itemAssetActivations.itemAsset.stats.AsSpan())
            if (stat.statType == statType) stat.value.runtimeValueFlat = action.Apply(stat.value.runtimeValueFlat, value);
        return SkillResult.Done;
    }
}
