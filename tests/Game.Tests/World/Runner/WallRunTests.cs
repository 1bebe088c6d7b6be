/*
 * Runs a character onto, between and off the walls of a tunnel and checks his place, his lane and
 * the controller that has him. A test either lays triggers on the road with PutTrigger and runs
 * into them, or starts on the wall through OnWall, which switches the game mode directly. Moves go
 * to a controller and only take effect while Frame, Run or RunTo lets time pass. The Track has to
 * exist before LevelController.instance or PutTrigger is used, and each test disposes of its own.
 */
namespace Game.Tests;

public sealed class WallRunTests
{
    private const float Wall = 5.271f, Height = 2.717f;

    /// <summary>From the road onto the wall, over to the other one and back, and down again, without a jump in the picture.</summary>
    [Theory]
    [InlineData(0)]
    [InlineData(4)]
    public void He_runs_up_the_wall_jumps_across_and_comes_down_on_the_road(int speedStep)
    {
        using Track track = new(speedStep);
        // Trigger 7 at z 6 takes him onto the wall and trigger 9 at 130 ends it, so the places 32
        // to 128 lie on walls and 160 lies on the road again.
        PutTrigger(7, 6);
        PutTrigger(9, 130);
        // The pose of the frame before. It is carried on from one place to the next, so the frames
        // right after a move are compared too.
        Vector3 seen = track.Character.Visuals.Position;
        Quaternion turned = track.Character.Visuals.Rotation;
        // The collection expression runs the Select at once and in order, so all frames and moves
        // happen here, before the asserts below.
        Vector3[] places = [.. new float[] { 32, 60, 90, 128, 160 }.Select(z =>
        {
            while (track.Position.Z < z)
            {
                track.Frame();
                Node model = track.Character.Visuals;
                Vector3 step = model.Position - seen;
                // Only X and Y count, because running ahead changes Z anyway.
                Assert.InRange(new Vector2(step.X, step.Y).Length(), 0, 0.5f);
                Assert.InRange(MathX.Angle(turned, model.Rotation), 0, 12);
                (seen, turned) = (model.Position, model.Rotation);
            }
            // On a wall his head points to the middle.
            if (z < 160) Assert.InRange(track.Character.Visuals.Up.X * MathF.Sign(track.Position.X), -1, -0.5f);
            // The order to cross at 32 shows as the other wall at 60, and the one at 60 as the
            // first wall again at 90.
            if (z == 32) track.Character.ActiveController.MoveLeft(1);
            if (z == 60) track.Character.ActiveController.MoveRight(1);
            return track.Position;
        })];
        Assert.Equal([Wall, -Wall, Wall, Wall, 2.5f], places.Select(place => MathF.Round(place.X, 3)));
        Assert.Equal([Height, Height, Height, Height, 0], places.Select(place => MathF.Round(place.Y, 3)));
        Assert.Equal((track.Runner, MoveState.Running), (track.Character.ActiveController, track.Runner.MovementState));
        Assert.Equal(Quaternion.Identity, track.Character.MyTransform.Rotation);
        // He came down at x 2.5, so one move to the left must bring him to 0. That shows that the
        // road controller takes orders again.
        track.Do("left");
        track.Run(0.5f);
        Assert.Equal(0, track.Position.X);
    }

    /// <summary>Seconds from the jump to the left on; a jump turned back takes as long as the way out.</summary>
    [Theory]
    [InlineData("right", 0.2f, 0.45f, Lane.Right)]
    [InlineData("right left", 0.2f, 1.2f, Lane.Left)]
    [InlineData("left", 0.2f, 0.65f, Lane.Left)]
    [InlineData("dead", 0.15f, 0.05f, Lane.Right)]
    [InlineData("dead", 0.45f, 0.05f, Lane.Left)]
    public void A_jump_can_be_turned_back_and_ends_on_the_nearer_wall_when_he_dies(string then, float after, float seconds, Lane wall)
    {
        using Track track = OnWall();
        WallRunController runner = track.Character.WallRunner;
        runner.MoveLeft(1);
        track.Run(after);
        // One frame passes after each word. With "right left" he turns back after 0.2 s, is sent
        // left again a frame later, and has to be on the left wall 1.2 s after that.
        foreach (string move in then.Split(' '))
        {
            // Death 0.15 s into the jump puts him back on the right wall, death after 0.45 s on
            // the left one, in both cases within a frame and 0.05 s.
            if (move == "dead") runner.ChangeMovementState(MoveState.Dead);
            else if (move == "left") runner.MoveLeft(1);
            else runner.MoveRight(1);
            track.Frame();
        }
        track.Run(seconds);
        Assert.Equal((wall, wall == Lane.Left ? -Wall : Wall), (runner.CurrentLane, MathF.Round(track.Position.X, 3)));
        Assert.Equal(Height, track.Position.Y, 0.001f);
    }

