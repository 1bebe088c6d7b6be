/*
 * Drives the runner through lane changes, jumps, slides, ramps and obstacles and checks his state,
 * his lane and his path. Each test makes a Track, sets things on the road, gives moves with Do and
 * lets time pass with Frame, Run or RunTo. Z runs forward, and the lanes lie 2.5 apart around x =
 * 0. Some tests look at one chosen moment, so their pauses are part of the case; others compare
 * each frame with the one before to find jerks.
 */
namespace Game.Tests;

public sealed class RunnerTests
{
    /// <summary>Each second move comes in the middle of the first one.</summary>
    [Theory]
    [InlineData("left", "right", MoveState.Running, 0, Lane.Middle)]
    [InlineData("left", "jump", MoveState.Jumping, -2.5f, Lane.Left)]
    [InlineData("left", "slide", MoveState.Sliding, -2.5f, Lane.Left)]
    [InlineData("jump", "left", MoveState.Jumping, -2.5f, Lane.Left)]
    [InlineData("jump", "slide", MoveState.Rolling, 0, Lane.Middle)]
    [InlineData("slide", "left", MoveState.Running, -2.5f, Lane.Left)]
    [InlineData("slide", "jump", MoveState.Jumping, 0, Lane.Middle)]
    public void Every_move_gives_way_to_the_next(string first, string second, MoveState state, float x, Lane lane)
    {
        using Track track = new();
        track.Do(first);
        // Short enough that the first move is still under way when the second one comes.
        track.Run(0.12f);
        track.Do(second);
        track.Run(0.35f);
        // A slide asked for in the air becomes Rolling, and one on the ground Sliding, so the same
        // stroke has two expected states.
        Assert.Equal(state, track.Runner.MovementState);
        Assert.Equal(x, track.Position.X, 0.001f);
        Assert.Equal(lane, track.Runner.CurrentLane);
        // One more second is enough for each of these moves to end on the ground.
        track.Run(1);
        Assert.Equal(MoveState.Running, track.Runner.MovementState);
        Assert.Equal(0, track.Position.Y);
    }

    /// <summary>Without a pause the keys go down within one frame. He takes one lane after the other, and only then jumps or slides.</summary>
    [Theory]
    [InlineData(Lane.Right, "left left jump", 0.1f)]
    [InlineData(Lane.Right, "left left slide", 0.1f)]
    [InlineData(Lane.Middle, "left jump", 0)]
    [InlineData(Lane.Middle, "left slide", 0)]
    public void Keys_in_quick_succession_are_all_obeyed(Lane start, string moves, float pause)
    {
        using Track track = new();
        // From the right lane there are two lanes to cross, so both strokes to the left have an
        // effect, from 2.5 to -2.5.
        if (start == Lane.Right) track.Do("right");
        track.Run(0.5f);
        foreach (string move in moves.Split(' '))
        {
            track.Do(move);
            track.Run(pause);
        }
        MoveState last = moves.EndsWith("jump", StringComparison.Ordinal) ? MoveState.Jumping : MoveState.Sliding;
        // The place is read in the very frame in which the last move begins, so he has to be over
        // completely by then.
        track.Hands.Until(() => track.Runner.MovementState == last, 1, Track.Frame60);
        Assert.Equal(-2.5f, track.Position.X, 0.01f);
    }

    [Fact]
    public void A_second_stroke_down_before_he_lands_changes_nothing()
    {
        using Track track = new();
        track.Do("jump");
        // He is still in the air here, so both strokes, one frame apart, come before he lands.
        track.Run(0.3f);
        for (int i = 0; i < 2; i++)
        {
            track.Do("slide");
            track.Frame();
        }
        track.Run(0.7f);
        // The statistic shows that the second stroke did not count as another slide.
        Assert.Equal((MoveState.Running, 1), (track.Runner.MovementState, GameStateFlags.GetRunStatistic(StatId.CountSlide)));
    }

    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void The_same_moves_lead_the_same_way_at_any_frame_rate(int speedStep)
    {
        // Each trail has 18 places, one for each sixth of a second, whatever the frame rate, so
        // the same index means the same time.
        List<Vector3> at60 = Trail(speedStep, 60), at30 = Trail(speedStep, 30), at144 = Trail(speedStep, 144);
        for (int i = 0; i < at60.Count; i++)
        {
            // A move begins with a frame, and a frame is all that may lie between them.
            Assert.Equal(at60[i].X, at30[i].X, 0.3f);
            Assert.Equal(at60[i].Y, at30[i].Y, 0.3f);
            Assert.Equal(at60[i].X, at144[i].X, 0.3f);
            Assert.Equal(at60[i].Y, at144[i].Y, 0.3f);
            Assert.Equal(at60[i].Z, at30[i].Z, 1f);
            Assert.Equal(at60[i].Z, at144[i].Z, 1f);
        }
        // By the end he has long settled in the right lane, so here the tolerance of a frame is
        // not needed any more.
        Assert.Equal(at60[^1].X, at30[^1].X, 0.001f);
        Assert.Equal(at60[^1].X, at144[^1].X, 0.001f);
    }

