// Nothing in the game calls these yet.
namespace Game;

public sealed partial class UiCanvas_Popup
{
    public static object?[] GetArgs(PopupType popupType, UIBackgroundType backgroundType, string headerText, string upperText,
        string bottomText, bool disableExtraObject) =>
        [popupType, backgroundType, headerText, upperText, bottomText, disableExtraObject];
}
