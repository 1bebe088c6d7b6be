namespace Game;

/// <summary>The inside of one kind of popup. It has only what that kind shows.</summary>
public sealed partial class PopupAddon : Component
{
    public UiText? HeaderText;
    public UiText? UpperText;
    public Image? PopupImage;
    public Image? SecondPopupImage;
    public Image? ThirdPopupImage;
    public UiText? BottomText;
    public InputListener? OKButton;
    public InputListener? CancelButton;
    /// <summary>Opens the add-on, and closes the popup with it.</summary>
    public ClipPlayer? TimelineClip;
    public Node? ExtraGameObject;
    public bool DisablePopupDarken;
    /// <summary>Where there are any, the site that the upper text names chooses the main picture.</summary>
    public Sprite[] SiteSprite = [];

    public void Setup(PopupType popupType, string headerText, string upperText, Sprite?[] images, string bottomText,
        bool disableExtraObject) =>
        NotYet.Say();
    /// <summary>For a button, which calls it by name.</summary>
    public void DoubleCoin() => NotYet.Say();
}
