namespace Game;

// What the grid of lanes knows of the road ahead.
public sealed partial class MainCharacterController
{
    /// <summary>The grid is asked so far above the feet.</summary>
    private const float ProbeHeight = 0.66f;
    /// <summary>So far before the character's body the road counts.</summary>
    private const float FrontRoom = 0.4f;

    /// <summary>Free road ahead of z; −1 where there is none.</summary>
    /// <param name="checkBelow">What lies on the ground below counts too, for the rows in which one runs.</param>
    /// <param name="triggerMinimum">Least length of a free stretch that ends at a trigger.</param>
    public static float LaneSafeDistanceLeft(int row, int col, float z, bool checkBelow, float triggerMinimum)
    {
        if (!TryFindSlice(row, col, z, out PathSlice slice)) return -1;
        float below = float.PositiveInfinity;
        if (row is 1 or 2 && checkBelow && TryFindSlice(row: 0, col, z, out PathSlice ground))
            below = IsFreeAt(ground, z) ? FreeAhead(ground, z, triggerMinimum) : 0;
        if (!IsFreeAt(slice, z))
        {
            LogBlocked(row, col, z, slice);
            return -1;
        }
        float ahead = FreeAhead(slice, z, triggerMinimum);
        GameLog.Write(typeof(MainCharacterController), GameLogLevel.DLevel3,
            $"lane ok row {row} col {col} distanceLeft {ahead} distanceBelow {below}");
        return MathF.Min(ahead, below);
    }

    /// <summary>The place of the greatest value, the first one if there are several.</summary>
    public static int IndexOfMax(ReadOnlySpan<float> values, out float max)
    {
        int index = 0;
        for (int i = 1; i < values.Length; i++)
            if (values[i] > values[index]) index = i;
        max = values[index];
        return index;
    }

    private static bool TryFindSlice(int row, int col, float z, out PathSlice slice)
    {
        slice = default;
        if (row is < 0 or >= PathSliceBuilder.CountRows || col is < 0 or >= PathSliceBuilder.CountCols) return false;
        ref readonly LaneSlices cell = ref PathSliceBuilder.Instance!.MyLaneSlices[row, col];
        int index = cell.FindSliceIndex(z);
        if (index >= 0) slice = cell.Slices[index];
        return index >= 0;
    }

    private static bool Covers(in PathSlice slice, float z) => slice.StartZ <= z && z <= slice.StartZ + slice.Distance;
    private static bool IsFreeAt(in PathSlice slice, float z) => slice.MyFieldType == FieldType.Good && Covers(slice, z);

    private static float FreeAhead(in PathSlice slice, float z, float triggerMinimum)
    {
        float ahead = slice.StartZ + slice.Distance - z;
        return slice.ForceChange == ForceChangeType.Trigger ? MathF.Max(ahead, triggerMinimum) : ahead;
    }

    private static void LogBlocked(int row, int col, float z, in PathSlice slice) =>
        GameLog.Write(typeof(MainCharacterController), GameLogLevel.DLevel3,
            $"Slice bad or not in range? row {row} col {col}{slice.MyFieldType} " +
            $"startPos {slice.StartZ} distance {slice.Distance} posZ {z}");

    /// <summary>The row and lane of the grid in which a point above the road lies.</summary>
    internal static (int Row, int Col) CellAt(Vector3 feet)
    {
        PathSliceBuilder.Instance!.GetRowColFromWorldPos(feet + new Vector3(0, ProbeHeight, 0), out int row, out int col);
        return (row, col);
    }

    /// <summary>Where the road before the character's body begins, when he stands at z.</summary>
    internal float FrontOf(float z)
    {
        SphereCollider body = BasicRunner.StandCollider;
        return z + body.Center.Z + body.Radius + FrontRoom;
    }
}
