/*
 * Sets up the energies that measure a mission and decides from them when a stage is won or lost.
 * InitMission translates the mission type into an EnergyType and stores its start value and its
 * two limits through InitRuntimeEnergy. CheckMissionWinLose later compares the value with these
 * limits and leaves the last word to the runner. Collected items, stunt points and letters are
 * judged by IsTargetCounted instead, whose yes is turned into an infinite energy so that the same
 * comparison serves them.
 */
namespace Game;

public sealed partial class EnergyController
{
    /// <summary>
    /// Once set, later calls of InitMission leave the Power energy alone.
    /// </summary>
    private bool powerInitialized;

    /// <summary>Sets up the start of a run and of each further stage; the gloves stay as they are from stage to stage.</summary>
    public void InitMission(MissionType type)
    {
        if (!powerInitialized)
        {
            ActiveRunBonus bonus = RunValues.CurrentRunBonus;
            // An attack bonus adds whole gloves only: the cast cuts a bonus of 2.9 down to 2.
            int gloves = LaneObject.General.MaxPower + (bonus.RunBounusType == RunBonusType.Attack ? (int)bonus.RunBonusValue : 0);
            InitRuntimeEnergy(EnergyType.Power, recoveryRate: 0, value: 0, 1, loseAmount: 0, winAmount: 0, gloves);
            powerInitialized = true;
        }
        EnergyType energy = MissionTypeToEnergyType(type);
        // COUNT stands for a mission type without an energy of its own, so nothing more is set up.
        if (energy == EnergyType.COUNT) return;
        if (energy == EnergyType.Mission_Refill_Timed)
        {
            // A timed refill needs two energies. The radial one starts at 0 between the limits −1
            // and 1; the other starts full at 1, is lost at 0, and changes at the rate given by
            // the difficulty of the mission.
            InitRuntimeEnergy(EnergyType.Mission_Refill_Timed_Radial, recoveryRate: 0, value: 0, 1, -1, 1, intValue: 0);
            InitRuntimeEnergy(energy, DataHandler.instance!.GetMissionDifficultyModifier(RunValues.CurrentMissionIndex), 1, 1,
                loseAmount: 0, 1, intValue: 0);
            return;
        }
        // Starting at 0 between −1 and 1, the energy is neither won nor lost at first.
        InitRuntimeEnergy(energy, recoveryRate: 0, value: 0, 1, -1, 1, intValue: 0);
        if (energy == EnergyType.Mission_Collect_Letters) InitLetters();
    }

    public void InitRuntimeEnergy(EnergyType type, float recoveryRate, float value, float multiplier, float loseAmount,
        float winAmount, int intValue)
    {
        // The ref makes the assignments land in the array element itself.
        ref RuntimeEnergy energy = ref runtimeEnergies[(int)type];
        (energy.energyRecoveryRate, energy.curValueFloat, energy.valueMultiplier) = (recoveryRate, value, multiplier);
        (energy.loseGameAmount, energy.winGameAmount, energy.curValueInt) = (loseAmount, winAmount, intValue);
        // A rate or multiplier of 0 would change nothing, so no recovery is started for it.
        if (recoveryRate != 0 && multiplier != 0) SetEnergyRecover(type);
    }

    public static EnergyType MissionTypeToEnergyType(MissionType type) => type switch
    {
        MissionType.Run => EnergyType.Mission_Run,
        MissionType.Refill_Timed => EnergyType.Mission_Refill_Timed,
        MissionType.Collect or MissionType.Grind => EnergyType.Mission_Collect,
        MissionType.Collect_Letters => EnergyType.Mission_Collect_Letters,
        MissionType.Get_StuntPoints => EnergyType.Mission_Get_StuntPoints,
        _ => EnergyType.COUNT,
    };

    /// <summary>Ends the stage or the runner when the energy says so.</summary>
    public void CheckMissionWinLose(EnergyType type)
    {
        ref RuntimeEnergy energy = ref runtimeEnergies[(int)type];
        // The first reason that applies is logged and ends the check. A won energy stays won and
        // does not ask the runner again.
        string? idle = RunValues.CurrentMissionType == MissionType.None ? "CheckMissionWinLose no mission"
            : type == EnergyType.Power ? "CheckMissionWinLose Power"
            : energy.win ? "CheckMissionWinLose mission already won" : null;
        if (idle is not null)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, idle);
            return;
        }
        // Infinity lies above any finite winGameAmount, so the comparison below takes the winning
        // branch.
        if (IsTargetCounted(type)) energy.curValueFloat = float.PositiveInfinity;
        MainCharacterController runner = LevelController.instance!.MainCharacterController;
        // Reaching the amount is not enough: if the runner does not confirm the win, the flag
        // stays unset and a later call asks again.
        if (energy.curValueFloat >= energy.winGameAmount)
        {
            // A full battery wins nothing: the time that it lasts does.
            if (type != EnergyType.Mission_Refill_Timed && runner.IsWinConditionReached(DeathCause.MissionTargetReached)) energy.win = true;
        }
        else if (energy.curValueFloat <= energy.loseGameAmount) runner.ActiveController.CheckMissionEnergyDeath();
    }

    /// <summary>
    /// Progress from before the run counts too: 40 at the start and 10 collected meet a target of
    /// 50. For letters the collected text must equal the whole word.
    /// </summary>
    private bool IsTargetCounted(EnergyType type) => type switch
    {
        EnergyType.Mission_Collect or EnergyType.Mission_Get_StuntPoints =>
            RunValues.GrindProgressAtStart + GameStateFlags.GetRunStatistic(StatId.CountMissionItemCollected)
            >= DataHandler.instance!.GetMissionTargetValue(RunValues.CurrentMissionIndex),
        EnergyType.Mission_Collect_Letters => lettersCollected.Equals(CurrentWord),
        _ => false,
    };

    /// <summary>What a mission of letters asks for; empty in other runs.</summary>
    internal static string CurrentWord => MissionsAsset.Find(RunValues.CurrentMissionIndex)?.GetCurrentTargetString() ?? "";

    private void InitLetters()
    {
        // For a word of three letters, lettersLeft holds those three and lettersCollected three
        // spaces, so both begin at the length of the word. They are filled before the display sets
        // up its letters.
        string word = CurrentWord;
        lettersLeft = [.. word];
        lettersCollected = new(new string(' ', word.Length));
        gameplayCanvas.Live()?.SetupLetters();
    }
}
