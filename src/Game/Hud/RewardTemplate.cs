namespace Game;

/// <summary>A tile with one reward.</summary>
public sealed class RewardTemplate : Component
{
    public Image? RewardBGImage;
    public Image? RewardImage;
    public UiText RewardAmountText = null!;
}
