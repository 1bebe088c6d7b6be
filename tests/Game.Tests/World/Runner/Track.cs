namespace Game.Tests;

/// <summary>A runner on a road without end, on which a test puts what it likes.</summary>
internal sealed class Track : IDisposable
{
    public const float Frame60 = 1 / 60f;

    private readonly TestHost host;

    public Track(int speedStep = 0, ContentSource? content = null)
    {
        host = Program.StartInMenu(content: content);
        // Else the first hit stops the time and explains the gloves.
        MainBase.UserDataInstance.setFlag(SaveFlagId.FirstCollisionDone, true);
        LevelController level = host.OpenStillLevel();
        level.MinimumDistanceAvailable = float.NegativeInfinity;
        LevelController.InstantiatePlayer(CharacterType.None, AccessoryType.COUNT, asPlayer: true);
        level.RunningCameraDolly = CameraController.instance!.runningCameraDolly!;
        level.RunningCameraDolly.SetTarget(Character.MyTransform);
        GameStateFlags.SetRunStatistic(StatId.SpeedIncreaseCount, speedStep);
        Character.EnableCharacter();
        host.Frame(Frame60);
        // The road is no part of this: nothing is counted, and nobody waits for blocks.
        level.energyController.paused = true;
        host.Run(0.1f, Frame60);
        Character.MyTransform.Position = Vector3.Zero;
        Runner.ResetState();
    }

    public TestHost Hands => host;
    public MainCharacterController Character => LevelController.instance!.MainCharacterController;
    public BasicRunnerController Runner => Character.BasicRunner;
    public Vector3 Position => Character.MyTransform.Position;

    /// <summary>Puts a box into a lane, its front at that distance.</summary>
    public LaneObject Put(Lane lane, float z, int layers = 1, LaneObjectHoleSize hole = LaneObjectHoleSize.NoHole, float length = 1.2f)
    {
        Node node = new("Obstacle") { Position = new Vector3(LevelController.GetLaneXPos(lane, 1), 0, z) };
        LaneObject obstacle = node.Add<LaneObject>();
        Node holder = new("Hull", node) { Layer = LayerIds.layer_Obstacle };
        BoxCollider box = holder.Add<BoxCollider>();
        LaneObject.CalculateColliderSize(new Vector3(0, 0, length), new Vector3(0, 0, length / 2), 1, (LaneObjectHeightType)layers, hole,
            out Vector3 size, out Vector3 center);
        (box.Size, box.Center) = (size, center);
        obstacle.CustomShape = true;
        obstacle.ObjectType = LaneObjectType.Obstacle_H1;
        (obstacle.MyCollider, obstacle.MyColliderHolder, obstacle.LaneObjectGraphics) = (box, holder, node);
        return obstacle;
    }

    /// <summary>Puts a ramp up to one layer into a lane, and a roof of that length behind it.</summary>
    public void PutRamp(Lane lane, float z, float roof)
    {
        Node node = new("Ramp") { Position = new Vector3(LevelController.GetLaneXPos(lane, 1), 0, z) };
        LaneObject ramp = node.Add<LaneObject>();
        Node slope = new("Slope", node) { Layer = LayerIds.layer_Ramp, LocalPosition = new Vector3(0, 0.661f, 1.5f), LocalEuler = new(63.43f, 0, 0) };
        slope.Add<BoxCollider>().Size = new Vector3(2.25f, 3.354f, 0.2f);
        ramp.RampCollider = slope;
        ramp.ObjectType = LaneObjectType.Obstacle_RA;
        Put(lane, z + 3, length: roof);
    }

    public void Frame(float seconds = Frame60) => host.Frame(seconds);
    public void Run(float seconds, float step = Frame60) => host.Run(seconds, step);
    public void RunTo(float z, float step = Frame60) => host.Until(() => Position.Z >= z, 30, step);

    public void Do(string move)
    {
        switch (move)
        {
            case "left": Runner.MoveLeft(1); break;
            case "right": Runner.MoveRight(1); break;
            case "jump": Runner.Jump(1); break;
            case "slide": Runner.Slide(1); break;
        }
    }

    public void Dispose() => host.Dispose();
}
