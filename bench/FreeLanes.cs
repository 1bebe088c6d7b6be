using Game;

namespace Bench;

/// <summary>What the grid of free lanes takes of a frame at top speed, on a road with something every four units of each lane.</summary>
internal sealed class FreeLanes : IMeasurement
{
    private const int Frames = 2000, Rounds = 10, Length = 240;
    private const double MostMicroseconds = 300;

    public bool Run()
    {
        using EngineHost host = GameHost.Open();
        new Node("Loader").Add<ResLoad>().GeneralConfigs = new GeneralConfigsAsset();
        new Node("Main").Add<Main>();
        LevelController level = new Node("Level").Add<LevelController>();
        Routines.Shared.Kill(level.InitializeRoutineHandle);
        // The routine had stopped the time.
        Time.Scale = 1;
        level.MainCamera = new Node("Eye");
        level.MainCharacterController = MakeRunner();
        level.zPosFarActivated = Length;
        PathSliceBuilder grid = new Node("Grid").Add<PathSliceBuilder>();
        for (int i = 0; i < grid.LaneInfos.Length; i++) grid.LaneInfos[i].Offset = new Vector2((i % 3 - 1) * 2.5f, 0.4f + i / 3 * 1.1f);
        for (int i = 0; i < Length; i++)
        {
            Node node = new("Obstacle") { Position = new Vector3((i % 3 - 1) * 2.5f, 0.75f, i / 3 * 4), Layer = LayerIds.layer_Obstacle };
            node.Add<BoxCollider>().Size = new Vector3(2.25f, 1.5f, 1.2f);
        }
        // The fastest runner has twice the speed, and the grid twice the time.
        host.Frame(2 / 60f);
        grid.DelaySeconds = 0;
        bool quick = SteadyFrames.Measure(Rounds, Frames, MostMicroseconds, frame =>
        {
            // So there is always new road.
            if (frame % 60 == 0) grid.ResetToNewYHeightAndZPos(0, 0);
            grid.CallFrame();
        });
        return quick && grid.MyLaneSlices[0, 0].CountSlices > 0;
    }

    private static MainCharacterController MakeRunner()
    {
        Node template = Node.Template("Runner");
        MainCharacterController character = template.Add<MainCharacterController>();
        character.BasicRunner = template.Add<BasicRunnerController>();
        character.WallRunner = template.Add<WallRunController>();
        character.SuperHeroRunner = template.Add<SuperHeroController>();
        character = template.Copy().Get<MainCharacterController>()!;
        character.BasicRunner.InitSettings(new BasicRunnerSettings { MovementSpeed = 15, MaxMovementSpeed = 30 });
        character.Enabled = false;
        return character;
    }
}
