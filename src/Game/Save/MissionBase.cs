namespace Game;

/// <summary>The targets of a mission and how far the player has come.</summary>
public abstract partial class MissionBase
{
    public int[] targetMax = [];
    public MissionTargetType MissionTargetType;
    public int specificTargetIndex = -1;
    [NotStored] public int progress;
    [NotStored] public int completion;
    [NotStored] public int claim;
    [NotStored] public int progressShownGameplay;
}
