namespace Game;

public abstract partial class MissionBase
{
    /// <summary>What a change of the progress led to.</summary>
    public const int Unchanged = 0, Progressed = 1, Completed = 2;

    private const int MostLevels = 9;

    public void SetSpecificTarget(int index)
    {
        if (index >= targetMax.Length) return;
        MissionTargetType = MissionTargetType.SpecificTarget;
        specificTargetIndex = index;
        progressShownGameplay = 0;
    }

    /// <summary>Completes one level at most, claimed or not.</summary>
    public int SetProgress(int value, bool allowComplete)
    {
        if (value < 0 || !HasTargets) return Unchanged;
        progress = value;
        if (isMissionCompleted)
        {
            progress = TargetOf(targetMax.Length - 1);
            return Progressed;
        }
        // A daily mission can be claimed at its target without its star, and then gets none any more.
        if (value < currentTarget || HasOneTarget && claim != completion) return Progressed;
        progress = currentTarget;
        if (!allowComplete) return Progressed;
        completion++;
        return Completed;
    }

    public bool TryClaim()
    {
        bool canClaim = HasOneTarget
            ? IsLevel(specificTargetIndex) && claim < 1 && progress >= targetMax[specificTargetIndex]
            : claim < completion && claim < targetMax.Length;
        if (canClaim) claim++;
        return canClaim;
    }

    /// <summary>Progress in the upper three bytes; below, the levels completed and ten times the levels claimed.</summary>
    public int GetSaveValue()
    {
        int completed = Math.Clamp(completion, 0, MostLevels);
        return BytePacking.packIntByte(Math.Clamp(progress, BytePacking.Int24Min, BytePacking.Int24Max),
            (byte)(completed + 10 * Math.Min(completed, claim)));
    }

    public void LoadSaveValue(int packed)
    {
        if (HasOneTarget && specificTargetIndex < 0) return;
        BytePacking.unpackIntByte(packed, out progress, out byte levels);
        completion = levels % 10;
        claim = levels / 10;
    }
}
