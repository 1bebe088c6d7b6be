/*
 * Changes the player's progress from buttons: missions, currencies, unlocks, scores and the free
 * shop item. Missions rest on two counts, completed and claimed, and each count is also the index
 * of the next mission to complete or to claim. SkipMission moves these counts forward and
 * RollbackMission moves them back; both then let the DataHandler select the next mission. The
 * customGUI methods look up the instances they need on every call, and several draw nothing while
 * theirs is missing. Values are changed through the DataHandler, its userData or the run
 * statistics, and some entries then refresh the panel that shows them.
 */
using System.Text;

namespace Game;

// Entries that change what the player has reached.
public sealed partial class DebugWindow
{
    /// <summary>Completes the next mission and claims the oldest unclaimed one.</summary>
    /// <param name="showHome">Renews the home screen, whose look changes with the first mission.</param>
    public static void SkipMission(bool showHome)
    {
        // A DataHandler must exist; customGUI_SkipMission checks this before it calls. With 4
        // missions completed, the one tried next has index 4.
        DataHandler data = DataHandler.instance!;
        data.TryCompleteMission(data.GetCompletedMissionsCount());
        // Over a run the home screen would leave no way back.
        if (data.GetCompletedMissionsCount() == 1 && showHome && GUIPanels.instance.Live() is { } panels
            && panels.isPanelActive(PanelId.UiCanvas_Home))
        {
            panels.CloseGUIPanel(PanelId.UiCanvas_Home, immediate: true, destroyBackground: true);
            panels.ShowGUIPanel(PanelId.UiCanvas_Home, linkedItem: null);
        }
        data.SelectNextMission();
        int oldest = data.GetClaimedMissionsCount();
        // One completed mission is always left unclaimed here. With 3 completed and 1 claimed,
        // mission 1 is claimed and its chest given; with 2 completed and 1 claimed, nothing is
        // claimed. The chest depends on the claim having succeeded.
        if (data.GetCompletedMissionsCount() - oldest >= 2 && data.TryClaimMission(oldest, silent: true)) GiveChest(data,
            MissionsAsset.Find(oldest)!);
        // The progress is already changed at this point; without a live UIController only the
        // texts are left alone.
        if (UIController.instance.Live() is not { } bar) return;
        bar.UpdateCoinsText(true);
        bar.UpdateEnergyText();
    }

    /// <summary>Undoes the last completed mission.</summary>
    public static void RollbackMission()
    {
        DataHandler data = DataHandler.instance!;
        if (data.GetCompletedMissionsCount() < 1) return;
        // The result serves as the new count and as the index of the mission undone: 5 completed
        // become 4, and mission 4 is cleared.
        int last = data.userData.addInt(SaveItemId.MissionsCompletedCount, -1);
        if (MissionsAsset.Find(last) is { } mission)
        {
            // The saved value and the one held by the mission are both set to zero, so that the
            // two agree.
            data.userData.setInt(mission.SaveValueInt, 0);
            mission.LoadSaveValue(0);
        }
        // Keeps the claimed count from passing the completed one. If 5 were completed and 5
        // claimed, both become 4; if only 4 were claimed, that count stays.
        if (last < data.GetClaimedMissionsCount()) data.userData.addInt(SaveItemId.MissionsClaimedCount, -1);
        data.SelectNextMission();
    }

    /// <summary>
    /// Gives the reward of a mission just claimed, and gives nothing unless the chosen set holds
    /// exactly one target reward.
    /// </summary>
    private static void GiveChest(DataHandler data, Mission mission)
    {
        int set = mission.claim - 1;
        // claim counts from 1. A claim of 0 gives -1, which as uint is larger than any length, so
        // one comparison catches both ends.
        if ((uint)set >= (uint)mission.MissionRewards.Length || mission.MissionRewards[set].TargetRewards is not [var reward]) return;
        // A mission box is not added as a chest, but the currencies drawn for it are still given
        // below.
        if (reward.RewardType != GlobalType.Reward_MissionBox) data.AddNewChest(reward.RewardType, ChestGainReason.mission_reward);
        foreach (Structs.Value value in ResLoad.instance!.currenciesAsset.DrawChestRewards(reward.RewardType))
            data.GiveCurrency(value.Type, value.Amount, CurrencyGainReason.mission_reward, updateUi: true);
    }

