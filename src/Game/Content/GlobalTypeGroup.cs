/*
 * Sorts global types into groups stored as one byte, with COUNT as their bound.
 */
namespace Game;

public enum GlobalTypeGroup : byte
{
    None = 0,
    Characters = 1,
    General = 2,
    Levels = 3,
    Menu = 4,
    Objects = 5,
    Ragdolls = 6,
    Tools = 7,
    Gadgets = 8,
    LevelLayout = 9,
    COUNT = 10,
}
