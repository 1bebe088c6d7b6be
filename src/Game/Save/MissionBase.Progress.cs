/*
 * Gives access to a mission's progress, completions and claims, which the other half of the class
 * stores as fields. The counts pass straight through to those fields, while targets, claiming and
 * packing into one int go to NotYet.
 */
namespace Game;

public abstract partial class MissionBase
{
    public bool isMissionCompleted => NotYet.Answer(false);
    public bool isMissionClaimed => NotYet.Answer(false);
    public bool isMissionReadyToBeClaimed => NotYet.Answer(false);
    /// <summary>
    /// Sets the field directly, without a range check or a change to progress or claim.
    /// </summary>
    public int completionCount { get => completion; set => completion = value; }
    public int claimCount { get => claim; set => claim = value; }
    public int currentProgress => progress;
    /// <summary>0 once all targets are reached.</summary>
    public int currentTarget => NotYet.Answer(0);
    public int previousTarget => NotYet.Answer(0);

    public void SetSpecificTarget(int index) => NotYet.Say();
    public void LoadSaveValue(int packed) => NotYet.Say();
    public int GetSaveValue() => NotYet.Answer(0);
    /// <summary>0 when nothing changed, 1 for progress, 2 when a level was completed.</summary>
    public int AddProgress(int amount, bool allowComplete) => NotYet.Answer(0);
    public int SetProgress(int value, bool allowComplete) => NotYet.Answer(0);
    public bool TryClaim() => NotYet.Answer(false);
}
