namespace Game;

/// <summary>Names a panel to wait for. No item uses this step yet.</summary>
[AssetMenu("RUdeza/Skills/AutomationWaitMenuPanelActive")]
[SkillInfo(SkillCategory.Automation, "WaitMenuPanelActive", SkillType.AlwaysActive)]
public sealed class AutomationWaitMenuPanelActiveSkill : AutomationSkill
{
    public PanelId PanelType;
    public float TimeoutSeconds = 20;

    public override bool IsBlocking => true;
}
