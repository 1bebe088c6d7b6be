namespace Game;

public sealed partial class DataHandler
{
    /// <summary>
    /// Sets right what was saved while the player's clock was ahead: energy, chests, spins and rewards that wait for such a moment
    /// would wait for years.
    /// </summary>
    private void BringBackFromFuture()
    {
        int now = MainBase.SecondsSinceEpoch, localNow = MainBase.SecondsSinceEpochNow;
        int longestFreeItem = Configs.shop.PossibleFreeItems.Select(static item => item.availabilityInHours).DefaultIfEmpty().Max();
        NotAfter(SaveItemId.Chest_Timer_Seconds, now + Configs.ChestTimerInHours * 3600);
        NotAfter(SaveItemId.Shop_FreeItemTimer, localNow + longestFreeItem * 3600);
        NotAfter(SaveItemId.WheelOfFortune_Timer_Start, localNow);
        NotAfter(SaveItemId.Time_LeaderboardStart, localNow);
        NotAfter(SaveItemId.Time_LeaderboardCheck, localNow);
        NotAfter(SaveItemId.LoginCalendarCycleStart, Today + DayStart);
        NotAfter(SaveItemId.LoginCalendarLastClaimDate, Today);
        NotAfter(SaveItemId.InstallDate, now);
        foreach (CurrentDailyMission place in DailyMissions.CurrentDailyMissions) NotAfter(place.SkipCooldownSaveValue, now);
        foreach (ShopItem offer in Configs.shop.SpecialOffers) NotAfter(offer.availabilityHoursSaveValue, now);
        long ticks = Tools.getTicks();
        if (userData.getLong(SaveStringId.Mission_Timer) > ticks) userData.setLong(SaveStringId.Mission_Timer, ticks);
    }

    /// <summary>In 2038 the seconds begin anew far below 0, so that only their difference tells which moment is later.</summary>
    private void NotAfter(SaveItemId key, int latest)
    {
        int moment = userData.getInt(key);
        if (moment != 0 && moment - latest > 0) userData.setInt(key, latest);
    }
}
