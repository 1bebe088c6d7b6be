/*
 * Checks how the things that a mission sends ahead of the runner move: a balloon that rises over
 * obstacles, and a ferret that jumps, slides, changes lanes and climbs. Make sets the mission and
 * copies the prefab, and the track then moves time on and puts obstacles in the way.
 */
namespace Game.Tests;

public sealed class MissionObjectTests : IDisposable
{
    private readonly Track track = new();

    public void Dispose() => track.Dispose();

    [Fact]
    public void What_flies_rises_above_obstacles_and_comes_down_behind_them()
    {
        MissionObject balloon = Make(MissionGoal.Run_Catch_Balloon, 9);
        track.Run(3);
        float height = balloon.Node.Position.Y;
        // Three seconds are enough for it to settle at its own height, which the later heights are
        // measured against.
        Assert.Equal(balloon.heightModifier, height, 0.1f);
        LaneObject tower = track.Put(Lane.Middle, balloon.Node.Position.Z + 20, layers: 3, length: 12);
        track.RunTo(tower.Node.Position.Z - 20);
        Assert.InRange(balloon.Node.Position.Y, height + 2, height + 5.1f);
        track.Run(12);
        Assert.Equal(height, balloon.Node.Position.Y, 0.1f);
    }

    [Fact]
    public void The_ferret_does_one_thing_at_a_time_and_lands_where_it_jumped()
    {
        MissionObject ferret = Make(MissionGoal.Run_Catch_Ferret, 19);
        track.Run(0.1f);
        ferret.Jump(0);
        ferret.Slide(0);
        ferret.ChangeLane(Lane.Left);
        // The first order wins: the slide is dropped because of the jump, and this change of lane
        // because of the one before. A jump and a change of lane can go on together.
        ferret.ChangeLane(Lane.Right);
        track.Run(0.3f);
        Assert.Equal((true, false, true), (ferret.JumpInProgress, ferret.SlideInProgress, ferret.LaneChangeInProgress));
        Assert.InRange(ferret.Node.Position.Y, 1.5f, 2.6f);
        track.Run(1.5f);
        Assert.Equal((false, false, Lane.Left), (ferret.JumpInProgress, ferret.LaneChangeInProgress, ferret.currentLane));
        Assert.Equal((LevelController.GetLaneXPos(Lane.Left, 1), 0), (ferret.Node.Position.X, ferret.Node.Position.Y));
        ferret.Slide(0);
        // The other way round the slide comes first, so now the jump is dropped.
        ferret.Jump(0);
        Assert.Equal((true, false), (ferret.SlideInProgress, ferret.JumpInProgress));
    }

    /// <summary>Behind it he comes back onto the road, not into it.</summary>
    [Theory]
    [InlineData(true, 0)]
    [InlineData(false, 1.5f)]
    public void The_ferret_slides_below_a_gate_and_climbs_what_he_runs_against(bool slides, float height)
    {
        MissionObject ferret = Make(MissionGoal.Run_Catch_Ferret, 19);
        track.Run(0.1f);
        track.Put(Lane.Middle, ferret.Node.Position.Z + 6, length: 3);
        if (slides) ferret.Slide(0);
        float highest = 0;
        for (int frame = 0; frame < 60; frame++)
        {
            float before = ferret.Node.Position.Y;
            track.Frame();
            // It may rise by at most 0.4 in a frame, so it climbs and does not leap. It may fall
            // by any amount, but not below the road.
            Assert.InRange(ferret.Node.Position.Y, 0, before + 0.4f);
            highest = MathF.Max(highest, ferret.Node.Position.Y);
        }
        // The highest point of the 60 frames: 0 if it slid below, 1.5 if it climbed.
        Assert.Equal(height, highest, 0.01f);
    }

    private static MissionObject Make(MissionGoal goal, int mission)
    {
        // The mission is set before the object is copied; keep this order. The name of the goal is
        // part of the asset path, so renaming a goal breaks the loading.
        Main.instance!.RuntimeStatisticsValues.SetMission(mission);
        return ResLoad.LoadNeededAsset<Node>("Prefabs/Missions/" + goal, ".prefab", 0)!.Copy().Get<MissionObject>()!;
    }
}
