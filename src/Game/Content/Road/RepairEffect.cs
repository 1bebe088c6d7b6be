/*
 * Selects an effect by name, so a value renamed here needs its template renamed too; the effects
 * run from 1 to 8, between None and Count.
 */
namespace Game;

/// <summary>Each value is the name of a template.</summary>
public enum RepairEffect : byte
{
    None = 0,
    Effect_Bling_Building_Completed = 1,
    Effect_Build_DustCloud_Big = 2,
    Effect_Build_DustCloud_Small = 3,
    Effect_Building_Electricity_Power_Off = 4,
    Effect_Building_Electricity_Power_On = 5,
    Effect_Building_Electricity_Power_On_Looping = 6,
    Effect_God_Rays_Building_Completed_Big = 7,
    Effect_God_Rays_Building_Completed_Small = 8,
    Count = 9,
}
