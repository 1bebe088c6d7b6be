/*
 * Gives one powerup group its spawn distance and the variance of that distance.
 */
namespace Game;

public sealed class PowerupSpawnGroupSettings
{
    public PowerupSpawnGroupType GroupType;
    public float PowerupSpawnDistance = 200;
    public float PowerupSpawnDistanceVariance = 50;
}
