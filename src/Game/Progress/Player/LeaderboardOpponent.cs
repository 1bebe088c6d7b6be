/*
 * Pairs a name and icon with the save key of a score, not the score itself.
 */
namespace Game;

public struct LeaderboardOpponent(string name, SpriteId icon, SaveItemId scoreSaveValue)
{
    public string name = name;
    public SpriteId icon = icon;
    public SaveItemId scoreSaveValue = scoreSaveValue;
}
