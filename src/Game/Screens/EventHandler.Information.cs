/*
 * Registers the two buttons that only open an explaining popup, one for the mystery chest and one
 * for the cape. Both go through Tell, which passes the texts and an optional picture to the
 * panels.
 */
namespace Game;

// Popups that only tell something.
public sealed partial class EventHandler
{
    private void SetInformationHandlers()
    {
        handlers[(int)ID.Button_ShowFreeMysteryChestPopup] = static (_, _, _) =>
            Tell(PopupType.ChestTeaseInfo, LocalizationTable.Get(TextId.txt_mystery),
                LocalizationTable.Get(TextId.txt_mystery_later), ResLoad.GetImageWithGlobalTypeAsync(GlobalType.Chest_Mystery));
        handlers[(int)ID.Button_Unlock_Cape] = static (_, _, _) =>
        {
            // The cape's price is a time in seconds since the first launch: with a price of 3600
            // and 3000 seconds gone, 600 are left. At zero or below it counts as unlocked.
            int left = ResLoad.instance!.accessoriesAsset.GetUnlockPrice(AccessoryType.Cape)
                - DataHandler.instance!.getSecondsSinceFirstLaunch();
            string status = left < 1 ? LocalizationTable.Get(TextId.txt_unlocked)
                : LocalizationTable.Format(TextId.txt_unlocks_in_arg, Tools.returnTimeInHoursMinutesSecondsFormat(left));
            Tell(PopupType.GeneralUnlockInfo, LocalizationTable.Get(TextId.txt_cape),
                status + "\n\n" + LocalizationTable.Get(TextId.txt_cape_glides),
                ResLoad.GetImageAsync(SpriteId.Challenge_Icon_Glide));
        };
    }

    /// <summary>
    /// A missing image becomes an empty list, not a list with a null in it.
    /// </summary>
    private static void Tell(PopupType kind, string headerText, string upperText, BundleLoadRequest? image) =>
        GUIPanels.instance!.ShowGUIPopupAsync(kind, headerText, upperText, "", image is null ? [] : [image], disableExtraObject: false);
}
