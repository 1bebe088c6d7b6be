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
            [kind, GetCurrentBackground(), headerText, upperText, bottomText, disableExtraObject], linkedItem: null, linkedLoads);

    /// <summary>Tells the player what he has got. Coins can be doubled by a video.</summary>
    public int ShowRewardAsync(int amount, BundleLoadRequest picture, bool canBeDoubled) => ShowGUIPopupAsync(PopupType.ClaimReward,
        LocalizationTable.Get(TextId.txt_collect_reward), "", NumberText.Times(amount), [picture], disableExtraObject: !canBeDoubled);

    protected override void OnCreate() => instance = this;
}
