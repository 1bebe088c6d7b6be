/*
 * Holds price and score of one stunt level. Entry 0 is the locked stunt: its price can be asked
 * for, but GetStuntScore answers −1.
 */
namespace Game;

public struct StuntLevel
{
    public int UpgradePrice;
    public int Score;
}
