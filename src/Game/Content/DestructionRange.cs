/*
 * Pairs a character with the range of his destruction; it names the character although the list is
 * already ordered by him.
 */
namespace Game;

public struct DestructionRange
{
    public CharacterType character;
    public float range;
}
