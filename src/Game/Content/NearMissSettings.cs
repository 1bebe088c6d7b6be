/*
 * Pairs the range within which a near miss counts with the points for it.
 */
namespace Game;

public struct NearMissSettings
{
    public float maxRange;
    public int points;
}
