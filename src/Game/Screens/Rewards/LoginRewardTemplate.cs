namespace Game;

/// <summary>A day of the login calendar.</summary>
public sealed class LoginRewardTemplate : Component
{
    public UiText DayNumberText = null!;
    public Image? BGImage;
    public Image RewardIcon = null!;
    public UiText RewardSumText = null!;
    /// <summary>Sets the stamp on a day that has just been claimed; switched off until then.</summary>
    public ClipPlayer CollectAnim = null!;
    public Image CollectedImage = null!;
    public Image Day = null!;
}
