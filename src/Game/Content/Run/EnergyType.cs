/*
 * Tells Power from the mission energies; the kinds run from 0 to 6, which makes COUNT 7.
 */
namespace Game;

public enum EnergyType : sbyte
{
    Power = 0, Mission_Run, Mission_Refill_Timed, Mission_Collect, Mission_Refill_Timed_Radial, Mission_Collect_Letters,
    Mission_Get_StuntPoints = 6, COUNT,
}
