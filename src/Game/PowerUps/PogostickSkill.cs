/*
 * Stores its flag statically, so it belongs to no single instance.
 */
namespace Game;

[AssetMenu("RUdeza/Skills/Pogostick")]
[SkillInfo(SkillCategory.Gameplay, "Pogostick", SkillType.AlwaysActive)]
public sealed partial class PogostickSkill : GameSkill
{
    public static bool PogostickActive { get; set; }
}
