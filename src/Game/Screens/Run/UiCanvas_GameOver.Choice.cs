/*
 * Handles the buttons of the result screen: on to a mission, the same run again, back to the menu,
 * or a doubled gain. The ways out end in Leave or LeaveCompletedMission, which hold the flash and
 * let the game load the menu with the state to go to. A mission begins only if TryUseEvergy
 * succeeds. Doubling works on the amounts that GiveResults kept, so it must come after init.
 */
namespace Game;

// The ways on, and the videos that double what the run has brought.
public sealed partial class UiCanvas_GameOver
{
    private const string AsMission = "2", AsFreeRun = "0";

    /// <summary>On the button of an offer that has been used.</summary>
    public Material Grayscale = null!;
    public InputListener FreeRunRect_DoubleEnergyButton = null!;

    /// <summary>Leads on to the next mission, or back to the one that was lost.</summary>
    public void RunClicked()
    {
        if (isClosing || playMode == PlayMode.None) return;
        if (playMode == PlayMode.mission)
        {
            ReportStart("False");
            if (HasWon) LeaveCompletedMission();
            else if (Data.TryUseEvergy()) Leave(AsMission, GameState.Game);
            return;
        }
        if (!Data.TryUseEvergy()) return;
        // Selected before the report, so that level_num names the mission that is about to start.
        Data.SelectNextMission();
        ReportStart("True");
        Leave(AsMission, GameState.Game);
    }

    /// <summary>Begins the same run again.</summary>
    public void RestartRunClicked(string? ignored)
    {
        if (isClosing) return;
        // A free run starts again without using energy; a mission has to pay for it once more.
        if (playMode == PlayMode.free_run) Leave(AsFreeRun, GameState.Game);
        else if (playMode == PlayMode.mission && Data.TryUseEvergy()) Leave(AsMission, GameState.Game);
    }

    public void CloseClicked()
    {
        if (isClosing || IsOpen(PanelId.UiCanvas_Leaderboards)) return;
        if (HasWon) RunClicked();
        else Leave("", GameState.MainMenu);
    }

    /// <summary>Has no effect: the result stays open behind the advert.</summary>
    public void ForcedAdClosed(AdPlacement placement) { }

    public void RewardClaimedPopupClosed()
    {
        // After a win the closed popup leads straight on; otherwise the player still has to
        // choose.
        if (HasWon) CloseClicked();
    }

    void IRewardGiver.RewardPopupClosed() => RewardClaimedPopupClosed();

    public void DoubleCoinsWithAd_Clicked()
    {
        if (isClosing || clickLockTimer > 0) return;
        // Locks both doubling buttons for a second, so that a double tap does not ask for two
        // videos. OnFrame counts the lock down.
        if (KeldaSdk.Instance.HasVideo) clickLockTimer = ClickLock;
        RewardVideo.Show("Complete", "GameOver", () =>
        {
            AdWatched(AdPlacement.double_coins);
            if (this != null) CloseClicked();
        });
    }

    public void DoubleEnergyWithAd_Clicked()
    {
        if (!isClosing && clickLockTimer <= 0) DoubleEnergy(EnergyGainReason.double_energy_free);
    }

    /// <summary>Pays also when the screen has gone meanwhile.</summary>
    public void AdWatched(AdPlacement placement)
    {
        if (placement == AdPlacement.double_energy) DoubleEnergy(EnergyGainReason.double_energy_ad);
        if (placement != AdPlacement.double_coins) return;
        int all = coins * Configs.gameEndAdMultiplier;
        // Pays only what goes beyond the run's own coins. With 100 coins, a run bonus of 50 and a
        // multiplier of 2, all is 200 and 50 + 200 - 100 = 150 are given.
        Data.CoinsGiven(Math.Max(0, runBonusCoins + all - coins), CurrencyGainReason.coins_doubled_with_ad, ignored: true);
        if (this == null) return;
        Shown.Coins.Text = NumberText.Plus(all);
        Shown.BonusCoinsText.Text = Bonus(runBonusCoins * Configs.gameEndAdMultiplier);
    }

    private void DoubleEnergy(EnergyGainReason source)
    {
        Data.EnergyGiven(energy, source, updateUi: true);
        if (this == null) return;
        Switch(FreeRunRect_DoubleEnergyButton, on: false, Grayscale);
        // The field keeps the run's own amount, and the same amount has just been given again: 5
        // becomes +10.
        FreeRunRect_EnergyGainedText.Text = NumberText.Plus(2 * energy);
    }

    private static void ReportStart(string isEndless)
    {
        KeldaSdk.Instance.DoEventMultiple("LevelStart", "scene", "DeathRestart", "level_num", Data.SelectedMissionIndex,
            "Is_endless", isEndless);
        Game.GameStartType = "DeathRestart";
    }

    private void Leave(string argument, GameState state)
    {
        // The flash runs on the shared routines. If the player leaves early, it would otherwise go
        // on to close panels and open the ranks while the menu loads.
        Routines.Shared.Pause(flashRoutine);
        Game.loadMenu(argument, state);
    }

    private void LeaveCompletedMission()
    {
        Routines.Shared.Pause(flashRoutine);
        Game.loadMenuMissionCompleted();
    }
}
