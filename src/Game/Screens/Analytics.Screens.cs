/*
 * Reports to the analytics backend which screen the player has just seen. ScreenShown writes a log
 * line and then picks the event by panel id; screens without a case send nothing. Rankings and
 * offers come from two screens each, so they share ReportRanking and ReportOffer, which give both
 * sources the same event name and fields.
 */
namespace Game;

public sealed partial class Analytics
{
    public partial void ScreenShown(PanelId screen, PanelId previous, GUIPanelBase? panel, PopupType popup, string? reasonOverride)
    {
        // Comes before the switch, so screens without an event are logged as well.
        GameLog.Write(this, GameLogLevel.DLevel3, $"ScreenShown {screen} previous {previous} popupType {popup} reasonOverride "
            + $"{TextUtil.QuoteOrNull(reasonOverride)} initialized {!IsSilent}");
        switch (screen)
        {
            case PanelId.UiCanvas_Home: backend.LogEvent("MMENU_SCREEN_SHOWN"); break;
            case PanelId.UiCanvas_MissionJournal: backend.LogEvent("MISSIONS_SCREEN_SHOWN"); break;
            case PanelId.UiCanvas_WheelOfFortune:
                backend.LogEvent("FORTUNE_WHEEL_SHOWN", new() { ["from"] = ShortName(previous) });
                break;
            case PanelId.UiCanvas_Leaderboards:
                ReportRanking(previous, "stunts", DataHandler.instance!.GetLeaderboardRank(), SaveItemId.UserLeaderboard_Score);
                break;
            // The live panel supplies part of the numbers, so if it is gone or of another type no
            // event is sent.
            case PanelId.UiCanvas_FreeRunLeaderboard when panel.Live() is UiCanvas_FreeRunLeaderboard ladder:
                // Adds the opponents passed according to the save to those the open panel counts.
                int passed = MainBase.UserDataInstance.getInt(SaveItemId.FreeRunLeaderboardOpponentsPassed) + ladder.opponentsPassed;
                // Turns opponents passed into a place counted from 1: with 10 opponents, 0 passed
                // gives place 11, 3 give 8 and all 10 give 1.
                ReportRanking(previous, "free_run_distance", ResLoad.instance!.generalConfigsAsset.FreeRunOpponents.Length + 1 - passed,
                    SaveItemId.FreeRunLeaderboardScore);
                break;
            case PanelId.UiCanvas_Shop: backend.LogEvent("SHOP_SCREEN_SHOWN", new() { ["ad_available"] = AdAvailable }); break;
            case PanelId.UICanvas_SpecialOffer when panel.Live() is UICanvas_SpecialOffer offer:
                ReportOffer(offer.offerItem.shopID, offer.triggered, offer.fromPanel, offer.offerItem.runtimePlacement);
                break;
            // This panel keeps the shop id itself and the placement in its shopItem, where the
            // special offer has both in offerItem.
            case PanelId.UiCanvas_OfferView when panel.Live() is UiCanvas_OfferView view:
                ReportOffer(view.offerShopId, view.triggered, view.fromPanel, view.shopItem.runtimePlacement);
                break;
        }
    }

    /// <summary>
    /// The score is read from the save at the moment of the report, under the id that the caller
    /// names.
    /// </summary>
    private void ReportRanking(PanelId previous, string type, int place, SaveItemId score) =>
        backend.LogEvent("LEADERBOARDS_SCREEN_SHOWN", new()
        {
            ["from"] = ShortName(previous), ["type"] = type, ["place"] = place, ["score"] = MainBase.UserDataInstance.getInt(score),
        });

    /// <summary>
    /// The afterload field is derived from the placement and is true only for GameStart_Autom.
    /// </summary>
    private void ReportOffer(string type, bool triggered, PanelId from, IAPPlacement placement) =>
        backend.LogEvent("OFFER_POPUP_SHOWN", new()
        {
            ["ad_available"] = AdAvailable, ["offer_type"] = type, ["triggered"] = triggered, ["from"] = ShortName(from),
            ["placement"] = placement.ToString(), ["afterload"] = placement == IAPPlacement.GameStart_Autom,
        });
}
