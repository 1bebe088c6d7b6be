namespace Game;

/// <summary>Shows the next target of the mission. Each type of mission has a template with the parts that it needs.</summary>
public sealed partial class MissionTargetInfo : Component
{
    public UiText HeaderText = null!;
    public UiText? TargetText;
    public UiText? TargetProgressText;
    public Image? TargetImage;
    public Image? TargetFillImage;
    public Image? LetterBoxTemplateBG;
    /// <summary>The plate behind the letters.</summary>
    public UiRect? DiBan;
    public UiRect? LetterBoxTemplate;
    public UiRect? LetterBoxLayout;
    public Sprite? SilverLetterBox;
    public Sprite? GoldLetterBox;

    public void SetTarget(bool nextTarget, bool missionComplete) => NotYet.Say();
}
