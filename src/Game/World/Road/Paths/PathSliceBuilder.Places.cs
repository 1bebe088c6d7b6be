namespace Game;

// Where the search begins, and which places its cells stand for.
public sealed partial class PathSliceBuilder
{
    /// <summary>Forgets the road, cell by cell as each comes to its turn.</summary>
    public void ResetToNewYHeight(float y)
    {
        YOffset = y;
        BuildRow = BuildCol = 0;
        SweepStarted = false;
        for (int row = 0; row < CountRows; row++)
            for (int col = 0; col < CountCols; col++)
            {
                ref LaneSlices cell = ref MyLaneSlices[row, col];
                cell.CurrentPos.Z = cell.NearZ = LimitNearZ;
                cell.NeedReset = true;
            }
    }

    public void ResetToNewYHeightAndZPos(float y, float z)
    {
        LimitNearZ = z;
        ResetToNewYHeight(y);
    }

    public void GetRowColFromWorldPos(Vector3 position, out int row, out int col)
    {
        float side = LevelController.LaneWidth / 2, height = position.Y - LevelController.GetGroundYPos();
        col = position.X < -side ? 0 : position.X > side ? 2 : 1;
        row = 0;
        while (row < CountRows && height >= LaneInfos[row * CountCols].Offset.Y) row++;
        // Who flies above everything looks for a place on the ground.
        if (row == CountRows) row = 1;
    }

    /// <summary>A place a little above the surface that the cell stands for.</summary>
    public static Vector3 WorldPositionFromRowCol(int row, int col, float z) => new((col - 1) * LevelController.LaneWidth,
        LevelController.GetGroundYPos() + Math.Max(1, row - 1) * LevelController.LayerHeight, z);
}