    /// <summary>Where he is every sixth of a second.</summary>
    private static List<Vector3> Trail(int speedStep, int framesASecond)
    {
        using Track track = new(speedStep);
        List<Vector3> trail = [];
        // An empty entry lets a sixth of a second pass without a new move. The moves lead him
        // left, back to the middle and then into the right lane.
        string[] moves = ["jump", "", "", "", "left", "", "", "slide", "", "", "", "", "right", "", "", "right", "", ""];
        foreach (string move in moves)
        {
            track.Do(move);
            // The second argument is the length of a frame; the time that passes is the same at
            // each rate.
            track.Run(1 / 6f, 1f / framesASecond);
            trail.Add(track.Position);
        }
        return trail;
    }

    [Fact]
    public void A_trigger_is_handled_where_he_enters_it_and_not_again_inside()
    {
        using Track track = new();
        // The box is 4 long around z = 3 and so covers 1 to 5; with a width of 7.5 it spans all
        // three lanes.
        Node trigger = new("Trigger") { Position = new Vector3(0, 0, 3), Layer = LayerIds.layer_Trigger };
        trigger.Add<BoxCollider>().Size = new Vector3(7.5f, 12, 4);
        trigger.Add<LevelTrigger>().GlobalType = GlobalType.CameraReturnTrigger;
        // Less than full control, so that the return to FullControl shows that the trigger was
        // handled.
        track.Runner.ControlState = ControlFlags.MovementControl;
        track.RunTo(1.5f);
        Assert.Equal(ControlFlags.FullControl, track.Runner.ControlState);
        // He is still inside at 1.5. Taking the control away again shows whether the trigger fires
        // a second time on the way out.
        track.Runner.ControlState = ControlFlags.MovementControl;
        track.RunTo(8);
        Assert.Equal(ControlFlags.MovementControl, track.Runner.ControlState);
    }

    [Fact]
    public void He_lands_on_what_he_jumps_onto_runs_along_it_and_jumps_on_from_there()
    {
        using Track track = new();
        // The thing reaches from 6 to 20 and is 1.6 high, so at 12 he runs on top of it.
        track.Put(Lane.Middle, 6, length: 14);
        track.RunTo(2);
        track.Do("jump");
        track.RunTo(12);
        Assert.Equal(MoveState.Running, track.Runner.MovementState);
        Assert.Equal(1.6f, track.Position.Y, 0.02f);
        track.Do("jump");
        track.Run(0.3f);
        // The second jump starts from 1.6; from the ground he would not be expected this high.
        Assert.InRange(track.Position.Y, 3, 4);
        // Well behind the end at 20, he must be down on the road and running again.
        track.RunTo(30);
        Assert.Equal(0, track.Position.Y);
        Assert.Equal(MoveState.Running, track.Runner.MovementState);
    }

    [Fact]
    public void A_ramp_leads_up_to_its_roof_and_the_roofs_end_down_again()
    {
        using Track track = new();
        // The ramp rises from 6 to 9 and the roof goes on to 21.
        track.PutRamp(Lane.Middle, 6, roof: 12);
        track.RunTo(7.5f);
        Assert.Equal(MoveState.ClimbingRamp, track.Runner.MovementState);
        // At 7.5 he is half-way up the ramp, where half of 1.6 would be 0.8.
        Assert.InRange(track.Position.Y, 0.4f, 1.2f);
        for (float before = track.Position.Y; track.Position.Z < 20; before = track.Position.Y)
        {
            track.Frame();
            // No step may lift him by more than 0.3, and on the whole way to 20 he must not sink
            // noticeably, not even where the ramp meets the roof.
            Assert.InRange(track.Position.Y - before, -0.05f, 0.3f);
        }
        Assert.Equal(1.6f, track.Position.Y, 0.02f);
        track.RunTo(26);
        Assert.Equal(0, track.Position.Y);
    }

