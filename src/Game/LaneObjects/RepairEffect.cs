namespace Game;

/// <summary>Each value is the name of a template.</summary>
public enum RepairEffect : byte
{
    None, Effect_Bling_Building_Completed, Effect_Build_DustCloud_Big, Effect_Build_DustCloud_Small,
    Effect_Building_Electricity_Power_Off, Effect_Building_Electricity_Power_On, Effect_Building_Electricity_Power_On_Looping,
    Effect_God_Rays_Building_Completed_Big, Effect_God_Rays_Building_Completed_Small, Count,
}
