/*
 * Fills two slots of the handler table with actions that open a popup and change nothing else
 * here. Both build their text and image when the action runs, then go through Tell.
 */
namespace Game;

// Popups that only tell something.
public sealed partial class EventHandler
{
    private void SetInformationHandlers()
    {
        handlers[(int)ID.Button_ShowFreeMysteryChestPopup] = static (_, _, _) => Tell(PopupType.ChestTeaseInfo, "What do we have here?",
            "Check again later to find out!", ResLoad.GetImageWithGlobalTypeAsync(GlobalType.Chest_Mystery));
        handlers[(int)ID.Button_Unlock_Cape] = static (_, _, _) =>
        {
            // The price counts as seconds since the first launch: 3600 with 3000 gone leaves 600.
            int left = ResLoad.instance!.accessoriesAsset.GetUnlockPrice(AccessoryType.Cape)
                - DataHandler.instance!.getSecondsSinceFirstLaunch();
            // Zero and below mean unlocked.
            string status = left < 1 ? "Unlocked!" : "Unlocks in: " + Tools.returnTimeInHoursMinutesSecondsFormat(left);
            Tell(PopupType.GeneralUnlockInfo, "Heroic Cape", status + "\n\nWhen in the air, tap and hold to glide a long distance.",
                ResLoad.GetImageAsync(SpriteId.Challenge_Icon_Glide));
        };
    }

    /// <summary>
    /// Without an image the list is empty, so it never holds a null request.
    /// </summary>
    private static void Tell(PopupType kind, string headerText, string upperText, BundleLoadRequest? image) =>
        GUIPanels.instance!.ShowGUIPopupAsync(kind, headerText, upperText, "", image is null ? [] : [image], false);
}
