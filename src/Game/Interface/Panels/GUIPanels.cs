namespace Game;

/// <summary>The one manager through which every panel of the game is opened, found and closed.</summary>
public sealed partial class GUIPanels : GUIPanelsBase
{
    public static GUIPanels? instance { get; private set; }

    /// <summary>What the reward that is shown next was given for, for the reports.</summary>
    public string RewardType { get; set; } = "";

    /// <summary>Answers the number of the request, or 0 when nothing opens.</summary>
    public int ShowGUIPopupAsync(PopupType kind, string headerText, string upperText, string bottomText,
        BundleLoadRequest[]? linkedLoads, bool disableExtraObject) =>
        kind is PopupType.None or >= PopupType.COUNT ? 0 : ShowGuiPanelAsync(PanelId.UiCanvas_Popup,
            UiCanvas_Popup.GetArgs(kind, GetCurrentBackground(), headerText, upperText, bottomText, disableExtraObject), null, linkedLoads);

    /// <summary>Tells the player what he has got. Coins can be doubled by a video.</summary>
    public int ShowRewardAsync(int amount, BundleLoadRequest picture, bool canBeDoubled) => ShowGUIPopupAsync(PopupType.ClaimReward,
        LocalizationTable.Get(TextId.txt_collect_reward), "", NumberText.Times(amount), [picture], disableExtraObject: !canBeDoubled);

    /// <summary>A popup within the call.</summary>
    public int ShowGUIPopup(PopupType kind, string headerText, string upperText, string bottomText, bool disableExtraObject,
        Sprite?[] images)
    {
        if (kind is PopupType.None or >= PopupType.COUNT) return 0;
        UIBackgroundType behind = GetCurrentBackground();
        if (ShowGUIPanel(PanelId.UiCanvas_Popup, null) is not UiCanvas_Popup popup) return 0;
        popup.SetupPopup(kind, behind, headerText, upperText, bottomText, disableExtraObject, images);
        return popup.id;
    }

    protected override void OnCreate() => instance = this;
}
