/*
 * Holds a single on/off value for the whole program, initially off.
 */
namespace Game;

[AssetMenu("RUdeza/Skills/FirstPerson")]
[SkillInfo(SkillCategory.Gameplay, "FirstPerson", SkillType.AlwaysActive)]
public sealed partial class FirstPersonSkill : GameSkill
{
    public static bool FirstPersonActive { get; set; }
}
