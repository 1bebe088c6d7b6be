/*
 * Pairs a kind of thing with an amount; Rewards lists these for one level.
 */
namespace Game;

public sealed partial class Mission
{
    public struct Reward
    {
        public GlobalType RewardType;
        public int RewardValue;
    }
}
