// Nothing in the game calls these yet.
namespace Game;

public abstract partial class MissionBase
{
    public int claimCount { get => claim; set => claim = value; }

    /// <summary>Only story missions wait to be claimed.</summary>
    public bool isMissionReadyToBeClaimed => !HasOneTarget && claim < completion;
}
