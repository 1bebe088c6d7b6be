/*
 * Gives the game a typed call for each event on the Analytics component: sessions, missions,
 * chests, currency, energy, adverts, characters, popups and screens. Each body is a single call to
 * NotYet.Say that is handed none of the arguments; the methods return nothing and read or set no
 * Analytics property themselves, so they impose no order of calls on each other. Callers can reach
 * them through Analytics.Instance, which is null until OnCreate has run. Reasons such as
 * CurrencyGainReason are enums whose value names go into reports, so renaming a value changes what
 * is reported.
 */
namespace Game;

public sealed partial class Analytics
{
    public void FirstInit() => NotYet.Say();
    public void StartSession() => NotYet.Say();
    public void CloseSession(int sessionTime, int gamesPlayed) => NotYet.Say();
    public void ConnectedToServer(int elapsed, bool registered, bool configLoaded, bool ignored1, bool ignored2) => NotYet.Say();
    public void ErrorMessage(int problemId, string message, string stackTrace, List<string> keys, List<object> values) => NotYet.Say();
    public void TutorialStepDone(int stage, int step) => NotYet.Say();
    public void MissionCompleted(int missionId, int attempts, MissionType type) => NotYet.Say();
    public void ChestGained(GlobalType chest, ChestGainReason reason) => NotYet.Say();
    public void ChestStarted(GlobalType chest) => NotYet.Say();
    public void ChestOpened(GlobalType chest, ChestOpenReason reason) => NotYet.Say();
    public void CurrencyGained(int value, CurrencyGainReason reason) => NotYet.Say();
    public void CurrencyUsed(int value, CurrencySpendReason reason) => NotYet.Say();
    public void CurrencyLack(int value, CurrencySpendReason reason) => NotYet.Say();
    /// <summary>
    /// The two reasons come from separate enums with their own numbering, so one can't be cast to
    /// the other.
    /// </summary>
    public void EnergyRestored(int value, EnergyGainReason energyReason, CurrencyGainReason currencyReason) => NotYet.Say();
    public void OutOfEnergy() => NotYet.Say();
    public void AdWatched(AdPlacement placement, AdKind kind, bool rewardGiven) => NotYet.Say();
    public void AdFailed(AdPlacement placement, AdKind kind, int errorCode, string errorMessage) => NotYet.Say();
    public void CharacterUnlocked(CharacterType character, CharacterUnlockReason reason) => NotYet.Say();
    public void CharacterStuntUpgraded(string character, string stunt, int price, int level) => NotYet.Say();
    public void CharacterStuntShown(string character, bool unlocked, string stunt, int level) => NotYet.Say();
    public void CharacterScreenShown(string character, int n, bool unlocked, int stuntsUnlocked, int hasSingleRunBonus) => NotYet.Say();
    public void PopupShown(string type) => NotYet.Say();
    /// <summary>
    /// The parameters may be null, which has to be told apart from an empty dictionary.
    /// </summary>
    public void PopupPressed(string type, string result, Dictionary<string, object>? parameters) => NotYet.Say();
    public void OutOfCoinsPopupPressed(string reason) => NotYet.Say();
    public void RatemePopup(RatemeAction action) => NotYet.Say();
    public void OfferPopupPressed(string reason, string offerType, bool triggered, int buyAttempts, PanelId fromPanel,
        IAPPlacement placement) =>
        NotYet.Say();
    /// <summary>
    /// The panel and the override may be null; a caller without a panel still names the screen and
    /// the previous one.
    /// </summary>
    public void ScreenShown(PanelId screen, PanelId previous, GUIPanelBase? panel, PopupType popup, string? reasonOverride) =>
        NotYet.Say();
}
