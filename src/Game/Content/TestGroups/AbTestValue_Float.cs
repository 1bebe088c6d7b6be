/*
 * Carries one number for a test group; by default its type is None.
 */
namespace Game;

public struct AbTestValue_Float
{
    public AbTestFloatType type;
    public float value;
}
