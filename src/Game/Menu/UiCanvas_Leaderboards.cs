/*
 * The leaderboard panel with its GUIPanel life cycle and its own answer to the close button;
 * GetArgs packs what a caller wants shown.
 */
namespace Game;

public sealed partial class UiCanvas_Leaderboards : GUIPanel
{
    /// <summary>
    /// The values are told apart by position alone, so a change of order here must be matched
    /// wherever the array is unpacked.
    /// </summary>
    public static object?[] GetArgs(int finalScore, LeaderboardEntry[]? finalStandings, bool ignored) =>
        [finalScore, finalStandings, ignored];

    public void ClaimRewardClosed() => NotYet.Say();
    public void SetValuesFromLeaderboards() => NotYet.Say();
    public void PopulateLeaderboards() => NotYet.Say();

    public override void init(object?[]? args, BundleLoadRequest[]? linkedLoads) => NotYet.Say();
    public override void show() => NotYet.Say();
    public override void updateUI(PanelUpdateKind kind) => NotYet.Say();
    public override void OnCloseStarted() => NotYet.Say();
    public override void OnPanelDestroyed() => NotYet.Say();
    public override void OnCloseAnimationDone() => NotYet.Say();
    public override void closeButton_Clicked() => NotYet.Say();
}
