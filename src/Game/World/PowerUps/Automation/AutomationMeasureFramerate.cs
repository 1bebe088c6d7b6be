namespace Game;

/// <summary>Says for how long frames are to be counted. No item uses this step yet.</summary>
[AssetMenu("RUdeza/Skills/AutomationMeasureFramerate")]
[SkillInfo(SkillCategory.Automation, "MeasureFramerate", SkillType.AlwaysActive)]
public sealed class AutomationMeasureFramerate : AutomationSkill
{
    public float Seconds = 5;
}
