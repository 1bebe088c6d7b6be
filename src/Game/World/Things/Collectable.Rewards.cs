/*
 * Pays out what a picked-up object is worth and sends it to its place on the display.
 * GiveCollectReward calls Pay, which branches on the type, books coins, energy, letters or mission
 * progress, and says whether the object is one that flies. That answer goes on to
 * TryReturningToPool, which keeps the object for its flight or takes it away at once. The totals
 * live in the EnergyController, the DataHandler and the run statistics, not in the object.
 */
namespace Game;

public sealed partial class Collectable
{
    private const int BigCoin = 10;
    /// <summary>What an item fills of the bar: a little more than its share, so that the last one fills it for certain.</summary>
    private const float Share = 1.001f;

    private static EnergyController Energies => LevelController.instance!.energyController;
    private static RunStatistics RunValues => Main.instance!.RuntimeStatisticsValues;

    /// <summary>The run's display, while it is open.</summary>
    private static UiCanvas_GamePlay? OpenDisplay =>
        GUIPanels.instance!.isPanelActive(PanelId.UiCanvas_GamePlay) ? Energies.gameplayCanvas : null;

    /// <returns>Whether something flies to the display.</returns>
    private bool GiveCollectReward()
    {
        if (Settings.Features!.IgnoreCollectables && CollectableType != LaneObjectType.Collectable_EnergyIcon) return false;
        // Paying comes first, because the text below reads the statistic that Pay may just have
        // raised.
        bool flies = Pay();
        if (RunValues.CurrentMissionType is MissionType.Collect or MissionType.Grind && OpenDisplay.Live() is { } display)
            display.UpdateTargetText(RunValues.GrindProgressAtStart + GameStateFlags.GetRunStatistic(StatId.CountMissionItemCollected),
                DataHandler.instance!.GetMissionTargetValue(RunValues.CurrentMissionIndex));
        // False makes the caller take the object away at once, though its reward is already paid:
        // in first person, or without a canvas, nothing flies.
        if (!flies || FirstPersonSkill.FirstPersonActive || Energies.gameplayCanvas.Live() is not { } canvas) return false;
        FlyToDisplay(canvas);
        return true;
    }

    /// <returns>Whether the object is something that the display shows.</returns>
    private bool Pay()
    {
        switch (CollectableType)
        {
            case LaneObjectType.Collectable_Coin:
                PayCoins();
                return false;
            case LaneObjectType.Collectable_DoubleCoins or LaneObjectType.Collectable_Magnet or LaneObjectType.Collectable_Pogostick
                or LaneObjectType.Collectable_FirstPerson or LaneObjectType.Collectable_SuperPowers:
                StartPowerUp();
                return false;
            case LaneObjectType.Collectable_PowerIcon:
                GameStateFlags.AddRunStatistic(StatId.CountPowerCollected, 1);
                Energies.AddToEnergyValue(EnergyType.Power, 1);
                LevelController.instance!.CheckHidableCollectablesVisibility(Node);
                return true;
            case LaneObjectType.Collectable_EnergyIcon:
                Energies.gameplayCanvas.Live()?.FreeRunCheckpointReached();
                return true;
            case LaneObjectType.Collectable_Letter:
                // The letter must be entered before the display is told, since the display is
                // handed the whole row of letters.
                TakeLetter();
                Energies.gameplayCanvas.Live()?.UpdateCollectedLetters(Energies.lettersCollected.ToString());
                LevelController.instance!.CheckLettersFromBlocks(Node.Get<LaneObject>()!);
                return true;
            default:
                // Anything else counts only when it is what the present mission asks for;
                // otherwise it is taken from the road without a reward.
                if (RunValues.CurrentMissionType == MissionType.None || CollectableType != ResLoad.instance!.GetCurrentMissionTargetType())
                    return false;
                GameStateFlags.AddRunStatistic(StatId.CountMissionItemCollected, 1);
                AddMissionCollectProgress();
                return true;
        }
    }

