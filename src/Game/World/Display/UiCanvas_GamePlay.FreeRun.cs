namespace Game;

// A free run shows its distance and, where runs bring energy, how far it is to the next one.
public sealed partial class UiCanvas_GamePlay
{
    private const int DistanceStep = 10;
    /// <summary>The way to every energy after those that have a way of their own.</summary>
    private const int LaterTarget = 10000;

    public UiRect FreeRunTargetHolder = null!;
    public UiText FreeRunTargetText = null!;
    public UiRect FreeRunTargetHolder_Energy = null!;
    public Image FreeRunEnergyTargetBarImage = null!;
    public UiText EnergyMaxedText = null!;
    /// <summary>The energy of a checkpoint flies to this text.</summary>
    public UiText FreeRunTargetsReachedText = null!;

    private long passedTargetsDistance;
    private long reportedRunDistance;
    private long targetStep;
    private int shownDistance;

    /// <summary>Whether the player had all his energy at the last look: then this run brings none.</summary>
    public bool energyMaxed { get; private set; } = true;
    /// <summary>How far it is to the next energy.</summary>
    public long FreeRunCheckpointDistance => targetStep + passedTargetsDistance - reportedRunDistance;

    /// <summary>Shows the distance. Free runs without energy show nothing else.</summary>
    public void UpdateFreeRunTarget(int distance)
    {
        distance -= distance % DistanceStep;
        if (distance <= shownDistance) return;
        shownDistance = distance;
        FreeRunTargetText.Text = ByteOrderUtil.IntToText(distance);
    }

    /// <summary>Shows the distance of a free run that brings energy, and fills the bar up to the next one.</summary>
    public void UpdateFreeRunTarget(long distance)
    {
        UpdateFreeRunTarget((int)distance);
        if (Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled) || energyMaxed || FreeRunCheckpointDistance <= 0) return;
        reportedRunDistance = distance;
        BarFill.Set(FreeRunEnergyTargetBarImage, (distance - passedTargetsDistance) / (float)targetStep);
    }

    /// <summary>A checkpoint brings energy now, and a chest at the end of the run.</summary>
    public void FreeRunCheckpointReached()
    {
        RunValues.FreeRunDistanceTargetsCompleted++;
        MainBase.UserDataInstance.addInt(SaveItemId.CurrentFreeRunCheckpointsReached, 1);
        LevelController.instance!.checkpointSpawned = 0;
        ActiveRunBonus bonus = RunValues.CurrentRunBonus;
        int amount = bonus.RunBounusType == RunBonusType.EnergyGain ? (int)bonus.RunBonusValue : 1;
        GameStateFlags.AddRunStatistic(StatId.CountEnergyCollected, amount);
        DataHandler.instance!.EnergyGiven(amount, EnergyGainReason.freerun_checkpoint, updateUi: true);
        FreeRunTargetsReachedText.Text = NumberText.Times(RunValues.FreeRunDistanceTargetsCompleted);
        AdvanceFreeRunTarget();
    }

    private void SetupFreeRun()
    {
        FreeRunTargetText.Text = "0";
        FreeRunTargetHolder.Node.Active = true;
        if (Configs.IsFlagEnabled(GeneralConfigFlags.MissionEnergyDisabled) || Configs.FreeRunDistanceTargets.Length == 0) return;
        BarFill.Setup(FreeRunEnergyTargetBarImage, part: 0);
        AdvanceFreeRunTarget();
        FreeRunTargetsReachedText.Node.Active = !energyMaxed;
        FreeRunTargetsReachedText.Text = "x0";
        FreeRunTargetHolder_Energy.Node.Active = true;
    }

    private void AdvanceFreeRunTarget()
    {
        DataHandler data = DataHandler.instance!;
        energyMaxed = data.GetEnergyAmount() >= data.MaxEnergy;
        if (energyMaxed)
        {
            targetStep = int.MaxValue;
            BarFill.Set(FreeRunEnergyTargetBarImage, 1);
            EnergyMaxedText.Node.Active = true;
            return;
        }
        passedTargetsDistance += targetStep;
        int[] targets = Configs.FreeRunDistanceTargets;
        int next = MainBase.UserDataInstance.getInt(SaveItemId.CurrentFreeRunCheckpointsReached);
        targetStep = next < targets.Length ? targets[next] : LaterTarget;
    }
}
