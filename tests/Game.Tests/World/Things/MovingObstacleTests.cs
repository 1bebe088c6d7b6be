/*
 * Checks obstacles that drive towards the runner or react when he comes near. Begin sets an
 * obstacle up in the shared block and starts it. What drives is LaneObjectGraphics, apart from the
 * obstacle's own node, so the tests read the position of the graphics and let the track run until
 * both have moved.
 */
using System.Numerics;

namespace Game.Tests;

/// <summary>What comes along the road to meet the runner.</summary>
public sealed class MovingObstacleTests : IDisposable
{
    private const float Speed = 5;

    private readonly Track track = new();
    private readonly Block block = new Node("Block").Add<Block>();

    public MovingObstacleTests() => block.MyStatus = BlockStatus.Active;

    public void Dispose() => track.Dispose();

    [Fact]
    public void It_has_its_shadow_below_it_however_far_it_still_has_to_come()
    {
        LaneObject van = ResLoad.GetLaneObject(Site.MiniScene_MiniTown, LaneObjectType.Obstacle_H2, true, 3)!.Copy().Get<LaneObject>()!;
        van.Node.Position = new Vector3(0, 0, 60);
        // Taken before Begin, as the distance that shadow and graphics have to keep while they
        // drive.
        float below = van.Shadow!.Position.Z - van.LaneObjectGraphics!.Position.Z;
        Begin(van);
        track.Run(0.5f);
        // The node stands at 60, but the graphics start further away so that they get there when
        // he does. After half a second they are still beyond 65.
        Assert.True(van.LaneObjectGraphics.Position.Z > 65);
        Assert.Equal(below, van.Shadow.Position.Z - van.LaneObjectGraphics.Position.Z, 0.01f);
    }

    /// <summary>It drives on while he is dead. When he lives again it gets back to where it meets him, and is not just there.</summary>
    [Fact]
    public void It_goes_back_to_meet_him_when_he_lives_again()
    {
        // At most 25 + 2 * 5 = 35 units a second, so a leap back to its place in one frame would
        // fail.
        const float mostInAFrame = (25 + 2 * Speed) * Track.Frame60;
        LaneObject van = ResLoad.GetLaneObject(Site.MiniScene_MiniTown, LaneObjectType.Obstacle_H2, true, 3)!.Copy().Get<LaneObject>()!;
        van.Node.Position = new Vector3(-2.5f, 0, 90);
        Begin(van);
        track.Run(0.2f);
        track.Runner.ChangeMovementState(MoveState.Dead);
        track.Character.ZeroEnergy(DeathCause.MissionOutOfEnergy);
        track.Run(2);
        track.Character.ContinueRun();
        float way = 0;
        // Here way counts seconds, not distance: the van is watched for 2.5 s after he lives
        // again.
        for (float before = van.LaneObjectGraphics!.Position.Z; way < 2.5f; before = van.LaneObjectGraphics.Position.Z, way += Track.Frame60)
        {
            track.Frame();
            Assert.InRange(MathF.Abs(van.LaneObjectGraphics.Position.Z - before), 0, mostInAFrame);
        }
        float left = van.MyColliderHolder!.Position.Z - track.Position.Z;
        // He needs left / speed seconds to the collider, and the van drives 5 units in each. With
        // 50 units left at a speed of 25 that is 2 s, so it should be at 100.
        Assert.Equal(90 + left / track.Character.GetMovementSpeed() * Speed, van.LaneObjectGraphics.Position.Z, 0.5f);
    }

    [Fact]
    public void Its_ramp_is_shortened_once_whatever_becomes_of_its_road()
    {
        LaneObject trolley = track.Put(Lane.Middle, 200);
        // A box 3.354 long, turned by 63.43 degrees, is 3.354 * cos = 1.5 high and 3.354 * sin = 3
        // long on the ground.
        Node ramp = new("Ramp", trolley.Node) { Layer = LayerIds.layer_Ramp, LocalPosition = new(0, 0.661f, 1.5f), LocalEuler = new(63.43f, 0, 0) };
        ramp.Add<BoxCollider>().Size = new Vector3(2.25f, 3.354f, 0.2f);
        (trolley.RampCollider, trolley.ObstacleEffectType) = (ramp, ObstacleEffectKind.AnimationIdle);
        // Has to be set before Begin, which reads it for Init.
        block.AlternativeRoute = true;
        Begin(trolley);
        // The list is filled before SetAsDefaultRoute, so that the change of route can reach the
        // trolley. Its ramp must not be shortened again by that.
        block.MyLaneObjects = [trolley];
        block.SetAsDefaultRoute();
        // As high, and as long as the way that he runs on it.
        float speed = track.Character.GetDefaultModeBaseMovementSpeed(), length = 3 * speed / (speed + Speed);
        Assert.Equal(new Vector2(1.5f, length).Length(), ramp.Get<BoxCollider>()!.Size.Y, 0.01f);
    }

    /// <summary>A van hoots, and a press stamps before it steams.</summary>
    [Theory]
    [InlineData(Site.MiniScene_MiniTown, LaneObjectType.Obstacle_H2, 3)]
    [InlineData(Site.Highway_RobotFactory, LaneObjectType.Obstacle_H2g, 1)]
    public void What_reacts_to_him_is_heard_once(Site site, LaneObjectType type, int variant)
    {
        List<AudioSource> effects = [];
        // The sources are gathered once; whether they play is asked anew in each assert.
        AudioSystem.instance!.effectSourcesParent.GetAllBelow(effects);
        LaneObject thing = ResLoad.GetLaneObject(site, type, true, variant)!.Copy().Get<LaneObject>()!;
        thing.Node.Position = new Vector3(2.5f, 0, 40);
        Begin(thing);
        // At first he is further away than this and nothing may sound. At z 20 the node at 40 is
        // within it, and exactly one source has to play.
        thing.ReactToPlayerDist = 25;
        track.Run(0.2f);
        Assert.DoesNotContain(effects, static source => source.IsPlaying);
        track.RunTo(20);
        Assert.Single(effects, static source => source.IsPlaying);
    }

    private void Begin(LaneObject thing)
    {
        thing.Setup(block, 0, new BlockInfo.LaneObject
        {
            MovementDirection = MovementDirection.Towards, MovementSpeed = Speed, StoppingDistance = -1,
        }, isChild: true, null);
        // Comes after Setup, which gives the object its block, direction and speed. On an
        // alternative route the position is not reset.
        thing.Init(resetPosition: !block.AlternativeRoute);
    }
}
