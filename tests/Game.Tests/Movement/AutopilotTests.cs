/*
 * Runs the autopilot twice. On a bare track it may follow nothing but triggers that PutTrigger
 * lays at chosen z distances, and lane or jump is checked just past each one. In a level generated
 * from a fixed seed it has to bring the runner past z = 300 alive.
 */
namespace Game.Tests.Movement;

public sealed class AutopilotTests
{
    [Fact]
    public void It_obeys_the_triggers_on_its_way()
    {
        using Track track = new();
        track.Character.StartAutopilot();
        track.Character.Node.Get<AutopilotController>()!.onlyFollowTriggers = true;
        PutTrigger(GlobalType.AI_Left_Trigger, 10);
        PutTrigger(GlobalType.AI_Jump_Trigger, 40);
        PutTrigger(GlobalType.AI_Right_Trigger, 70);
        track.RunTo(25);
        Assert.Equal(Lane.Left, track.Runner.CurrentLane);
        track.RunTo(42);
        Assert.True(track.Runner.JumpInProgress);
        // The trigger at 10 led from the middle to the left lane, so the one at 70 leads back to
        // the middle and not to the right lane.
        track.RunTo(85);
        Assert.Equal(Lane.Middle, track.Runner.CurrentLane);
        track.Character.StopAutopilot();
        track.Frame();
        // Laid only after the autopilot has stopped: passing z = 100 in the middle lane shows that
        // triggers no longer steer.
        PutTrigger(GlobalType.AI_Left_Trigger, 100);
        track.RunTo(110);
        Assert.Equal(Lane.Middle, track.Runner.CurrentLane);
    }

    [Fact]
    public void It_runs_through_the_street_by_itself()
    {
        using TestHost host = Program.StartInMenu();
        MainBase.UserDataInstance.setFlag(SaveFlagId.FirstCollisionDone, true);
        Main.instance!.LevelGenerationSeed = 7;
        Main.instance.loadLevel();
        host.Until(() => LevelController.instance.Live()?.InitializeDone == true, 30);
        MainCharacterController player = LevelController.instance!.MainCharacterController;
        player.StartAutopilot();
        host.Until(() => player.MyTransform.Position.Z > 300, 40, 1 / 60f);
        Assert.Equal(PlayerState.Alive, player.State);
    }

    private static void PutTrigger(GlobalType type, float z)
    {
        // The box is wide and high across the way but only 0.5 deep, so its command falls close to
        // the given z.
        Node node = new("Trigger") { Layer = LayerIds.layer_Trigger, Position = new Vector3(0, 0, z) };
        node.Add<BoxCollider>().Size = new Vector3(7.5f, 12, 0.5f);
        node.Add<LevelTrigger>().GlobalType = type;
    }
}
