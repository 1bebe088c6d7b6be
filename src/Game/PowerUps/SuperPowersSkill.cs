/*
 * Keeps one static flag, initially false, that outlives any single instance.
 */
namespace Game;

[AssetMenu("RUdeza/Skills/SuperPowers")]
[SkillInfo(SkillCategory.Gameplay, "Super Powers", SkillType.AlwaysActive)]
public sealed partial class SuperPowersSkill : GameSkill
{
    public static bool SuperPowersActive { get; set; }
}
