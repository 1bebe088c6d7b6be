/*
 * Puts the player straight into ways of moving such as the rope, the balloon and the rail, and
 * checks how they move him and that he runs normally afterwards. Each test has its own Track,
 * fetches a controller that already sits on the character and makes it the active one. Input then
 * goes to that controller, while Track moves the frames on. Changing the controller can also move
 * the player, so tests that need a certain place set it after the change.
 */
namespace Game.Tests;

/// <summary>Ways of moving that no trigger leads to so far.</summary>
public sealed class SwingTests
{
    private const float Frame60 = 1 / 60f;

    /// <summary>
    /// Switches to the controller and lets one frame pass, so the caller gets it already at work.
    /// </summary>
    private static T Take<T>(Track track) where T : MovementController
    {
        T way = track.Character.Node.Get<T>()!;
        track.Character.ChangeActiveController(way, 0, changeCurve: false);
        track.Frame();
        return way;
    }

    /// <summary>Twice each: what one leaves behind would show in the second, or in the run between.</summary>
    [Theory]
    [InlineData(typeof(RailSlidingController), 0)]
    [InlineData(typeof(RoofSwingController), 1.5f)]
    [InlineData(typeof(SideSwingController), 1.5f)]
    [InlineData(typeof(SideSwingStrictController), 1.5f)]
    public void After_each_of_them_he_runs_as_before(Type type, float height)
    {
        using Track track = new();
        List<MovementController> ways = [];
        track.Character.Node.GetAllBelow(ways, inactive: true);
        // Compares the exact type, so that a derived controller is not taken for its base. Single
        // fails if there is none or more than one.
        MovementController way = ways.Single(way => way.GetType() == type);
        Node hanging = track.Character.Node.Child("Hanging")!;
        for (int i = 0; i < 2; i++)
        {
            track.Character.ChangeActiveController(way, 0, changeCurve: false);
            // No frame has passed yet: the change itself has to lift him to this height.
            Assert.Equal(height, track.Position.Y);
            track.Run(0.1f);
            // Input in the middle of the movement gives it something that it could leave behind.
            way.Hold();
            way.MoveRight(1000);
            track.Run(0.3f);
            track.Character.ChangeActiveController(track.Runner, 0, changeCurve: false);
            track.Run(0.5f);
            Assert.Equal((0, MoveState.Running), (track.Position.Y, track.Runner.MovementState));
            Assert.Equal((Quaternion.Identity, Vector3.One), (track.Character.MyTransform.Rotation, track.Character.MyTransform.LocalScale));
            Assert.False(hanging.Child(0).Active || hanging.Child(1).Active);
            // Standing right is not enough; he has to obey again as well. The second after the
            // jump brings him down before the next round.
            track.Do("jump");
            track.Run(0.2f);
            Assert.Equal(MoveState.Jumping, track.Runner.MovementState);
            track.Run(1);
        }
    }

    [Fact]
    public void On_a_rope_from_the_roof_he_swings_up_and_flies_on()
    {
        using Track track = new();
        RoofSwingController way = Take<RoofSwingController>(track);
        way.InitSettings(new RoofSwingSettings { MovementSpeed = 14, MaxMovementSpeed = 26 });
        // Has to be set before Hold, which works out the pivot from where he is.
        track.Character.MyTransform.Position = new Vector3(0, 15, 0);
        way.Hold();
        // The pivot lies 25 above and 25 ahead of him, and the rope is as long as the way there:
        // the root of 25² + 25² is 35.355.
        Assert.Equal((new Vector3(0, 40, 25), 35.355f), (way.Pivot, MathF.Round(way.SwingRadius, 3)));
        // He holds on with both hands.
        way.MoveLeft(1000);
        float least = 15;
        track.Hands.Until(() =>
        {
            least = MathF.Min(least, track.Position.Y);
            return !way.IsAttached;
        }, 20, Frame60);
        // Hanging straight down he would be at 40 - 35.355 = 4.645, so the lowest point of the
        // swing must lie near that.
        Assert.InRange(least, 4, 6);
        Assert.InRange(way.Velocity.Y, 1, 30);
        way.MoveRight(1000);
        track.Run(1.05f);
        // Only the move after letting go has counted. Had the one on the rope counted too, he
        // would have ended further left.
        Assert.Equal(2.5f, track.Position.X, 0.001f);
        Assert.InRange(track.Position.Y, 0, 25);
    }