    [Fact]
    public void Whoever_changes_lane_onto_a_ramp_does_not_step_beyond_it()
    {
        using Track track = new();
        track.PutRamp(Lane.Right, 8, roof: 12);
        // The change begins 1.6 before the ramp, so that he meets it while he is still on his way
        // over.
        track.RunTo(6.4f);
        track.Do("right");
        for (int i = 0; i < 60; i++)
        {
            track.Frame();
            // The middle of the right lane is 2.5, so this allows neither a step beyond it nor one
            // back past the lane he came from.
            Assert.InRange(track.Position.X, 0, 2.51f);
        }
    }

    /// <summary>Whatever his body does, between two pictures his model makes a small way, and always forward.</summary>
    [Theory]
    [InlineData("a ramp", "")]
    [InlineData("onto a ramp late", "6.4 right")]
    [InlineData("onto a ramp early", "5.2 right")]
    [InlineData("back at once", "3 left 3.5 right")]
    [InlineData("back from half-way", "3 left 4.7 right")]
    [InlineData("back at the end", "3 left 5.8 right")]
    [InlineData("off the ground on the way over", "3 left 3.5 jump")]
    public void He_never_jumps_in_the_picture(string what, string moves)
    {
        using Track track = new();
        track.PutRamp(what == "a ramp" ? Lane.Middle : Lane.Right, 8, roof: 12);
        // The plan holds pairs of a place and a move, such as 6.4 and right. Only the front pair
        // is looked at, so the places have to rise from left to right.
        Queue<string> plan = new(moves.Split(' ', StringSplitOptions.RemoveEmptyEntries));
        for (Vector3 seen = track.Character.Visuals.Position; track.Position.Z < 16; seen = track.Character.Visuals.Position)
        {
            if (plan.Count > 0 && track.Position.Z >= float.Parse(plan.Peek(), CultureInfo.InvariantCulture))
            {
                // The place goes out first and then its move; both have to be taken, or the next
                // look would read a move as a number.
                plan.Dequeue();
                track.Do(plan.Dequeue());
            }
            track.Frame();
            Vector3 step = track.Character.Visuals.Position - seen;
            Assert.InRange(MathF.Abs(step.X), 0, 0.45f);
            Assert.InRange(MathF.Abs(step.Y), 0, 0.45f);
            // The lower limit is above zero: the model may neither stand still nor slip back for a
            // single frame.
            Assert.InRange(step.Z, 0.1f, 0.3f);
        }
    }

    [Theory]
    [InlineData("jump", MoveState.Jumping)]
    [InlineData("slide", MoveState.Sliding)]
    public void He_jumps_and_slides_before_he_is_quite_over(string move, MoveState state)
    {
        using Track track = new();
        track.Do("left");
        // Just one frame after the stroke to the left, so nearly the whole way over still lies
        // before him.
        track.Frame();
        track.Do(move);
        track.Run(0.2f);
        // After 0.2 seconds he must be exactly in the left lane and already in his second move:
        // the jump or the slide does not stop the way over.
        Assert.Equal((state, -2.5f), (track.Runner.MovementState, track.Position.X));
    }

    [Theory]
    [InlineData(1, LaneObjectHoleSize.HalfLayer)]
    [InlineData(2, LaneObjectHoleSize.HalfLayer)]
    public void Sliding_he_passes_below_a_gap(int layers, LaneObjectHoleSize hole)
    {
        using Track track = new();
        LaneObject obstacle = track.Put(Lane.Middle, 6, layers, hole);
        track.RunTo(3);
        track.Do("slide");
        track.RunTo(9);
        // Both heights leave half a layer open at the bottom; he must not touch the thing, nor be
        // moved to another lane by it.
        Assert.False(obstacle.flyOffRoutineHandle.IsRunning);
        Assert.Equal(0, track.Position.X);
    }

    [Fact]
    public void Head_on_he_smashes_it_and_runs_on()
    {
        using Track track = new();
        LaneObject obstacle = track.Put(Lane.Middle, 6);
        track.RunTo(9);
        Assert.True(obstacle.flyOffRoutineHandle.IsRunning);
        // He has hardly passed the 9 that was asked for, so the hit has not thrown him elsewhere.
        Assert.InRange(track.Position.Z, 9, 9.5f);
    }