    private void customGUI_AddCoins(DebugButton button)
    {
        DataHandler? data = DataHandler.instance.Live();
        button.size = button.size with { X = 75 };
        // Giving coins needs a Main besides the data; the other three buttons ask only for the
        // data.
        if (Button(0, 75, "Give Coins") && data != null && Main.instance != null)
        {
            data.CoinsGiven(10_000, CurrencyGainReason.debug_window, ignored: false);
            ShowCoins();
        }
        if (Button(75, 75, "Give Spins")) data.Live()?.AddSpins(3, keepTimer: false);
        if (Button(150, 75, "Reset both") && data != null)
        {
            data.userData.setInt(SaveItemId.Coins, 0);
            data.userData.setInt(SaveItemId.WheelOfFortune_Spins_Left, 0);
            ShowCoins();
        }
        if (Button(225, 75, "Energy +1")) data.Live()?.EnergyGiven(1, EnergyGainReason.debug_window, updateUi: true);
        advanceLayout(button.size.X, button.size.Y);

        static void ShowCoins()
        {
            // The coin text is refreshed only while the home panel is active.
            if (GUIPanels.instance.Live()?.isPanelActive(PanelId.UiCanvas_Home) == true)
                UIController.instance.Live()?.UpdateCoinsText(true);
        }
    }

    private void customGUI_SkipMission(DebugButton button)
    {
        if (DataHandler.instance == null) return;
        if (Button(0, 120, "Skip Mission")) SkipMission(true);
        if (Button(125, 150, "Rollback Mission")) RollbackMission();
        advanceLayout(125, rowHeight);
    }

    private void customGUI_DailyMissions(DebugButton button)
    {
        if (DataHandler.instance.Live() is not { } data) return;
        if (Button(0, 120, "NewDailyMissions"))
        {
            data.RandomizeNewDailyMissions(-1);
            GUIPanels.instance.Live()?.GetInstance(PanelId.UiCanvas_DailyMissions).Live()?.updateUI(PanelUpdateKind.Everything);
        }
        // Needs a live level with its energyController, which FinishMission uses for the letters
        // and for the final check.
        if (Button(125, 120, "Finish mission") && LevelController.instance.Live() is { } level && level.energyController != null)
            FinishMission(level.energyController);
        advanceLayout(125, rowHeight);
    }

    /// <summary>Lets the run's mission reach its present target.</summary>
    private static void FinishMission(EnergyController energies)
    {
        // Main and DataHandler must both exist here, as neither is checked again.
        RunStatistics run = Main.instance!.RuntimeStatisticsValues;
        // The whole target and one more is used, not what is still missing. With a target of 500
        // and 120 already run, 501 is added and the distance ends at 621.
        int target = DataHandler.instance!.GetMissionTargetValue(run.CurrentMissionIndex) + 1;
        switch (run.CurrentMissionType)
        {
            case MissionType.Run: GameStateFlags.AddRunStatistic(StatId.MissionDistanceRan, target); break;
            case MissionType.Refill_Timed: GameStateFlags.AddRunStatistic(StatId.SecondsRunned, target); break;
            case MissionType.Collect or MissionType.Grind: GameStateFlags.AddRunStatistic(StatId.CountMissionItemCollected, target); break;
            // The collected letters are replaced by a new builder that holds the whole current
            // word, so letters found before are not doubled.
            case MissionType.Collect_Letters: energies.lettersCollected = new StringBuilder(EnergyController.CurrentWord); break;
            // Stunts are set rather than added. This case returns after its own update of the
            // points and skips the check below.
            case MissionType.Get_StuntPoints:
                GameStateFlags.SetRunStatistic(StatId.StuntsPerformed, target);
                energies.gameplayCanvas.Live()?.UpdateStuntPointsValueAndUi(true);
                return;
        }
        // The other kinds are judged here, after their statistic was raised. A type without a case
        // changes nothing and is only checked.
        energies.CheckMissionWinLose(EnergyController.MissionTypeToEnergyType(run.CurrentMissionType));
    }

