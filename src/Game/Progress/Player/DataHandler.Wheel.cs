namespace Game;

// Free spins of the wheel of fortune come back all together, some time after the first of them was used.
public sealed partial class DataHandler
{
    public int GetWheelOfFortuneSpinsLeft() => userData.getInt(SaveItemId.WheelOfFortune_Spins_Left);
    public int GetWoFSpinCount() => userData.getInt(SaveItemId.WheelOfFortune_Spin_Count);
    public void IncreaseWoFSpinCount() => userData.addInt(SaveItemId.WheelOfFortune_Spin_Count, 1);

    // There are no extra spins at the moment.
    public void CheckForExtraFreeSpin() { }

    public void AddSpins(int count, bool keepTimer)
    {
        if (userData.addInt(SaveItemId.WheelOfFortune_Spins_Left, count) < Configs.WheelOfFortune.freeSpinsAmount || keepTimer) return;
        StopFreeSpinTimer();
    }

    public void StartFreeSpinTimer()
    {
        LogWheel("StartFreeSpinTimer");
        userData.setInt(SaveItemId.WheelOfFortune_Timer_Start, Tools.getSecondsSinceEpochNow());
    }

    public void StopFreeSpinTimer()
    {
        LogWheel("StopFreeSpinTimer");
        userData.setInt(SaveItemId.WheelOfFortune_Timer_Start, 0);
    }

    /// <summary>Gives the free spins back when it is time, and answers for how many seconds they have been missing.</summary>
    public int CheckFreeSpinTimer()
    {
        WheelOfFortuneSettings wheel = Configs.WheelOfFortune;
        if (GetWheelOfFortuneSpinsLeft() >= wheel.freeSpinsAmount)
        {
            LogWheel("Has max spins, return 0");
            return 0;
        }
        if (userData.getInt(SaveItemId.WheelOfFortune_Timer_Start) == 0)
        {
            LogWheel("Timer not enabled, starting it");
            StartFreeSpinTimer();
        }
        int elapsed = Tools.getSecondsSinceEpochNow() - userData.getInt(SaveItemId.WheelOfFortune_Timer_Start);
        if (elapsed / 60 < wheel.freeSpinsDurationMinutes)
            LogWheel("Free spin timer seconds left: " + ByteOrderUtil.IntToText(wheel.freeSpinsDurationMinutes * 60 - elapsed));
        else
        {
            LogWheel("Timer passed, adding spins and reset timer");
            AddSpins(wheel.freeSpinsAmount - GetWheelOfFortuneSpinsLeft(), keepTimer: false);
        }
        return elapsed;
    }

    private void LogWheel(string text) => GameLog.Write(this, GameLogLevel.DLevel2, text);
}
