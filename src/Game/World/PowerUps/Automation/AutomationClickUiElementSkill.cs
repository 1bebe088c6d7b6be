namespace Game;

/// <summary>Names an element of the interface to click. No item uses this step yet.</summary>
[AssetMenu("RUdeza/Skills/AutomationClickUiElement")]
[SkillInfo(SkillCategory.Automation, "ClickUiElement", SkillType.AlwaysActive)]
public sealed class AutomationClickUiElementSkill : AutomationSkill
{
    public ID UIElementType;
    public string UIElementArg1 = "";
    public float TimeoutSeconds = 10;
    public float ClickDelaySecondsMax = 2;
    public float ClickDelayChance = 0.75f;
    // Shares of the element's size.
    public float NormalizedClickPosMinX = 0.02f;
    public float NormalizedClickPosMaxX = 0.98f;
    public float NormalizedClickPosMinY = 0.02f;
    public float NormalizedClickPosMaxY = 0.98f;

    public override bool IsBlocking => true;
}
