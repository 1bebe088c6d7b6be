/*
 * Carries one whole number for a test group, with type telling which.
 */
namespace Game;

public struct AbTestValue_Int
{
    public AbTestIntType type;
    public int value;
}