    private void PayCoins()
    {
        LevelController level = LevelController.instance!;
        // SetMaterial fills cachedRenderer, so a coin that has not been through it counts as
        // ordinary. Any material other than the level's coin material makes the coin big.
        bool isBig = cachedRenderer != null && cachedRenderer.SharedMaterial != level.CoinMaterial;
        // The two reasons for ten do not multiply: a big coin in first person is still worth 10,
        // not 100.
        int coins = isBig || FirstPersonSkill.FirstPersonActive ? BigCoin : 1;
        GameStateFlags.AddRunStatistic(StatId.CoinsCollected, coins);
        DataHandler.instance!.CoinsGiven(coins, CurrencyGainReason.none, ignored: false);
        if (isBig)
        {
            // Whoever takes the coin from the pool next gets an ordinary one.
            SetMaterial(level.CoinMaterial);
            overrideMaterial = null;
        }
        DataHandler.instance.TryAddDailyMissionProgress(DailyMissionType.Collect_Collectable, (int)CollectableType, 1);
    }

    private void StartPowerUp()
    {
        // A power-up taken while the run is ending still counts in the run's statistic, but it
        // neither starts nor helps the daily mission.
        GameStateFlags.AddRunStatistic(StatId.CountPowerupsCollected, 1);
        if (LevelController.instance!.RunEnding) return;
        switch (CollectableType)
        {
            case LaneObjectType.Collectable_DoubleCoins: StartSkill_DoubleCoins(null); break;
            case LaneObjectType.Collectable_Magnet: StartSkill_Magnet(null); break;
            case LaneObjectType.Collectable_Pogostick: StartSkill_Pogostick(null); break;
            case LaneObjectType.Collectable_FirstPerson: StartSkill_FirstPerson(null); break;
            default: StartSkill_SuperPowers(null); break;
        }
        DataHandler.instance!.TryAddDailyMissionProgress(DailyMissionType.Collect_PowerUp, (int)CollectableType, 1);
    }

    /// <summary>Fills the first place in the word that still waits for the letter.</summary>
    private void TakeLetter()
    {
        GameStateFlags.AddRunStatistic(StatId.CountMissionItemCollected, 1);
        EnergyController energies = Energies;
        string word = EnergyController.CurrentWord;
        for (int i = 0; i < word.Length && i < energies.lettersCollected.Length; i++)
        {
            // A place is passed over when it wants another letter or already holds this one. If
            // the word is LOOP and its first O is in, index 1 is skipped and the next O goes to
            // index 2. A letter with no place left raises just the statistic.
            if (word[i] != letter || energies.lettersCollected[i] == letter) continue;
            energies.lettersCollected[i] = letter;
            energies.lettersLeft.Remove(letter);
            energies.CheckMissionWinLose(EnergyType.Mission_Collect_Letters);
            return;
        }
    }

    /// <summary>
    /// Turns one collected item into an amount for the mission's bar. With a target of 10 and no
    /// earlier progress, an item adds 1.001 / 10 = 0.1001, so ten make 1.001 and rounding cannot
    /// leave the sum just under 1. A timed refill adds a set amount per item instead, whatever the
    /// target.
    /// </summary>
    private void AddMissionCollectProgress()
    {
        int index = RunValues.CurrentMissionIndex, target = DataHandler.instance!.GetMissionTargetValue(index);
        (EnergyType type, float amount) = RunValues.CurrentMissionType switch
        {
            MissionType.Refill_Timed => (EnergyType.Mission_Refill_Timed, LaneObject.General.EnergyFromBattery),
            MissionType.Collect or MissionType.Grind =>
                (EnergyType.Mission_Collect, Share / (RunValues.GrindProgressAtStart + target)),
            _ => (EnergyType.Mission_Run, Share / target),
        };
        if (RunValues.CurrentMissionType == MissionType.Grind) DataHandler.instance.UpdateMissionProgress(index, 1, allowComplete: false);
        Energies.AddToEnergyValue(type, amount, clamp: false);
        // Without an open display the method ends here, after the progress is booked, and the
        // runner's drink is skipped too.
        if (OpenDisplay.Live() is not { } display) return;
        RuntimeEnergy shown = Energies.GetRuntimeEnergy(EnergyType.Mission_Collect);
        display.UpdateBarFill(type, shown.curValueFloat, shown.winGameAmount);
        if (CollectableType == LaneObjectType.Collectable_WaterBottle) Drink(LevelController.instance!.MainCharacterController);
    }

