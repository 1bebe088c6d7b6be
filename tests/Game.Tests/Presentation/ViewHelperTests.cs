/*
 * Checks, in a loaded game, that the loader's camera follows the active view without its distance
 * along the road, and that the listener stays where its target was last seen.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class ViewHelperTests : IDisposable
{
    private readonly LoaderHost game = new();

    public void Dispose() => game.Dispose();

    [Fact]
    public void Shaders_see_the_game_from_the_beginning_of_the_road()
    {
        Camera dummy = game.Loader.Node.Get<Camera>()!;
        game.Frame();
        Assert.Equal(Vector3.Zero, dummy.Node.Position);
        Node eye = new("Eye") { Position = new Vector3(3, 2, 50), Euler = new Vector3(10, 20, 0) };
        eye.Add<Camera>();
        eye.Add<MainCameraSetter>();
        game.Frame();
        // Height, sideways position and rotation are taken over, but z stays 0, so the view is the
        // same at 50 and at 900.
        Assert.Equal((new Vector3(3, 2, 0), eye.Rotation), (dummy.Node.Position, dummy.Node.Rotation));
        Matrix4x4 near = dummy.View;
        eye.Position = new Vector3(3, 2, 900);
        game.Frame();
        Assert.Equal(near, dummy.View);
    }

    [Fact]
    public void The_ears_go_where_they_are_told()
    {
        AudioHandler ears = new Node("Ears").Add<AudioHandler>();
        Node runner = new("Runner") { Position = new Vector3(0, 1, 7) };
        AudioHandler.Instance!.FollowTarget(runner);
        game.Frame();
        runner.RemoveNow();
        game.Frame();
        // The target was removed between the frames; the ears keep its last place instead of
        // failing or jumping to the origin.
        Assert.Equal(new Vector3(0, 1, 7), ears.Node.Position);
    }
}