    private void customGUI_UnlockAll(DebugButton button)
    {
        DataHandler? data = DataHandler.instance.Live();
        if (Button(0, 90, "Unlock Sites")) data.Live()?.UnlockSites();
        if (Button(90, 90, "Characters")) data.Live()?.UnlockAllCharacters();
        if (Button(180, 90, "PowerUps")) data.Live()?.UnlockPowerUps();
        advanceLayout(270, rowHeight);
    }

    private void customGUI_UnlockAccessories(DebugButton button)
    {
        if (ResLoad.instance.Live() is not { } loader) return;
        // Entries of type None are passed over and their flag is left as it is.
        if (Button(0, 150, "Unlock Accessories") && DataHandler.instance.Live() is { } data)
            foreach (Accessory accessory in loader.accessoriesAsset.Accessories)
                if (accessory.AccessoryType != AccessoryType.None) data.userData.setFlag(accessory.UnlockSaveValue, true);
        // Works only in the main menu and only while the home panel is the single active one, so
        // the figures do not change behind another panel.
        if (Button(155, 150, "Reroll BGChars") && Main.instance.Live()?.RuntimeStatisticsValues.GameState == GameState.MainMenu
            && GUIPanels.instance.Live() is { activePanelCount: 1 } panels && panels.isPanelActive(PanelId.UiCanvas_Home))
            MainMenuCamera.instance.Live()?.MenuCharacterController.ResetCharacters();
        advanceLayout(270, rowHeight);
    }

    private void customGUI_AddScores(DebugButton button)
    {
        if (DataHandler.instance.Live() is not { } data) return;
        // Every opponent in the list gets 100 points, added straight to the saved score.
        if (Button(0, 100, "OppScore+100"))
            foreach (LeaderboardOpponent opponent in data.opponents) data.userData.addInt(opponent.scoreSaveValue, 100);
        if (Button(100, 100, "Player+150")) data.Leaderboard_AddUserScore(150);
        if (Button(200, 60, "P+10k")) data.Leaderboard_AddUserScore(10_000);
        advanceLayout(270, rowHeight);
    }

    private void customGUI_AddFreeRunDistance(DebugButton button)
    {
        if (DataHandler.instance.Live() is not { } data) return;
        if (Button(0, 270, "FreeRun high score +1000")) data.userData.addInt(SaveItemId.FreeRunLeaderboardScore, 1000);
        advanceLayout(270, rowHeight);
    }

    private void customGUI_RerollBonuses(DebugButton button)
    {
        if (Main.instance.Live() is not { } main) return;
        if (Button(0, 270, "RerollSingleRunBonuses") && DataHandler.instance.Live() is { } data && ResLoad.instance.Live() is { } loader)
        {
            // Both fields are emptied before the checks run, so that neither check finds the old
            // characters. The first check is made with None, the second with the type of the
            // selected mission, and the second is left out if no such mission is found.
            main.CurrentFreeRunBonusCharacters = main.CurrentMissionBonusCharacters = null;
            main.CheckBonusCharacters(MissionType.None);
            if (MissionsAsset.Find(data.SelectedMissionIndex) is { } mission)
                main.CheckBonusCharacters(loader.missionsInfoAsset.GetMissionType(mission.MissionGoal));
        }
        advanceLayout(270, rowHeight);
    }

    private void customGUI_RerollFreeShopItem(DebugButton button)
    {
        if (Main.instance == null) return;
        if (Button(0, 270, "RerollFreeShopItem") && DataHandler.instance.Live() is { } data)
        {
            // The index and the timer of the free item are set to zero together, so that neither
            // keeps a value belonging to the old item.
            data.userData.setInt(SaveItemId.Shop_FreeItemIndex, 0);
            data.userData.setInt(SaveItemId.Shop_FreeItemTimer, 0);
        }
        advanceLayout(270, rowHeight);
    }
}
