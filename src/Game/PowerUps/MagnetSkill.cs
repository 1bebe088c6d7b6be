/*
 * Exposes one static switch, false until some code sets it.
 */
namespace Game;

[AssetMenu("RUdeza/Skills/Magnet")]
[SkillInfo(SkillCategory.Gameplay, "Magnet", SkillType.AlwaysActive)]
public sealed partial class MagnetSkill : GameSkill
{
    public static bool MagnetActive { get; set; }
}
