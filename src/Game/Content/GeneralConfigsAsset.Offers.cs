namespace Game;

public sealed partial class GeneralConfigsAsset
{
    // Adverts, continues and the pace of offers
    public int CoinsFromAd = 200;
    public int gameEndAdMultiplier;
    public int RunCountForForcedAd;
    public int ForcedSingleRunBonusAdOfferInterval;
    public int ForcedReturnToMainMenuOfferInterval;
    public int[] ContinueRunCostsWithoutAds = [];
    public int OfferFirstTimeShownAfterMission;
    public int OfferShowMissionInterval;
    /// <summary>Coins that come with a bonus character for one run.</summary>
    public int singleRunBonusCoins = 3000;
    public int ShowHintsCount = 5;

    // Goals, leaderboards and sites
    public int[] FreeRunDistanceTargets = [];
    public int[] RateMeCheckMissionsCompleted = [];
    public LeaderboardSettings leaderboardSettings = new();
    public FreeRunOpponent[] FreeRunOpponents = [];
    public SiteValues siteValues = new();

    public Shop shop = new();
    public UiSettings uiSettings;
    public GameplayUiSettings gameplayUiSettings = new();

    // Nothing in the game reads these yet.
    public int ForcedContinueWithAdOfferInterval;
    public int ShowKeepRunningOfferAfterFails;
    public int VisitsToHomePanelForBackgroundCharOffer;
    public int LaunchesForGameStartOfferInterval;
    public int MinimumTimeWatchAd = 10;
    public bool AlwaysCheckMinimumTimeForReward;
}
