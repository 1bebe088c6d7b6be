namespace Game;

/// <summary>Names a panel to close; its group does not wait for that. No item uses this step yet.</summary>
[AssetMenu("RUdeza/Skills/AutomationCloseMenuPanel")]
[SkillInfo(SkillCategory.Automation, "CloseMenuPanel", SkillType.AlwaysActive)]
public sealed class AutomationCloseMenuPanel : BaseSkill
{
    public PanelId PanelType;
    public PopupType popupType;
    public float TimeoutSeconds = 20;

    public override SkillData CreateSkillData(SkillGroupActivation group, byte skillIndex) => new WaitSkillData(group, skillIndex);
    public override SkillResult Execute(SkillGroupActivation group, byte skillIndex) => SkillResult.Done;
}
