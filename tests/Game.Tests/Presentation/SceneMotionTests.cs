/*
 * Checks components that turn a node or animate its picture by themselves. Each test adds the
 * component to a node, sets its fields, lets the host run frames and reads the rotation or the
 * material. The host is opened with the game's content because the billboard needs a built-in
 * material.
 */
using System.Numerics;

namespace Game.Tests;

public sealed class SceneMotionTests : IDisposable
{
    private readonly TestHost host = new(TestHost.Content);
    private readonly Node node = new("Thing");

    public void Dispose() => host.Dispose();

    [Fact]
    public void An_object_turns_steadily_or_is_stopped_where_it_should()
    {
        RotateObject steady = node.Add<RotateObject>();
        steady.continuousRotation = true;
        host.Run(1, 0.1f);
        Assert.Equal(20, MathX.Angle(node.Rotation, Quaternion.Identity), 0.1f);

        Node watched = new("Watched");
        RotateObject watch = watched.Add<RotateObject>();
        watch.stopAfterDegrees = 90;
        // The test does the turning, the component only watches: 40, 80, then 120 degrees is past
        // the limit, so the node is set back to 90 and the loop ends.
        while (watch.isRotating)
        {
            watched.Turn(new Vector3(0, 40, 0));
            host.Frame();
        }
        Assert.Equal(90, MathX.Angle(watched.Rotation, Quaternion.Identity), 0.1f);
    }

    [Fact]
    public void A_billboard_faces_the_camera_and_shows_its_pictures_from_where_it_stands()
    {
        MainBase.ActiveCamera = new Node("Camera") { Position = new Vector3(0, 0, -10) }.Add<Camera>();
        node.Position = new Vector3(10, 0, 2.5f);
        Material material = ((Material)Assets.BuiltIn.Load("builtin/Interface.mat")!).Copy();
        node.Add<MeshRenderer>().Material = material;
        BillboardSprite sprite = node.Add<BillboardSprite>();
        (sprite.AnimationImages, sprite.TilingX, sprite.TilingY, sprite.AnimDuration) = (4, 2, 2, 0.1f);
        host.Run(0.15f, 0.05f);
        // Forward points from the camera through the sprite, not towards the camera: (10, 0, 2.5)
        // - (0, 0, -10) = (10, 0, 12.5).
        Assert.True(Vector3.Distance(Vector3.Normalize(new Vector3(10, 0, 12.5f)), Vector3.Transform(Vector3.UnitZ, node.Rotation)) < 0.001f);
        // Half-way along: the third picture, then the fourth.
        Assert.Equal(new Vector2(0.5f, 0.5f), material.MainTextureOffset);
    }
}
