/*
 * Offers a program-wide flag that can be read without an instance.
 */
namespace Game;

[AssetMenu("RUdeza/Skills/SuperHero")]
[SkillInfo(SkillCategory.Gameplay, "SuperHero", SkillType.AlwaysActive)]
public sealed partial class SuperHeroSkill : GameSkill
{
    public static bool SuperHeroActive { get; set; }
}
