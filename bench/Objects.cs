/*
 * Opens a run, switches the runner's controllers off and moves him by hand, so that the same
 * stretch is measured first without and then with 240 more objects on it; the difference is their
 * cost. Afterwards one object of each kind is taken and given back 5000 times, with free items and
 * scene nodes counted before and after. Both halves put objects on the road through Place and draw
 * on the pools that MakePools has to fill first.
 */
using Game;
using Testing;
using Varnel.Base;

namespace Bench;

/// <summary>
/// What stands on the roads: how much a full road of it costs a frame at top speed, and whether thousands that come and go leave
/// their pools and the scene as they were.
/// </summary>
internal sealed class Objects : IMeasurement
{
    private const int Frames = 240, Rounds = 12, Uses = 5000, Triggers = 20, Movers = 60, Still = 160, TopStep = 5;
    private const double MostMilliseconds = 1;
    /// <summary>The rest of the game allocates a little now and then, which falls into one measurement or the other.</summary>
    private const long MostBytes = 8;
    /// <summary>
    /// At 40 units a second a frame covers two thirds of a unit.
    /// </summary>
    private const float Frame = 1 / 60f, Step = 40 * Frame;

    private readonly List<ObjectPool> pools = [];

    public bool Run()
    {
        using EngineHost host = GameHost.OpenRun(seed: 1, Frame);
        LevelController level = LevelController.instance!;
        level.MainCharacterController.DisableAllControllers();
        Node runner = level.MainCharacterController.MyTransform;
        GameStateFlags.SetRunStatistic(StatId.SpeedIncreaseCount, TopStep);
        for (int i = 0; i < 300; i++) host.Frame(Frame);
        Block block = level.GetBlockFromPositionZ(runner.Position.Z, false)!;
        MakePools(level);

        (double before, long bytesBefore) = Measure(host, runner);
        List<PoolItem> placed = Fill(block, runner.Position.Z);
        (double after, long bytesAfter) = Measure(host, runner);
        int moving = placed.Count(static item => HasMoved(item.Node.Get<LaneObject>()!));
        foreach (PoolItem item in placed) ThingsParade.GiveBack(item);
        host.Frame(Frame);

        // Counted only after the objects of the first half are back and a frame has passed, so
        // that whatever the pools grew by for them belongs to the starting state.
        int nodes = TestHost.NodeCount, free = pools.Sum(static pool => pool.FreeItemCount);
        for (int use = 0; use < Uses; use++)
        {
            // Each object goes back before the next is taken, so one per kind is out at a time;
            // even uses let it move, odd ones do not.
            foreach (ObjectPool pool in pools) ThingsParade.GiveBack(Place(pool, block, runner.Position.Z + 30, use % 2 == 0));
            if (use % 100 == 0) host.Frame(Frame);
        }
        host.Frame(Frame);
        bool same = nodes == TestHost.NodeCount && free == pools.Sum(static pool => pool.FreeItemCount);

        // Without a single moving object the result would say nothing about the cost of movement,
        // so that fails too.
        return Measurements.Tell(after - before < MostMilliseconds && bytesAfter - bytesBefore <= MostBytes && moving > 0 && same, $"""
            {after - before:0.00} ms a frame for {placed.Count} objects, of which {moving} move (at most {MostMilliseconds}), {bytesAfter - bytesBefore} bytes more allocated (at most {MostBytes})
            {pools.Count} kinds came and went {Uses} times: pools and nodes are {(same ? "as they were" : "others")}
            """);
    }

    /// <summary>Milliseconds and bytes of a frame in the best round.</summary>
    private static (double, long) Measure(EngineHost host, Node runner)
    {
        Vector3 start = runner.Position;
        (double milliseconds, long bytes, _) = SteadyFrames.Best(Rounds, Frames, frame =>
        {
            // Every round starts from the same place: 120 frames of a sixth of a unit lead 20
            // units ahead, the other 120 back again.
            if (frame == 0) runner.Position = start;
            // To and fro, so that the road stays where it is.
            runner.Position += new Vector3(0, 0, frame < Frames / 2 ? Step / 4 : -Step / 4);
            host.Frame(Frame);
        });
        // The whole-number division rounds down: 239 bytes in a round of 240 frames count as 0 a
        // frame, 480 as 2.
        return (milliseconds, bytes / Frames);
    }

    private void MakePools(LevelController level)
    {
        foreach (string path in ContentStore.Current.Names.All.Select(static file => file.Path))
        {
            // The path is checked first, so that only prefabs of this folder are loaded; those
            // without a LaneObject get no pool.
            if (!path.StartsWith("resources/Prefabs/LaneObjects/", StringComparison.Ordinal) || !path.EndsWith(".prefab", StringComparison.Ordinal)
                || ContentStore.Current.Load(path, null) is not Node template || template.Get<LaneObject>() == null) continue;
            ObjectPool pool = new(template, path, 1) { DefaultParent = level.Node };
            pool.AddItemToPool(deactivate: true);
            pools.Add(pool);
        }
    }

    private List<PoolItem> Fill(Block block, float z)
    {
        ObjectPool[] triggers = [.. pools.Where(static pool => pool.Name.Contains("Trigger", StringComparison.Ordinal))];
        ObjectPool[] others = [.. pools.Except(triggers)];
        List<PoolItem> placed = [];
        // Kinds take turns by remainder, which needs at least one pool in each group. Triggers
        // stand 200 to 219 units ahead, the others from 5 to 224, the moving ones nearest.
        for (int i = 0; i < Triggers; i++) placed.Add(Place(triggers[i % triggers.Length], block, z + 200 + i, moves: false));
        for (int i = 0; i < Movers + Still; i++) placed.Add(Place(others[i % others.Length], block, z + 5 + i, moves: i < Movers));
        return placed;
    }

    private static PoolItem Place(ObjectPool pool, Block block, float z, bool moves)
    {
        PoolItem item = pool.Take(activate: true).GetItem()!;
        item.Node.Position = new Vector3(-5, 0, z);
        ThingsParade.PutInPlay(item, block, moves);
        return item;
    }

    private static bool HasMoved(LaneObject thing) =>
        thing.LaneObjectGraphics != null && MathF.Abs(thing.LaneObjectGraphics.Position.Z - thing.TargetWorldPosition.Z) > 0.01f;
}
