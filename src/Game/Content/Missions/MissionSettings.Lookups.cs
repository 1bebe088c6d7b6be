/*
 * Picks the default speed step for a star. Indexes 0 and 1 take the first two steps; any other
 * index, even a negative one, takes the third.
 */
namespace Game;

public sealed partial class MissionSettings
{
    public int GetDefaultMinSpeed(int starIndex) =>
        starIndex switch { 0 => defaultMinSpeed1, 1 => defaultMinSpeed2, _ => defaultMinSpeed3 };

    public int GetDefaultMaxSpeed(int starIndex) =>
        starIndex switch { 0 => defaultMaxSpeed1, 1 => defaultMaxSpeed2, _ => defaultMaxSpeed3 };
}
