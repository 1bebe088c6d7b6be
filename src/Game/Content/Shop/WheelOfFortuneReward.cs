/*
 * Pairs an amount of one GlobalType with its weight in the draw.
 */
namespace Game;

public struct WheelOfFortuneReward
{
    public GlobalType type;
    public int amount;
    public float chanceWeight;
}
