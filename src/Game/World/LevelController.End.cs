namespace Game;

public sealed partial class LevelController
{
    public const string ReasonOfDeath_Hole = "Hole";

    private const int StuntScoreOfCoin = 100;

    /// <summary>Whether it is recorded what the run has brought.</summary>
    public bool HasEnded { get; private set; }

    /// <summary>The player has won. He may still run on, to where there is a road for his joy: then the run is ending.</summary>
    public bool IsWon { get; set; }
    /// <summary>The player has died and doesn't go on: his result follows.</summary>
    public bool IsLost { get; set; }
    public bool RunEnding { get; set; }
    public bool RunEndingFlashActive { get; set; }
    /// <summary>What killed the player; once the run has ended, with its place in the block.</summary>
    public string reasonOfDeath { get; set; } = "";
    public Vector3 reasonOfDeathOffset { get; set; }

    private static RunStatistics RunValues => Main.instance!.RuntimeStatisticsValues;

    public static int ConvertStuntScoreToCoins(int stuntScore) => stuntScore / StuntScoreOfCoin;

    /// <summary>Records what the run has brought. Whoever calls it shows the result.</summary>
    public void RunEnded(RunEndReason reason)
    {
        // The player can still give up while the result loads.
        if (HasEnded) return;
        HasEnded = true;
        if (RunValues.PlayMode == PlayMode.mission) CountMission(reason);
        else RunValues.RecordDistance();
        UiCanvas_ContinueRun.CheckFreeRunChestRewards();

        reasonOfDeath = reason == RunEndReason.death ? DescribeDeath() : "";
        foreach (BlockPromise promise in ActiveBlocks)
            if (promise.Block.Live() is { Node.Active: true } block) block.ReturnCollectablesToPool(true);
        DataHandler.instance!.CoinsGiven(ConvertStuntScoreToCoins(GameStateFlags.GetRunStatistic(StatId.StuntScoreGained)),
            CurrencyGainReason.stunt_score_conversion, ignored: true);
        // The player may look at his result for long.
        DataHandler.instance.SaveInBackground();
    }

    /// <summary>Missions won in a row count upwards from 0, lost ones downwards.</summary>
    private static void CountMission(RunEndReason reason)
    {
        UserValueStore saved = MainBase.UserDataInstance;
        int row = saved.getInt(SaveItemId.MissionWinLoseInRow);
        if (reason == RunEndReason.mission_complete) row = Math.Max(row, 0) + 1;
        else
        {
            row = Math.Min(row, 0) - 1;
            GeneralConfigsAsset configs = ResLoad.instance!.generalConfigsAsset;
            if (!configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled)
                && configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDecreaseOnLossOnly))
                DataHandler.instance!.UseOneEnergy();
        }
        saved.setInt(SaveItemId.MissionWinLoseInRow, row);
    }

    private string DescribeDeath()
    {
        if (reasonOfDeath.Length == 0) return "";
        Vector3 place = reasonOfDeathOffset;
        return string.Create(CultureInfo.InvariantCulture,
            $"[{TextUtil.RemovePrefix(reasonOfDeath, "Obstacle_")},{(int)MathF.Floor(place.X)},{(int)MathF.Floor(place.Z)}]");
    }
}
