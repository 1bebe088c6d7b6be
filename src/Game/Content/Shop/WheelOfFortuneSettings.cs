/*
 * Holds the wheel's spin counts and prizes; rewards stay empty until assigned.
 */
namespace Game;

public sealed class WheelOfFortuneSettings
{
    public int freeSpinsDurationMinutes = 180;
    public int freeSpinsAmount = 3;
    public int extraSpinsFromAd = 3;
    public WheelOfFortuneReward[] rewards = [];
}
