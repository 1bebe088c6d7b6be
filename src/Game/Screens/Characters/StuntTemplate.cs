namespace Game;

/// <summary>A stunt of a character, with the button that raises its level.</summary>
public sealed class StuntTemplate : Component
{
    public InputListener UpgradeStuntButton = null!;
    public Image StuntImage = null!;
    public UiText StuntLevelText = null!;
    public Node NotificationIcon = null!;
    public Node LockedIcon = null!;
    public Node StuntLevelIndicatorsHolder = null!;
    /// <summary>One for each level above the first.</summary>
    public Image[] StuntLevelIndicators = [];
    public Node StuntPriceLayout = null!;
    public UiText StuntPriceText = null!;
    public InputListener StuntBuyButton = null!;
    public UiText StuntBuyButtonText = null!;
    public Image StuntBuyButtonImg = null!;
    public Image StuntNoEnoughBuyButtonImg = null!;

    public CharacterType StuntCharacter { get; set; }
    public StuntType StuntType { get; set; }
}
