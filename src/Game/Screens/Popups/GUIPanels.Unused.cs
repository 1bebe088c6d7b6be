// Nothing in the game calls these yet.
namespace Game;

public sealed partial class GUIPanels
{
    /// <summary>Opens a popup within the call.</summary>
    public int ShowGUIPopup(PopupType kind, string headerText, string upperText, string bottomText, bool disableExtraObject,
        Sprite?[] images)
    {
        if (kind is PopupType.None or >= PopupType.COUNT) return 0;
        UIBackgroundType behind = GetCurrentBackground();
        if (ShowGUIPanel(PanelId.UiCanvas_Popup, linkedItem: null) is not UiCanvas_Popup popup) return 0;
        popup.SetupPopup(kind, behind, headerText, upperText, bottomText, disableExtraObject, images);
        return popup.id;
    }
}
