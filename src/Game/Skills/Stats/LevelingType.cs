/*
 * Selects the formula by which LevelableFloat.GetValue lets a value grow with its level.
 */
namespace Varnel.Skills;

public enum LevelingType : byte { Percentage, Flat, Exponential }
