/*
 * Describes one run bonus: its basic and improved values, and the modes and mission progress that
 * allow it.
 */
namespace Game;

public struct RunBonus
{
    public RunBonusType RunBonusType;
    public float BasicValue;
    public float ImprovedValue;
    public bool AvailableInMissions;
    public bool AvailableInFreeRun;
    public int AvailableAfterMission;
}
