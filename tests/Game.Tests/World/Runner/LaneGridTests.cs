/*
 * Builds roads from short texts such as "box 40 5", lets the slice builder scan them, and compares
 * blocked stretches, free distances and the places a runner is moved to. The order matters: Put
 * sets things down, Look runs the scan, and only then do Blocked, Free and the moves of the
 * character find a filled grid. Each test has its own track, and the level and the grid are taken
 * from it.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>What the grid knows of the road, and where it leads a runner who cannot go on.</summary>
public sealed class LaneGridTests : IDisposable
{
    private const int Road = 240;

    private readonly Track track = new();
    private readonly LevelController level = LevelController.instance!;
    private readonly PathSliceBuilder grid = PathSliceBuilder.Instance!;

    public LaneGridTests() => level.blockWindowAdvancer = new BlockWindowAdvancer(false);

    public void Dispose() => track.Dispose();

    /// <summary>
    /// Each row holds what is put into the middle lane and then the bad stretches expected in the
    /// lower and the upper row. A hole blocks only the lower one, a gate only the upper one, and a
    /// sign neither.
    /// </summary>
    public static TheoryData<string, string, string> Roads => new()
    {
        { "", "", "" },
        { "box 40 1.2", "40-41.2", "40-41.2" },
        // The second ends a ray, the fourth lies in the third.
        { "box 20 5, box 45 10, box 70 20, box 80 5", "20-25 45-55 70-90", "20-25 45-55 70-90" },
        { "box 40 5, box 45 5", "40-50", "40-50" },
        // Under the ramp there is a little room before the roof.
        { "roof 30 120", "30.8-31.3 33-153", "32.2-32.7 33-153" },
        { "hole 60 6", "60-66", "60-66" },
        { "sign 60 6", "", "" },
        { "gate 60 2", "", "60-62" },
    };

    [Theory]
    [MemberData(nameof(Roads))]
    public void Each_lane_is_blocked_where_something_stands(string things, string onTheGround, string atTheHead)
    {
        foreach (string thing in things.Split(", ", StringSplitOptions.RemoveEmptyEntries)) Put(Lane.Middle, thing);
        Look();
        Assert.Equal((onTheGround, atTheHead), (Blocked(0, 1), Blocked(1, 1)));
        // The neighbouring lanes must stay free of what stands in the middle.
        Assert.Equal(("", ""), (Blocked(1, 0), Blocked(1, 2)));
    }

    [Fact]
    public void Free_road_ends_at_the_next_thing_and_at_the_end_of_what_is_known()
    {
        Put(Lane.Left, "box 50 5");
        Put(Lane.Right, "hole 50 6");
        Look();
        // From 40 it is 10 to the box at 50; 52 lies inside that box and gives -1; from 185 only
        // 15 are left, because the known road ends at 200.
        Assert.Equal([10, -1, 15], new[] { 40f, 52, 185 }.Select(z => Free(0, z)));
        // A trigger near ahead leaves a little room on demand.
        Assert.Equal([0.5f, 1], new[] { 0f, 1 }.Select(least => MainCharacterController.LaneSafeDistanceLeft(1, 2, 49.5f, true, least)));
        // A first argument of 5, column 3 and z = -9 each lead outside the grid, and the answer is
        // -1 as it is inside an obstacle.
        Assert.Equal([-1f, -1, -1], [MainCharacterController.LaneSafeDistanceLeft(5, 1, 9, true, 0), Free(3, 9), Free(1, -9)]);
        // There is room above the box; what stands below counts on demand.
        Assert.Equal([0, 148], new[] { true, false }.Select(below => MainCharacterController.LaneSafeDistanceLeft(2, 0, 52, below, 0)));
    }

    /// <summary>
    /// He stands before a box at 2 in the middle. In the last row the left lane is free up to 8 and
    /// the right one up to 12, so he goes right; with both sides empty he keeps the middle.
    /// </summary>
    [Theory]
    [InlineData("", "", "", Lane.Middle)]
    [InlineData("box 10 5", "box 2 5", "", Lane.Right)]
    [InlineData("box 30 5", "box 2 5", "box 25 5", Lane.Left)]
    [InlineData("box 8 5", "box 2 5", "box 12 5", Lane.Right)]
    public void Who_runs_into_a_wall_goes_on_in_the_freest_lane(string left, string middle, string right, Lane expected)
    {
        Put(left, middle, right);
        Look();
        track.Character.MoveToSafeLane(false, false);
        // No frame passes in between, so the move to the new lane has to be done at once.
        Assert.Equal(LevelController.GetLaneXPos(expected, 1), track.Position.X);
        Assert.Equal(expected, track.Runner.RequestedLane);
    }

    [Fact]
    public void Who_goes_on_after_his_end_has_free_road_before_him()
    {
        // The right lane is blocked from 2 to 32 and from 45 to 50 and is free after that, while
        // the left is blocked again until 68 and the middle until 100. So the first place with
        // more than 40 of free road lies just behind 50 on the right.
        Put("box 5 12, box 30 10, box 48 20", "box 0.5 10, box 22 5, box 40 60", "box 2 30, box 45 5");
        Look();
        track.Character.MoveToSafeContinueSpot(100);
        Vector3 place = track.Position;
        Assert.Equal(Lane.Right, LevelController.GetClosestLane(place.X));
        Assert.InRange(place.Z, 50, 54);
        Assert.True(Free(2, place.Z) > 40);
    }

    [Fact]
    public void Nobody_is_put_into_a_hole()
    {
        Put("hole 3 6", "hole 3 6", "hole 3 6");
        Look();
        // The hole reaches from 3 to 9 in all three lanes, so changing lane does not help: he has
        // to come out before it, behind it or high above it.
        track.Character.WarpToPosition(new Vector3(0, 1.5f, 3), 1, 1, 100);
        Assert.True(track.Position.Z is < 3 or > 9 || track.Position.Y > 8);
    }

    private static float Free(int col, float z) => MainCharacterController.LaneSafeDistanceLeft(1, col, z, true, 0);

    /// <summary>Lets the grid look at all of the road while the runner waits.</summary>
    private void Look()
    {
        // Without control he stays where he is, so the scan starts from the same place in each
        // test.
        track.Runner.ControlState = ControlFlags.NoControl;
        level.zPosFarActivated = Road;
        level.zPosForNextBlock = Road;
        grid.ResetToNewYHeightAndZPos(0, 0);
        grid.FollowTargetZOverride = 0;
        grid.DelaySeconds = 0;
        // The grid is filled in the course of frames, so it needs this time before anything is
        // read from it.
        track.Run(4);
    }

    private string Blocked(int row, int col)
    {
        LaneSlices cell = grid.MyLaneSlices[row, col];
        // The slices lie in a ring. Counting starts at the oldest and wraps round at MaxSlices, so
        // the text lists them from old to new.
        return string.Join(' ', Enumerable.Range(0, cell.CountSlices).Select(i => cell.Slices[(cell.OldestSliceIndex() + i) % LaneSlices.MaxSlices])
            .Where(slice => slice.MyFieldType == FieldType.Bad)
            .Select(slice => string.Create(CultureInfo.InvariantCulture, $"{slice.StartZ:0.#}-{slice.StartZ + slice.Distance:0.#}")));
    }

    private void Put(string left, string middle, string right)
    {
        foreach ((Lane lane, string things) in new[] { (Lane.Left, left), (Lane.Middle, middle), (Lane.Right, right) })
            foreach (string thing in things.Split(", ", StringSplitOptions.RemoveEmptyEntries)) Put(lane, thing);
    }

    private void Put(Lane lane, string thing)
    {
        string[] words = thing.Split(' ');
        (float z, float length) = (float.Parse(words[1], CultureInfo.InvariantCulture), float.Parse(words[2], CultureInfo.InvariantCulture));
        // The words are the kind, the z where it begins and its length; for a roof the length does
        // not include the ramp of 3 before it. An unknown kind puts nothing down.
        switch (words[0])
        {
            case "box": track.Put(lane, z, length: length); break;
            case "gate": track.Put(lane, z, hole: LaneObjectHoleSize.HalfLayer, length: length); break;
            case "roof": track.PutRamp(lane, z, length); break;
            case "hole" or "sign":
                Node node = new("Trigger") { Position = new Vector3(LevelController.GetLaneXPos(lane, 1), 0, z), Layer = LayerIds.layer_Trigger };
                // The centre is shifted by half the length, so that the box begins at z instead of
                // lying around it.
                BoxCollider box = node.Add<BoxCollider>();
                (box.Size, box.Center) = (new Vector3(2.25f, 12, length), new Vector3(0, 0, length / 2));
                // A sign is the same trigger as a hole, except that the slice builder is told to
                // ignore it.
                LevelTrigger trigger = node.Add<LevelTrigger>();
                (trigger.GlobalType, trigger.sliceBuilderIgnore) = (GlobalType.Hole, words[0] == "sign");
                break;
        }
    }
}
