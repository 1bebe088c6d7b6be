namespace Game;

/// <summary>The inside of one kind of popup. It has only what that kind shows.</summary>
public sealed class PopupAddon : Component
{
    public UiText? HeaderText;
    public UiText? UpperText;
    public Image? PopupImage;
    public Image? SecondPopupImage;
    public Image? ThirdPopupImage;
    public UiText? BottomText;
    /// <summary>Goes grey while it would ask for an advert that is not to be had.</summary>
    public InputListener? OKButton;
    /// <summary>Has no effect.</summary>
    public InputListener? CancelButton;
    /// <summary>Closes the popup in place of the usual movement.</summary>
    public ClipPlayer? TimelineClip;
    public Node? ExtraGameObject;
    public bool DisablePopupDarken;

    private int rewardAmount;

    public void Setup(PopupType popupType, string headerText, string upperText, Sprite?[] images, string bottomText,
        bool disableExtraObject)
    {
        if (HeaderText != null) HeaderText.Text = headerText;
        if (UpperText != null) UpperText.Text = upperText;
        if (PopupImage != null && images.Length > 0) PopupImage.Sprite = images[0];
        ShowFurther(SecondPopupImage, images, 1);
        ShowFurther(ThirdPopupImage, images, 2);
        if (BottomText != null) BottomText.Text = bottomText;
        if (BottomText != null && bottomText.Split('x') is [_, var amount, ..])
            _ = int.TryParse(amount, NumberStyles.Integer, CultureInfo.InvariantCulture, out rewardAmount);
        if (ExtraGameObject != null && disableExtraObject) ExtraGameObject.Active = false;
        Node.Active = true;
        if (KeldaSdk.Instance.HasInters) KeldaSdk.Instance.ShowInters("Popup" + Node.Name, onClose: null);
    }

    /// <summary>Called by name from a button: a video pays the coins once more.</summary>
    public void DoubleCoin() => RewardVideo.Show(GUIPanels.instance!.RewardType, "ClaimReward", () =>
    {
        DataHandler.instance!.CoinsGiven(rewardAmount, CurrencyGainReason.none, ignored: true);
        // The popup may have gone while the video ran.
        if (this == null) return;
        if (BottomText != null) BottomText.Text = NumberText.Times(rewardAmount * 2);
        GUIPanels.instance!.GetInstance<UiCanvas_Popup>().Live()?.PopupOkClicked(true);
    }, reportsNumber: false);

    private static void ShowFurther(Image? picture, Sprite?[] images, int index)
    {
        if (picture == null || images.Length <= index) return;
        picture.Sprite = images[index];
        picture.Node.Active = true;
    }
}
