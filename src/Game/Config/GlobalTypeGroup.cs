/*
 * Groups the global types; a byte each, with COUNT at 10.
 */
namespace Game;

public enum GlobalTypeGroup : byte
{
    None = 0, Characters, General, Levels, Menu, Objects, Ragdolls, Tools, Gadgets, LevelLayout, COUNT,
}
