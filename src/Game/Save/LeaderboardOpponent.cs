/*
 * Ties an opponent's name and icon to the saved value holding the score.
 */
namespace Game;

public struct LeaderboardOpponent
{
    public string name;
    public SpriteId icon;
    public SaveItemId scoreSaveValue;
}
