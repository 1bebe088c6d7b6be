namespace Game;

public sealed partial class UiCanvas_Popup : GUIPanel
{
    /// <summary>For a button that does nothing now.</summary>
    public Material Grayscale = null!;
    /// <summary>Holds the add-on of the popup's kind.</summary>
    public UiRect AddonHolder = null!;
    /// <summary>Behind the popup, over the whole picture.</summary>
    public Image BGDarken = null!;

    public PopupType PopupTypeSet { get; private set; }

    public static object?[] GetArgs(PopupType popupType, UIBackgroundType backgroundType, string headerText, string upperText,
        string bottomText, bool disableExtraObject) =>
        [popupType, backgroundType, headerText, upperText, bottomText, disableExtraObject];

    public void SetupPopup(PopupType popupType, UIBackgroundType backgroundType, string headerText, string upperText,
        string bottomText, bool disableExtraObject, Sprite?[] images) =>
        NotYet.Say();
    public void PopupOkClicked(bool closePopup) => NotYet.Say();
    public void ClosePopupClicked() => NotYet.Say();
    public void WatchAdClicked() => NotYet.Say();
    public void AdWatched() => NotYet.Say();
}
