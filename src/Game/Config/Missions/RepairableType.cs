namespace Game;

/// <summary>Objects of the meta area that repairs bring; each value is the name of a template.</summary>
public enum RepairableType : byte
{
    None = 0, Stage_1_House_Clean_Up, Stage_2_House_Base, Stage_3_House_Frames, Stage_4_House_Walls, Stage_5_House_Roof_and_Windows,
    Stage_6_House_Satellite_Dish = 6, Stage_7_House_Antenna, Stage_8_House_Telescope, Stage_9_Computer_Motherboard,
    Stage_10_Computer_Fatherboard = 10, Stage_11_Computer_Ocular_Unit, Stage_12_Computer_Indicatory_Unit, Stage_13_Computer_CPU,
    Stage_14_Computer_Generator_and_Wiring = 14, Stage_15_All_Power_Up, COUNT,
}
