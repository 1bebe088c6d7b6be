/*
 * Holds one leaderboard row as a plain value: name, icon and score.
 */
namespace Game;

public struct LeaderboardEntry
{
    public string name;
    public SpriteId icon;
    public int score;
}
