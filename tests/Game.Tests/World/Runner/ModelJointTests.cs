namespace Game.Tests.Movement;

public sealed class ModelJointTests
{
    /// <summary>A second move while the first is still seen, and a model that has been given another place meanwhile.</summary>
    [Fact]
    public void The_body_is_there_at_once_and_the_model_gets_there_without_a_jump()
    {
        using Track track = new();
        MainCharacterController character = track.Character;
        track.Runner.ControlState = ControlFlags.NoControl;
        character.Visuals.LocalPosition = new Vector3(0, 0.5f, 0);
        track.Frame();
        Vector3 seen = character.Visuals.Position;
        for (int frame = 0; frame < 20; frame++)
        {
            if (frame is 0 or 4)
            {
                Vector3 target = track.Position + new Vector3(1, 0.6f, -0.8f);
                character.Model.MoveBody(target, 0.2f);
                Assert.Equal(target, track.Position);
            }
            track.Frame();
            Assert.InRange(Vector3.Distance(seen, character.Visuals.Position), 0, 0.4f);
            Assert.Equal(character.Visuals.Position.X, character.Shadow!.Position.X, 1e-4f);
            seen = character.Visuals.Position;
        }
        Assert.Equal(new Vector3(0, 0.5f, 0), character.Visuals.LocalPosition);
    }
}
