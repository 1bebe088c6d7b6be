namespace Game;

/// <summary>Shows what a special offer holds.</summary>
public sealed partial class OfferLayout : Component
{
    public UiText headerText = null!;
    public Image? offerImage;
    public UiText? offerDescription;
    public UiText? offerDescriptionFirstPart;
    public UiText? offerDescriptionSecondPart;
    public UiRect rewardLayout = null!;
    /// <summary>Copied for each reward where the tiles don't stand in their places already.</summary>
    public RewardTemplate? rewardTemplate;
    public UiRect? plusSign;
    public UiText? BuyButtonText;
    public Material? FontFallBackMat;
    public UiText[] textsToUseFallbackFontMat = [];

    /// <summary>A layout that cannot show the offer removes itself.</summary>
    public void SetupLayout(ShopItem offer) => NotYet.Say();
}
