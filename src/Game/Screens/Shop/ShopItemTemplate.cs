namespace Game;

/// <summary>A card of the shop: something to buy, the free item or the special offer.</summary>
public sealed class ShopItemTemplate : Component
{
    public InputListener? BGImage;
    public UiText ItemNameText = null!;
    public UiText OfferDescriptionText = null!;
    public UiText AmountText = null!;
    public Image Image = null!;
    public Image SecondImage = null!;
    public UiRect ValueStamp = null!;
    public UiText ValueStampText = null!;
    public InputListener BuyButton = null!;
    public UiText BuyButtonText = null!;
    public Image BuyButtonItemImage = null!;
    public UiRect ItemTimerLayout = null!;
    public UiText TimerLayoutText = null!;
    public ClipPlayer? BuyButtonAnim;

    public bool offeritem { get; set; }
    public bool freeItem { get; set; }
}
