/*
 * Groups the calls for chests, the wheel's spins, the login calendar, the shop and the
 * leaderboard. No state is kept here: questions pass a fallback to NotYet.Answer, and commands go
 * to NotYet.Say. Where a list is asked for, the fallback is an empty array and not null, so a loop
 * over it needs no null check.
 */
namespace Game;

public sealed partial class DataHandler
{
    public void AddNewChest(GlobalType type, ChestGainReason source) => NotYet.Say();
    /// <summary>
    /// The fallback is default, which for an enum is the member with value 0.
    /// </summary>
    public GlobalType TryOpenSlotOneChest() => NotYet.Answer<GlobalType>(default);
    public int ChestTimerOpeningSeconds => NotYet.Answer(0);
    public void SkipChestTimer() => NotYet.Say();
    public int GetChestCount(GlobalType type) => NotYet.Answer(0);
    public GlobalType GetSlotChestType(int slot) => NotYet.Answer<GlobalType>(default);
    public Structs.Value[] OpenChest(GlobalType type, ChestOpenReason source) => NotYet.Answer<Structs.Value[]>([]);

    public int GetWheelOfFortuneSpinsLeft() => NotYet.Answer(0);
    public void AddSpins(int count, bool keepTimer) => NotYet.Say();
    public void StartFreeSpinTimer() => NotYet.Say();
    public void StopFreeSpinTimer() => NotYet.Say();
    public int CheckFreeSpinTimer() => NotYet.Answer(0);
    public void IncreaseWoFSpinCount() => NotYet.Say();
    public int GetWoFSpinCount() => NotYet.Answer(0);
    /// <summary>
    /// Has an empty body, so calling it changes neither spins nor timer.
    /// </summary>
    public void CheckForExtraFreeSpin() { }

    public void StartNewLoginCalendarCycle() => NotYet.Say();
    public int GetDaysSinceLastLoginCalendarClaim() => NotYet.Answer(0);
    public Structs.Value[] ClaimLoginCalendarReward() => NotYet.Answer<Structs.Value[]>([]);

    public bool checkFreeItemAvailability() => NotYet.Answer(false);
    public bool AreOffersStillForced => NotYet.Answer(false);
    public void HandlePurchase(int index, bool isFreeItem, bool isSpecialOffer, CurrencyGainReason source) => NotYet.Say();
    public void RealMoneyPurchaseDone(string productId, bool restored) => NotYet.Say();

    public LeaderboardEntry[] LeaderboardStartUpCheck(bool flag) => NotYet.Answer<LeaderboardEntry[]>([]);
    public LeaderboardEntry[] ReturnInFinalScoreFormat(LeaderboardOpponent[] opponents) => NotYet.Answer<LeaderboardEntry[]>([]);
    /// <summary>
    /// The analytics report this number as the player's place when the leaderboard screen is shown.
    /// </summary>
    public int GetLeaderboardRank() => NotYet.Answer(0);
    public void Leaderboard_AddUserScore(int score) => NotYet.Say();
    public int Leaderboard_UserScore => NotYet.Answer(0);
    public bool Leaderboard_HaveChallengeEnded() => NotYet.Answer(false);
    public void GiveLeaderboardReward(bool flag) => NotYet.Say();
}
