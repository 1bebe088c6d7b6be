namespace Game;

// The time until the next energy.
public sealed partial class UIController
{
    private RoutineHandle missionTimer;
    private double energyRestoreTime;

    public void StartMissionTimer()
    {
        if (!Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled) && !missionTimer.IsRunning) missionTimer = Run(CountDown());
    }

    public void StopMissionTimer()
    {
        Routines.Shared.Kill(missionTimer);
        GameLog.Write(this, GameLogLevel.DLevel2, "StopMissionTimer");
    }

    /// <summary>Seconds until the next energy. What has recovered meanwhile is given to the player.</summary>
    public int CalcEnergyRestoreTime()
    {
        energyRestoreTime = Configs.MissionEnergyRecoveryInterval - Data.CheckMissionTimer();
        // An energy has just come, and the time of the next one has begun.
        if (energyRestoreTime <= 0 && Data.GetEnergyAmount() < Data.MaxEnergy)
            energyRestoreTime = Configs.MissionEnergyRecoveryInterval - Data.CheckMissionTimer();
        return (int)energyRestoreTime;
    }

    /// <summary>The seconds as they were worked out last.</summary>
    public int GetEnergyRestoreTime() => (int)energyRestoreTime;

    public void UpdateEnergyTimerText(int seconds)
    {
        if (Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled)) return;
        bool counts = seconds > 0 || Data.GetEnergyAmount() < Data.MaxEnergy;
        if (!counts) EnergyTimerText.Node.Active = false;
        EnergyTimerText.Text = counts ? Tools.returnTimeInMinutesSecondsFormat(seconds) : "";
    }

    private IEnumerator<Wait> CountDown()
    {
        GameLog.Write(this, GameLogLevel.DLevel2, "StartMissionTimer");
        while (EnergyHolder.Node.Active)
        {
            UpdateEnergyTimerText(CalcEnergyRestoreTime());
            yield return Wait.RealSeconds(1);
        }
        GameLog.Write(this, GameLogLevel.DLevel2, "MissionTimer ending");
    }
}
