/*
 * Measures the free distance in lanes and chooses among them. SliceDistanceLeft also hands out the
 * field type and forced change.
 */
namespace Game;

public sealed partial class MainCharacterController
{
    public static float LaneSafeDistanceLeft(int row, int col, float z, bool checkBelow, float triggerMinimum) => NotYet.Answer(0f);
    public static float SliceDistanceLeft(int row, int col, float z, out FieldType fieldType, out ForceChangeType forceChange)
    {
        (fieldType, forceChange) = (FieldType.Bad, ForceChangeType.None);
        return NotYet.Answer(float.NegativeInfinity);
    }

    public SafeLaneChoice GetSafestLane(Node from, Lane currentLane, float distance) => NotYet.Answer<SafeLaneChoice>(default);
    public static int IndexOfMax(float[] values, out float max)
    {
        // The first value is read without a check, so the array must not be empty.
        max = values[0];
        return NotYet.Answer(0);
    }
}
