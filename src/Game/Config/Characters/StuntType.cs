/*
 * Numbers the stunts in blocks of three, so the character at place n has 3n − 2 to 3n: the third,
 * Glimber, has 7 to 9. Reserved names fill 16 to 27, which makes COUNT 28.
 */
namespace Game;

/// <summary>Three stunts a character, in the order of the characters.</summary>
public enum StuntType : byte
{
    None = 0, Korvel_Stunt_1, Korvel_Stunt_2, Korvel_Stunt_3, Yandle_Stunt_1, Yandle_Stunt_2, Yandle_Stunt_3, Glimber_Stunt_1,
    Glimber_Stunt_2 = 8, Glimber_Stunt_3, Ruckett_Stunt_1, Ruckett_Stunt_2, Ruckett_Stunt_3, Dobbo_Stunt_1, Dobbo_Stunt_2,
    Dobbo_Stunt_3 = 15, Reserved_Stunt_16, Reserved_Stunt_17, Reserved_Stunt_18, Reserved_Stunt_19, Reserved_Stunt_20,
    Reserved_Stunt_21 = 21, Reserved_Stunt_22, Reserved_Stunt_23, Reserved_Stunt_24, Reserved_Stunt_25, Reserved_Stunt_26,
    Reserved_Stunt_27 = 27, COUNT,
}
