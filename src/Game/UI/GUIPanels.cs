/*
 * Gives the game one shared access point for popups and the background behind panels, through a
 * static instance that OnCreate sets.
 */
namespace Game;

public sealed partial class GUIPanels : GUIPanelsBase
{
    /// <summary>
    /// Null until OnCreate has run, so early callers must check it.
    /// </summary>
    public static GUIPanels? instance { get; private set; }

    public string RewardType { get; set; } = "";

    /// <summary>Answers the number of the request, or 0 when nothing opens.</summary>
    public int ShowGUIPopupAsync(PopupType kind, string headerText, string upperText, string bottomText,
        BundleLoadRequest[]? linkedLoads, bool disableExtraObject) =>
        NotYet.Answer(0);
    /// <summary>
    /// Takes sprites that are already loaded, with null entries allowed, where the asynchronous
    /// variant takes load requests.
    /// </summary>
    public int ShowGUIPopup(PopupType kind, string headerText, string upperText, string bottomText, bool disableExtraObject,
        Sprite?[] images) =>
        NotYet.Answer(0);
    public void SetupBackground(UIBackgroundType kind, Node? existing) => NotYet.Say();
    public void DestroyBackground() => NotYet.Say();
    public UIBackgroundType GetCurrentBackground() => NotYet.Answer<UIBackgroundType>(default);
    public void TryChangeBackgroundTocreenSpaceCamera() => NotYet.Say();
    public void TryChangeBackgroundToOverlayCamera() => NotYet.Say();

    /// <summary>
    /// The assignment doesn't look for an earlier instance, so the last one created wins.
    /// </summary>
    protected override void OnCreate() => instance = this;
}
