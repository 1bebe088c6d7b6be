namespace Game;

public sealed partial class DataHandler
{
    public int MaxEnergy => Math.Max(Configs.MissionEnergyMax, userData.getInt(SaveItemId.MissionMaxEnergy));
    public int GetEnergyAmount() => userData.getInt(SaveItemId.Mission_Energy);

    /// <summary>Gives energy, but never above the maximum, as <see cref="GiveCurrency"/> may.</summary>
    public void EnergyGiven(int amount, EnergyGainReason source, bool updateUi)
    {
        userData.setInt(SaveItemId.Mission_Energy, Math.Min(GetEnergyAmount() + amount, MaxEnergy));
        if (updateUi) ProgressScreens.ShowAmount(GlobalType.Currency_Energy);
    }

    public void UseOneEnergy()
    {
        userData.setInt(SaveItemId.Mission_Energy, Math.Max(GetEnergyAmount() - 1, 0));
        ProgressScreens.ShowAmount(GlobalType.Currency_Energy);
    }

    /// <summary>Pays for a run with one energy, or tells the player that there is none.</summary>
    public bool TryUseEvergy()
    {
        if (Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled)) return true;
        if (GetEnergyAmount() < 1)
        {
            ProgressScreens.TellOutOfEnergy(noFreeRun: Configs.IsFlagEnabled(GeneralConfigFlags.TightEnergy));
            return false;
        }
        if (!Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDecreaseOnLossOnly)) UseOneEnergy();
        // From now on the next energy is on its way.
        if (userData.getLong(SaveStringId.Mission_Timer) == 0) userData.setLong(SaveStringId.Mission_Timer, Tools.getTicks());
        return true;
    }

    /// <summary>
    /// Gives back what energy has recovered, and answers the seconds since the last one; 0 while nothing recovers, and when the clock
    /// was set back meanwhile.
    /// </summary>
    public double CheckMissionTimer()
    {
        long last = userData.getLong(SaveStringId.Mission_Timer), now = Tools.getTicks(), next = last == 0 ? now : Math.Min(last, now);
        double elapsed = TimeSpan.FromTicks(now - next).TotalSeconds;
        long interval = Configs.MissionEnergyRecoveryInterval;
        if (interval != 0 && Math.Min((long)elapsed / interval, MaxEnergy - GetEnergyAmount()) is > 0 and long gain)
        {
            EnergyGiven((int)gain, EnergyGainReason.none, updateUi: true);
            next = now;
        }
        // No time runs while the player has all his energy.
        if (GetEnergyAmount() >= MaxEnergy) next = 0;
        if (next != last) userData.setLong(SaveStringId.Mission_Timer, next);
        return elapsed;
    }
}
