namespace Game;

[AssetMenu("RUdeza/Skills/AutomationMeasureFramerate")]
[SkillInfo(SkillCategory.Automation, "MeasureFramerate", SkillType.AlwaysActive)]
public sealed class AutomationMeasureFramerate : AutomationSkill
{
    public float Seconds = 5;
}
