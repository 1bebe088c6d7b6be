/*
 * Gives each kind of goal a block of numbers: Run 1 to 29, Refill 30 to 59, Collect 60 to 90, Get
 * 93 and Grind 100 to 129. The reserved names with written numbers mark the ends of blocks, and
 * COUNT is 130.
 */
namespace Game;

/// <summary>What a mission asks for; the numbers lie in ranges by kind.</summary>
public enum MissionGoal
{
    None = 0, Run_Catch_Balloon, Run_Reserved_2, Run_Reserved_3, Run_Reserved_4, Run_Reserved_5, Run_Reserved_6, Run_Reserved_7,
    Run_Catch_Ferret = 8, Run_Catch_Paper, Run_Catch_Ferret_Money_Sack, Run_Catch_Drone, Run_Distance,
    Run_Reserved_29 = 29, Refill_Water, Refill_Oxygen, Refill_Signal, Refill_Reserved_33, Refill_Reserved_34,
    Refill_Reserved_59 = 59, Collect_Sledgehammer, Collect_Blueprints, Collect_Devices, Collect_Balloons, Collect_Leaflets,
    Collect_Tapes = 65, Collect_Reserved_66, Collect_Reserved_67, Collect_Reserved_68,
    Collect_Reserved_89 = 89, Collect_Letters,
    Get_StuntPoints = 93,
    Grind_Banknotes = 100, Grind_Scent, Grind_Matches, Grind_Reserved_103, Grind_Reserved_104, Grind_Reserved_105,
    Grind_Reserved_106 = 106, Grind_Reserved_107, Grind_Reserved_108,
    Grind_Reserved_129 = 129, COUNT,
}
