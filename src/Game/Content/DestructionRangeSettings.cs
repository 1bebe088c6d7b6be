/*
 * Lists the ranges by character from number 1, so Korvel is entry 0. In a default value the list
 * is null; new() makes it empty.
 */
namespace Game;

public struct DestructionRangeSettings()
{
    [IndexedBy(typeof(CharacterType), First = 1)] public DestructionRange[] destructionRanges = [];
}