    /// <summary>Between the two triggers of the middle wall each stroke leads one wall on; where it ends he goes back to its side.</summary>
    [Fact]
    public void The_middle_wall_is_left_where_it_ends()
    {
        using Track track = OnWall();
        WallRunController runner = track.Character.WallRunner;
        float z = track.Position.Z;
        // Trigger 8 brings the middle wall and trigger 7, 45 units further on, ends it.
        PutTrigger(8, z + 5);
        PutTrigger(7, z + 50);
        track.RunTo(z + 8);
        runner.MoveLeft(1);
        track.Run(0.6f);
        Assert.Equal((0.8f, Height), (MathF.Round(track.Position.X, 3), MathF.Round(track.Position.Y, 3)));
        runner.MoveLeft(1);
        track.Run(0.6f);
        // The lane is still Middle after the second stroke, so the lane alone does not tell that
        // he has moved.
        Assert.Equal(Lane.Middle, runner.CurrentLane);
        track.RunTo(z + 62);
        Assert.Equal((Lane.Right, false), (runner.CurrentLane, runner.allowTwoSides));
        Assert.Equal(Wall, track.Position.X, 0.001f);
    }

    /// <summary>Over, back and over again: the last jump has to wait, and meanwhile the middle wall ends, or the tunnel.</summary>
    [Fact]
    public void A_jump_that_waits_ends_with_its_wall()
    {
        using Track track = OnWall();
        WallRunController runner = track.Character.WallRunner;
        // Fourteen rounds, from 0 to 6.5 units before the end in steps of 0.5, so that the end of
        // the wall meets the three strokes at different moments.
        for (float before = 0; before < 7; before += 0.5f)
        {
            float z = track.Position.Z;
            PutTrigger(8, z + 5);
            PutTrigger(7, z + 30);
            PutTrigger(9, z + 60);
            Strike(z + 30 - before);
            // The distance is the same on both sides and decides nothing; it is there to be read
            // in the message when the lane is wrong.
            Assert.NotEqual((before, Lane.Middle), (before, runner.CurrentLane));
            Strike(z + 60 - before);
            Assert.Equal(BasicRunnerController.GetLaneCamera(track.Runner.CurrentLane), CameraController.instance!.ActiveCamera);
            track.RunTo(z + 80);
            // The tunnel has ended by now, so he is put back on the wall for the next round, which
            // measures from his new position.
            LevelController.instance!.ChangeGameMode(GameMode.WallRun, 0);
            track.Run(0.1f);
        }

        // Gives three strokes in 0.8 s: across, back after 0.25 s and across again after only 0.05
        // s. The side is read once at the start, so from the left wall this is right, left, right.
        void Strike(float z)
        {
            track.RunTo(z);
            bool onLeft = runner.CurrentLane == Lane.Left;
            foreach (float pause in (float[])[0.25f, 0.05f, 0.5f])
            {
                // The pause of 0.05 marks the stroke back. Whoever changes it in the array has to
                // change it here too, or all three strokes go the same way.
                if (onLeft == (pause != 0.05f)) track.Character.ActiveController.MoveRight(1);
                else track.Character.ActiveController.MoveLeft(1);
                track.Run(pause);
            }
        }
    }

    /// <summary>Who is hit on the wall, or leaves it in the middle of a jump, runs on as if nothing had been.</summary>
    [Fact]
    public void He_leaves_the_walls_in_the_middle_of_a_jump_and_comes_back()
    {
        using Track track = OnWall();
        // The second round would show whatever the broken jump of the first had left behind.
        for (int i = 0; i < 2; i++)
        {
            track.Character.WallRunner.MoveLeft(1);
            track.Run(0.2f);
            LevelController.instance!.EndGameMode(0);
            track.Run(0.5f);
            Assert.Equal((0, MoveState.Running), (track.Position.Y, track.Runner.MovementState));
            Assert.Equal(Vector3.Zero, track.Character.Visuals.LocalPosition);
            track.Do("right");
            track.Run(0.5f);
            LevelController.instance.ChangeGameMode(GameMode.WallRun, 0);
            track.Run(0.1f);
            Assert.Equal((Wall, Lane.Right), (MathF.Round(track.Position.X, 3), track.Character.WallRunner.CurrentLane));
        }
    }

    /// <summary>He was to roll where he comes down, and has come onto a wall.</summary>
    [Fact]
    public void What_he_was_about_to_do_before_a_tunnel_is_not_done_behind_it()
    {
        using Track track = new();
        track.Do("jump");
        track.Run(0.2f);
        track.Do("slide");
        LevelController.instance!.ChangeGameMode(GameMode.WallRun, 0);
        track.Run(1);
        // After a whole second on the wall, a slide that had been kept from before it would start
        // within the next 0.1 s.
        LevelController.instance.EndGameMode(0);
        track.Run(0.1f);
        Assert.Equal((MoveState.Running, false), (track.Runner.MovementState, track.Runner.SlideInProgress));
    }

    /// <summary>
    /// The caller owns the track and has to dispose of it. The tests count on his starting on the
    /// right wall, where MoveLeft is the way across.
    /// </summary>
    private static Track OnWall()
    {
        Track track = new();
        LevelController.instance!.ChangeGameMode(GameMode.WallRun, 0);
        track.Run(0.1f);
        return track;
    }

    /// <summary>
    /// The variants are counted from one here and from zero in GetLaneObject, so 7 asks for 6. The
    /// copy lets one variant lie on the road several times.
    /// </summary>
    private static void PutTrigger(int variant, float z) =>
        ResLoad.GetLaneObject(Site.MiniScene_FossilMuseum, LaneObjectType.Obstacle_Trigger, shared: true, variant - 1)!.Copy().Position = new(0, 0, z);
}
