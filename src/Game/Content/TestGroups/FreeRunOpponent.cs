/*
 * Describes one opponent; new() gives an empty name, but default leaves it null.
 */
namespace Game;

public struct FreeRunOpponent()
{
    public string OpponentName = "";
    public SpriteId OpponentIcon;
    public int OpponentScore;
    public int RewardWhenPassed;
}
