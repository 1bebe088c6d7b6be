namespace Game;

public sealed partial class Mission
{
    /// <summary>All rewards of one level.</summary>
    public struct Rewards()
    {
        public Reward[] TargetRewards = [];
    }
}
