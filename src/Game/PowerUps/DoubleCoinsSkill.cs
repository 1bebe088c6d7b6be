/*
 * Keeps one static flag, shared by all instances, that starts false.
 */
namespace Game;

[AssetMenu("RUdeza/Skills/DoubleCoins")]
[SkillInfo(SkillCategory.Gameplay, "Double Coins", SkillType.AlwaysActive)]
public sealed partial class DoubleCoinsSkill : GameSkill
{
    public static bool DoubleCoinsActive { get; set; }
}