    /// <summary>Wherever before it he lies down or gets up.</summary>
    [Fact]
    public void No_slide_takes_him_through_a_wall()
    {
        using Track track = new();
        // One runner meets a new wall on each pass, so he has to survive them all.
        Settings.Features!.Immortal = true;
        List<float> through = [];
        // The number is the distance from the wall at which the slide begins, from 0.4 up to
        // nearly 12.
        for (float before = 0.4f; before < 12; before += 0.2f)
        {
            // Always 16 ahead of where he is now, farther than the longest distance tried, so
            // there is still road before each slide.
            float wall = track.Position.Z + 16;
            LaneObject obstacle = track.Put(Lane.Middle, wall);
            track.RunTo(wall - before);
            track.Do("slide");
            track.RunTo(wall + 3);
            // Gathered instead of failing at once, so that the message names all the distances at
            // which he slipped through.
            if (!obstacle.flyOffRoutineHandle.IsRunning) through.Add(before);
            track.Run(0.5f);
        }
        Assert.Empty(through);
    }

    [Fact]
    public void Put_onto_something_while_he_turns_back_he_stands_there()
    {
        using Track track = new();
        track.Do("right");
        track.Run(0.1f);
        // The lane change to the right is still going on when he is put 5 high over the middle
        // lane.
        track.Character.WarpToPosition(track.Position with { X = 0, Y = 5 }, 3, 1, 1);
        for (float before = 5; track.Position.Y > 2; before = track.Position.Y)
        {
            track.Frame();
            // He may come down by at most 0.3 a frame and hardly rise, so he must not be snapped
            // to the ground.
            Assert.InRange(track.Position.Y - before, -0.3f, 0.1f);
        }
    }

    [Fact]
    public void Who_changes_lane_while_he_is_led_over_does_not_tremble()
    {
        using Track track = new();
        // Both are started before any frame passes: one leads him 8 straight ahead, the other to
        // the left, and they have to share his position.
        track.Runner.TransitionTo(track.Position + new Vector3(0, 0, 8));
        track.Runner.ChangeLane(Lane.Left, false);
        for (float before = 0; track.Position.Z < 10; before = track.Position.X)
        {
            track.Frame();
            // X may only fall or stay. A single step back to the right would be the trembling.
            Assert.InRange(track.Position.X - before, -0.4f, 0);
        }
        Assert.Equal(-2.5f, track.Position.X, 0.001f);
    }

    [Fact]
    public void Bumping_against_a_neighbour_sends_him_back_to_his_lane()
    {
        using Track track = new();
        // It reaches from 2 to 22, so at 4 he runs beside it and can only bump into its side.
        LaneObject obstacle = track.Put(Lane.Left, 2, length: 20);
        track.RunTo(4);
        track.Do("left");
        track.Frame();
        // The lane counts as changed from the start of the move, long before he is over there, so
        // the bump has to set it back.
        Assert.Equal(Lane.Left, track.Runner.CurrentLane);
        track.Run(0.5f);
        Assert.Equal(Lane.Middle, track.Runner.CurrentLane);
        Assert.Equal(0, track.Position.X, 0.001f);
        // Against its side it must stay standing, unlike in a head-on hit.
        Assert.False(obstacle.flyOffRoutineHandle.IsRunning);
    }

    [Fact]
    public void After_a_hit_on_his_way_over_he_is_at_home_where_he_runs()
    {
        using Track track = new();
        track.Put(Lane.Left, 6);
        // The box begins at 6, so he comes upon it soon after he has started to change lane.
        track.RunTo(2.6f);
        track.Do("left");
        track.RunTo(14);
        // CurrentLane changes as soon as a move starts, so SettledLane is checked too: it must
        // have followed although a hit came in between.
        Assert.Equal((Lane.Left, Lane.Left), (track.Runner.CurrentLane, track.Runner.SettledLane));
    }

    /// <summary>What the program does now and then may take a little; what comes with each frame may not.</summary>
    [Fact]
    public void Running_makes_no_garbage()
    {
        using Track track = new();
        track.Put(Lane.Left, 2, length: 40);
        // What is made once at the start is over by then and is not counted.
        track.Run(0.5f);
        int dirty = 0;
        for (int i = 0; i < 60; i++)
        {
            // Counts what this thread has allocated, so any growth over the frame marks it,
            // however small.
            long before = GC.GetAllocatedBytesForCurrentThread();
            track.Frame();
            if (GC.GetAllocatedBytesForCurrentThread() != before) dirty++;
        }
        // Up to 10 of the 60 frames may allocate; something made in each frame would give 60.
        Assert.InRange(dirty, 0, 10);
    }
}
