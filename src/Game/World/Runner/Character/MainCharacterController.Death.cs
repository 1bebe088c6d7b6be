namespace Game;

public sealed partial class MainCharacterController
{
    private const float SecondsAfterDeath = 3;

    /// <summary>The player is going to be asked whether he goes on.</summary>
    private bool continueIsComing;

    public void ZeroEnergy(DeathCause cause)
    {
        if (State != PlayerState.Alive || Settings.Features!.Immortal) return;
        if (cause == DeathCause.Drop) ActiveController.DropDownDeath();
        else if (cause == DeathCause.Collision) ActiveController.CollisionDeath();
        SetState(PlayerState.Dead);
        if (cause != DeathCause.Drop) LevelController.instance!.ClearCollectablesAround(MyTransform.Position);

        UserValueStore saved = MainBase.UserDataInstance;
        saved.addInt(SaveItemId.DailyFailCount, 1);
        if (Settings.Features.AutoResumeRun)
        {
            Delay(nameof(AutoResumeRun), Rng.Shared.Range(0.5f, 4f));
            return;
        }
        int distance = GameStateFlags.GetRunStatistic(StatId.FreeRunDistanceRunned);
        if (distance > saved.getInt(SaveItemId.FreeRunLeaderboardScore)) saved.setInt(SaveItemId.FreeRunLeaderboardScore, distance);
        continueIsComing = Main.instance!.RuntimeStatisticsValues.PlayMode == PlayMode.mission
            || GameStateFlags.GetRunStatistic(StatId.KeepRunningUsed) <= 4;
        Delay(continueIsComing ? nameof(OfferContinue) : nameof(EndRunAfterDeath), SecondsAfterDeath);
    }

    /// <summary>Something has saved the character before the player was asked. False when his end stands already.</summary>
    internal bool TakeBackDeath()
    {
        if (State != PlayerState.Dead || !continueIsComing) return false;
        CancelDelay(nameof(OfferContinue));
        continueIsComing = false;
        SetState(PlayerState.Alive);
        EnableShadow(MyTransform.Position);
        return true;
    }

    // Called by name after a delay.
    public void OfferContinue()
    {
        continueIsComing = false;
        // Who cannot be asked runs on: nothing else would ever end his rest.
        if (GUIPanels.instance!.ShowGUIPanel(PanelId.UiCanvas_ContinueRun, linkedItem: null) == null) ContinueRun();
    }

    public void EndRunAfterDeath() => EndRun();

    public void AutoResumeRun()
    {
        if (GUIPanels.instance!.ShowGUIPanel(PanelId.UiCanvas_ContinueRun, linkedItem: null).Live() is UiCanvas_ContinueRun screen)
            screen.ContinueRunClicked();
    }

    public void ContinueRun()
    {
        SetState(PlayerState.Alive);
        EnergyController energies = LevelController.instance!.energyController;
        // While the character was dead nothing could be filled up.
        energies.SetEnergyValue(EnergyType.Power, LaneObject.General.MaxPower);
        if (Main.instance!.RuntimeStatisticsValues.CurrentMissionType == MissionType.Refill_Timed)
            energies.SetEnergyValue(EnergyType.Mission_Refill_Timed, 1f);
        ActiveController.RunContinued();
    }

    public void EndRun()
    {
        LevelController.instance!.IsLost = true;
        // Who was not asked whether he goes on still sees them.
        UIController.instance.Live()?.SetGameplayItemsVisibility(false);
        ActiveController.RunEnded();
    }

    public void Continue() => ActiveController.Continue();
}
