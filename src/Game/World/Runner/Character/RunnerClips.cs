/*
 * Holds clip names as constants that must match the clips in the character's controller letter by
 * letter; the compiler cannot check that, so rename a clip and its constant here together.
 */
namespace Game;

/// <summary>Clips of the character's controller that code asks for by name.</summary>
public static class RunnerClips
{
    public const string MoveToPosition = "Super_Zub_MM_Move_To_Position";
    public const string DrinkWater = "Super_Zub_Drink_Water";
    public const string Hit = "Super_Zub_Hit";
    public const string DeathEnd = "Super_Zub_Death_Phase_3_End";
    public const string Goal = "Super_Zub_Comp_Mission_General_Phase_1";
    public const string GoalAirings = "Super_Zub_Complete_Mission_Phase_1_Airings";
    public const string GoalDance = "Super_Zub_Complete_Mission_Phase_2_Dance_Loop";
    public const string RailJump = "Jump_Super_Zub";
}
