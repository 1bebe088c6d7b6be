using System.Diagnostics;
using Game;
using Testing;
using Varnel.Base;

namespace Bench;

/// <summary>
/// A run along 100,000 units of road, at top speed and into every other side street, twice with the same seed: it is the same road
/// without a gap, what lies behind goes away, and no step of its building holds a frame up.
/// </summary>
internal sealed class Road : IMeasurement
{
    private const int Length = 100_000, Step = 1000;
    private const float Speed = 40, Frame = 1 / Speed;
    private const uint Seed = 7;
    private const int MostTries = 5000;
    /// <summary>On the test clock the queue has all the time it needs: whole blocks are built in a frame.</summary>
    private const double MostMilliseconds = 8;

    private readonly List<(BlockIdentifier, Vector3)> blocks = [];
    private readonly List<int> nodes = [];
    private readonly List<double> frames = [];

    public bool Run()
    {
        bool closed = Drive();
        (BlockIdentifier, Vector3)[] first = [.. blocks];
        closed &= Drive();
        bool same = blocks.SequenceEqual(first);
        int half = nodes.Count / 2, early = nodes.Take(half).Max(), late = nodes.Skip(half).Max();
        frames.Sort();
        double most = frames[frames.Count * 999 / 1000];
        return Measurements.Tell(same && closed && late < early * 1.2 && most < MostMilliseconds, $"""
            {first.Length} blocks, {(same ? "the same" : "others")} the second time, {(closed ? "without a gap" : "with gaps")}
            {early} scene objects at most in the first half, {late} in the second
            {frames.Average():0.00} ms a frame, 999 of 1000 below {most:0.00} ms (at most {MostMilliseconds})
            """);
    }

    private bool Drive()
    {
        blocks.Clear();
        nodes.Clear();
        frames.Clear();
        using EngineHost host = GameHost.OpenRun(Seed, Frame);
        LevelController level = LevelController.instance!;
        level.MainCharacterController.DisableAllControllers();
        Node player = level.MainCharacterController.MyTransform;

        bool closed = true, turns = false;
        BlockPromise? newest = null, junction = null;
        for (int z = 0; z < Length; z++)
        {
            if (!AwaitRoad(host, level, player.Position.Z)) return false;
            player.Position += Vector3.UnitZ;
            level.PlayerMovedForward(1);
            long started = Stopwatch.GetTimestamp();
            host.Frame(Frame);
            frames.Add(Stopwatch.GetElapsedTime(started).TotalMilliseconds);

            foreach (BlockPromise block in level.ActiveBlocks.Skip(level.ActiveBlocks.IndexOf(newest!) + 1))
                blocks.Add((block.Template.BlockIdentifier, block.Position));
            newest = level.lastBlockPromise;
            closed &= IsClosed(level);
            if (z % Step == 0) nodes.Add(TestHost.NodeCount);

            BlockPromise? reached = level.GetBlockFromPositionZ(player.Position.Z, false).Live()?.MyBlockPromise;
            if (reached?.MyJunction is null || reached == junction) continue;
            junction = reached;
            turns = !turns;
            if (!turns && !reached.Template.EndOfRoad) continue;
            GlobalType side = reached.Template.BlockType == BlockType.Junction_Right ? GlobalType.Junction_Right : GlobalType.Junction_Left;
            level.JunctionEntered(side, reached, reached.Template.TargetSite);
            while (level.RotatingWithJunction) host.Frame(Frame);
        }
        return closed;
    }

    /// <summary>Meshes are merged on a thread, for which these frames come much too quickly. False when the road ends for good.</summary>
    private static bool AwaitRoad(EngineHost host, LevelController level, float z)
    {
        for (int tries = 0; level.LastActiveBlockPosZ - z <= LevelController.MinimumDistanceAvailableDefault
            && !LevelController.WaitingToEnterJunction; tries++)
        {
            if (tries > MostTries) return false;
            Thread.Sleep(1);
            host.Frame(Frame);
        }
        return true;
    }

    /// <summary>Each block of the main road begins where the one before ends.</summary>
    private static bool IsClosed(LevelController level)
    {
        float end = float.NaN;
        foreach (BlockPromise block in level.ActiveBlocks)
        {
            if (block.IsOnSideRoad) continue;
            if (block.Block != null && (block.Block.MyStatus > BlockStatus.Active || block.Block.Node.Forward.Z < 0.9f)) continue;
            if (MathF.Abs(block.Position.Z - end) > 0.1f) return false;
            end = block.EndZ;
        }
        return true;
    }
}
