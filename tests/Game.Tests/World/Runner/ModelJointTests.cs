/*
 * Checks that the runner's body can be somewhere else at once while his visible model gets there
 * in small steps. One test uses MoveBody twice in a row, the other mostly sets the transform
 * directly, so that the model has to notice by itself. Both keep the last seen place, limit the
 * way made in each frame, and at the end compare the model with where it belongs.
 */
namespace Game.Tests;

public sealed class ModelJointTests
{
    /// <summary>A second move while the first is still seen, and a model that has been given another place meanwhile.</summary>
    [Fact]
    public void The_body_is_there_at_once_and_the_model_gets_there_without_a_jump()
    {
        using Track track = new();
        MainCharacterController character = track.Character;
        track.Runner.ControlState = ControlFlags.NoControl;
        // This offset has to survive both moves: at the end the model rests half a unit above the
        // body, not at zero.
        character.Visuals.LocalPosition = new Vector3(0, 0.5f, 0);
        track.Frame();
        Vector3 seen = character.Visuals.Position;
        for (int frame = 0; frame < 20; frame++)
        {
            if (frame is 0 or 4)
            {
                Vector3 target = track.Position + new Vector3(1, 0.6f, -0.8f);
                character.Model.MoveBody(target, 0.2f);
                // Checked before any frame has passed: the body does not wait for the model.
                Assert.Equal(target, track.Position);
            }
            track.Frame();
            Assert.InRange(Vector3.Distance(seen, character.Visuals.Position), 0, 0.4f);
            // The shadow goes with the model that is seen, not with the body that is already
            // there.
            Assert.Equal(character.Visuals.Position.X, character.Shadow!.Position.X, 1e-4f);
            seen = character.Visuals.Position;
        }
        Assert.Equal(new Vector3(0, 0.5f, 0), character.Visuals.LocalPosition);
    }

    /// <summary>Nobody has told it. What leaps is seen to go, in steps no longer than those of whoever runs or changes lane.</summary>
    [Theory]
    [InlineData("aside", 1.25f, 0, 0, 0)]
    [InlineData("aside and up", -2.4f, 1.6f, 0, 0)]
    [InlineData("round", 0, 0, 0, 39)]
    [InlineData("far ahead", 2.5f, 0, 40, 0)]
    public void Whatever_takes_him_elsewhere_his_model_does_not_leap(string how, float x, float y, float z, float degrees)
    {
        using Track track = new();
        MainCharacterController character = track.Character;
        track.Runner.ControlState = ControlFlags.NoControl;
        track.Run(0.2f);
        Node model = character.Visuals, picture = LevelController.instance!.RunningCameraDolly.Node;
        Vector3 target = track.Position + new Vector3(x, y, z), seen = model.Position, view = picture.Position;
        Vector3 turned = model.Euler + new Vector3(degrees, 0, 0);
        Quaternion pose = model.Rotation;
        if (how == "far ahead") character.Model.MoveBody(target, 0.1f);
        else track.Runner.MyTransform.Position = target;
        model.Euler = turned;
        for (int frame = 0; frame < 30; frame++)
        {
            track.Frame();
            // The 40 units ahead are covered in steps of at most 3 and so take at least 14 of the
            // 30 frames.
            Assert.InRange(Vector3.Distance(seen, model.Position), 0, how == "far ahead" ? 3 : 0.9f);
            Assert.InRange(Vector3.Distance(view, picture.Position), 0, 3);
            // A turn of 39 degrees at no more than 6 a frame takes at least 7 frames.
            Assert.InRange(MathX.Angle(pose, model.Rotation), 0, 6);
            (seen, view, pose) = (model.Position, picture.Position, model.Rotation);
        }
        // The height is left out, and rounding to one decimal lets a rest of less than 0.05
        // degrees pass.
        Assert.Equal((target.X, target.Z, 0), (seen.X, seen.Z, MathF.Round(MathX.Angle(pose, MathX.FromEuler(turned.X, turned.Y, turned.Z)), 1)));
    }
}
