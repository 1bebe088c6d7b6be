// Nothing in the game calls these yet.
namespace Game;

public abstract partial class MissionBase
{
    public int claimCount { get => claim; set => claim = value; }

    /// <summary>Only story missions wait to be claimed.</summary>
    public bool isMissionReadyToBeClaimed => !HasOneTarget && claim < completion;

    /// <summary>
    /// Adds what a run has brought. A story mission stands still at a target until the levels before are claimed.
    /// </summary>
    public int AddProgress(int amount, bool allowComplete)
    {
        if (amount < 1 || isMissionCompleted || !HasTargets) return Unchanged;
        int target = currentTarget;
        if (!HasOneTarget && (progress >= target || claim != completion)) return Unchanged;
        progress = Math.Min(progress + amount, target);
        if (progress < target || !allowComplete) return Progressed;
        if (HasOneTarget) completion = 1;
        else
        {
            // Levels that ask for no more are reached with it.
            for (int level = completion; level < targetMax.Length; level++)
                if (targetMax[level] <= target) completion++;
        }
        return Completed;
    }
}
