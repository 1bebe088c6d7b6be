/*
 * Carries one colour for a test group, found by type and index.
 */
namespace Game;

public struct AbTestValue_Color
{
    public AbTestColorType type;
    public int index;
    public Color32 value;
}