    [Fact]
    public void Below_a_balloon_swipes_and_obstacles_push_him_to_the_side()
    {
        using Track track = new();
        SideSwingController way = Take<SideSwingController>(track);
        // Starts from rest, so that the -5 below comes from the swipe alone.
        way.SwingSpeed = 0;
        way.MoveLeft(100);
        Assert.Equal(-5, way.SwingSpeed);
        track.Run(0.3f);
        Assert.InRange(way.PreviousRopeOffset.X, -3.6f, -0.5f);
        // Stands 100 units ahead so that he does not run into it by himself. It is then moved half
        // a unit to his left and the collision is called by hand, which has to push him right.
        LaneObject obstacle = track.Put(Lane.Left, track.Position.Z + 100);
        obstacle.Node.Position = obstacle.Node.Position with { X = track.Position.X - 0.5f };
        way.SideCollision(obstacle);
        Assert.InRange(way.SwingSpeed, 5, 25);
        // Ten seconds of swinging, in which he must not get beyond 7.5 to either side.
        for (int i = 0; i < 600; i++)
        {
            track.Frame();
            Assert.InRange(track.Position.X, -7.5f, 7.5f);
        }
        Assert.Contains(way.BalloonXTargetPosition, new[] { -3f, 0, 3 });
    }

    [Fact]
    public void Each_strict_swing_is_like_the_others_and_comes_alone()
    {
        using Track track = new();
        SideSwingStrictController way = Take<SideSwingStrictController>(track);
        // The balloon's first move brings a swing of its own.
        float widest = 0;
        track.Hands.Until(() =>
        {
            widest = MathF.Max(widest, MathF.Abs(way.PreviousRopeOffset.X));
            return !way.IsSwinging && !way.IsBalloonMoving;
        }, 5, Frame60);
        Assert.Equal(2.5f, widest, 0.05f);
        // The right swipe comes 0.1 seconds into the left swing. At 0.35 seconds the rope is still
        // fully out to the left, so the second swipe has not turned it.
        way.MoveLeft(1000);
        track.Run(0.1f);
        way.MoveRight(1000);
        track.Run(0.25f);
        Assert.Equal(-2.5f, way.PreviousRopeOffset.X, 0.05f);
        track.Run(0.7f);
        // Nor was the right swipe kept for later: 1.05 seconds after the left one the rope hangs
        // still.
        Assert.Equal((false, 0), (way.IsSwinging, way.PreviousRopeOffset.X));
        // The swipe that moved nothing is counted all the same.
        Assert.Equal((1, 1), (GameStateFlags.GetRunStatistic(StatId.CountSwipeLeft), GameStateFlags.GetRunStatistic(StatId.CountSwipeRight)));
    }

    [Fact]
    public void From_the_end_of_a_rail_he_falls_and_slides_on()
    {
        using Track track = new();
        // The box reaches from 2 to 14. He starts on top of it at 4, is still on it at 10 and has
        // left it at 15.
        track.Put(Lane.Middle, 2, length: 12);
        RailSlidingController way = Take<RailSlidingController>(track);
        track.Character.MyTransform.Position = new Vector3(0, 1.6f, 4);
        // Called after he has been set on the box, so that the controller starts afresh from that
        // place.
        way.ResetState();
        track.RunTo(10);
        Assert.Equal((true, MoveState.Running), (way.OnHighGround, way.MovementState));
        Assert.InRange(track.Position.Y, 1.5f, 1.8f);
        track.RunTo(15);
        Assert.Equal(MoveState.Dropping, way.MovementState);
        track.Run(1);
        Assert.Equal((0, MoveState.Running), (track.Position.Y, way.MovementState));
        // The jump is started by hand, from the ground. After 0.2 seconds he has to be in the air,
        // after 0.8 down at exactly 0 again.
        Routines.Shared.Run(way.RailJumpRoutine());
        track.Run(0.2f);
        Assert.InRange(track.Position.Y, 0.8f, 1.6f);
        track.Run(0.6f);
        Assert.Equal(0, track.Position.Y);
    }
}
