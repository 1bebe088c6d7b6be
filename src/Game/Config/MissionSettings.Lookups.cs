/*
 * Answers the default slowest and fastest speed for a star.
 */
namespace Game;

public sealed partial class MissionSettings
{
    public int GetDefaultMinSpeed(int starIndex) => NotYet.Answer(0);
    public int GetDefaultMaxSpeed(int starIndex) => NotYet.Answer(0);
}
