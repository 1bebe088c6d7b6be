namespace Game;

// A reward for each day on which the player comes, from the beginning of his cycle.
public sealed partial class DataHandler
{
    // The calendar's day begins at nine in the morning.
    private const int DayStart = 9 * 3600;

    private static int Today => Tools.getSecondsSinceEpochFromOnlyFullDays() + MainBase.AddedSeconds;

    /// <summary>The rewards taken in this cycle. A damaged save can hold a number below 0.</summary>
    public int ClaimedLoginRewards => Math.Max(userData.getInt(SaveItemId.LoginCalendarClaimCount), 0);

    /// <summary>Whether the day of the next present has come, by their row alone: today's may be taken already.</summary>
    public bool IsLoginRewardReached
    {
        get
        {
            int start = userData.getInt(SaveItemId.LoginCalendarCycleStart);
            return start == 0
                || (MainBase.SecondsSinceEpochNow - start) / SecondsPerDay >= ClaimedLoginRewards;
        }
    }

    /// <summary>There is something to take in the calendar. Who has missed a day has reached more than he gets today.</summary>
    public bool IsLoginRewardWaiting => IsLoginRewardReached && !userData.getFlag(SaveFlagId.LoginRewardCollected);

    public void StartNewLoginCalendarCycle()
    {
        userData.setInt(SaveItemId.LoginCalendarCycleStart, Today + DayStart);
        userData.setInt(SaveItemId.LoginCalendarClaimCount, 0);
        userData.setFlag(SaveFlagId.LoginRewardCollected, false);
    }

    public int GetDaysSinceLastLoginCalendarClaim() => (Today - userData.getInt(SaveItemId.LoginCalendarLastClaimDate)) / SecondsPerDay;

    /// <summary>Gives the day's reward once, and answers what its chest held.</summary>
    public Structs.Value[] ClaimLoginCalendarReward()
    {
        int claimed = ClaimedLoginRewards;
        if (claimed >= Configs.LoginRewards.Length || userData.getFlag(SaveFlagId.LoginRewardCollected)) return [];
        userData.setInt(SaveItemId.LoginCalendarClaimCount, claimed + 1);
        Structs.Value reward = Configs.LoginRewards[claimed];
        Structs.Value[] contents = OpenChest(reward.Type, ChestGainReason.login_calendar);
        if (reward.Type == GlobalType.Currency_Coins)
            GiveCurrency(reward.Type, reward.Amount, CurrencyGainReason.login_calendar, updateUi: false);
        userData.setInt(SaveItemId.LoginCalendarLastClaimDate, Today);
        userData.setFlag(SaveFlagId.LoginRewardCollected, true);
        userData.addInt(SaveItemId.LoginRewardsClaimed, 1);
        ProgressScreens.ShowLoginReward(reward, contents);
        return contents;
    }
}