    private static void Drink(MainCharacterController runner)
    {
        runner.MyAnimator.SetTrigger("DrinkWater");
        if (runner.LeftHand.Live() is { ChildCount: > 0 } hand)
            runner.Run(ShowBottle(hand.Child(0), Tools.GetAnimationClipLength(runner.MyAnimator, RunnerClips.DrinkWater)));
    }

    private static IEnumerator<Wait> ShowBottle(Node bottle, float seconds)
    {
        bottle.Active = true;
        yield return Wait.Seconds(seconds);
        if (bottle != null) bottle.Active = false;
    }

    private void FlyToDisplay(UiCanvas_GamePlay canvas)
    {
        UiRect? place = FindPlace(canvas);
        UiRect target = place != null ? place : UIController.instance!.UIResourceCanvas.FlyTarget_Currency;
        if (CollectableType != LaneObjectType.Collectable_EnergyIcon)
        {
            Fly(canvas, Node, target, Vector3.Zero, asideSeconds: 0);
            return;
        }
        // The icon itself stays for the next use of the checkpoint.
        Node icon = CheckpointIcon;
        ActiveRunBonus bonus = RunValues.CurrentRunBonus;
        // One copy flies in any case, so just the part of the bonus above 1 adds more. A value of
        // 3 gives 2 extra copies; 2.5 leaves 1.5, and the loop still runs for 0 and 1, which
        // rounds it up to 2.
        float more = bonus.RunBounusType == RunBonusType.EnergyGain ? bonus.RunBonusValue - 1 : 0;
        for (int i = 0; i < more; i++)
        {
            // Each extra copy first swerves by 0.15 in a direction of its own: at 135 degrees for
            // 0.4 seconds, the next at 225 degrees for 0.6 seconds. From the fifth copy on the
            // directions repeat.
            Vector3 aside = Vector3.Transform(new Vector3(0.15f, 0, 0), MathX.FromEuler(new Vector3(0, 0, 135 + 90 * i)));
            Fly(canvas, icon.Copy(icon.Parent), target, aside, 0.4f + 0.2f * i);
        }
        // The copies are made before TryReturningToPool hides the icon, since CollectedByPlayer
        // works out the reward first.
        Fly(canvas, icon.Copy(icon.Parent), target, Vector3.Zero, asideSeconds: 0);
    }

    private UiRect? FindPlace(UiCanvas_GamePlay canvas) => CollectableType switch
    {
        LaneObjectType.Collectable_PowerIcon => UIController.instance!.UIResourceCanvas.FlyTarget_Power,
        LaneObjectType.Collectable_EnergyIcon => canvas.FreeRunTargetsReachedText.Node.Parent!.Get<UiRect>(),
        LaneObjectType.Collectable_Letter => canvas.LetterBoxesLayout,
        _ => RunValues.CurrentMissionType switch
        {
            MissionType.Refill_Timed => canvas.MissionRefillTimedBarIcon.Node.Get<UiRect>(),
            MissionType.Collect_Letters => canvas.LetterBoxesLayout,
            _ => canvas.MissionCollectTargetIcon.Node.Get<UiRect>(),
        },
    };

    private static void Fly(UiCanvas_GamePlay canvas, Node what, UiRect target, Vector3 aside, float asideSeconds) =>
        canvas.FlyObjectToPosition(what, target, allowChangingParent: true, viewportPosition: true, aside, asideSeconds,
            FlightCurveType.CollectableFlyStraight, useDummyObject: true, destroyAtEnd: true);
}
