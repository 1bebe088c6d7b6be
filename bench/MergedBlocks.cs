/*
 * Builds a block of 60 equal parts, lets the combiner merge it frame by frame, and repeats this
 * for 30 rounds. Each round yields its slowest frame, and the lowest of these is held against the
 * limit, so that a pause of the machine in one round does not decide the result. Combiner,
 * material and mesh serve all rounds, while block and list are made anew and destroyed in each.
 */
using System.Diagnostics;
using Game;

namespace Bench;

/// <summary>What merging a block of 20,000 corners takes of a single frame, but for the graphics device's share.</summary>
internal sealed class MergedBlocks : IMeasurement
{
    /// <summary>
    /// 60 parts of 330 corners make 19,800 in a block.
    /// </summary>
    private const int Rounds = 30, Parts = 60, Corners = 330;
    private const double MostMilliseconds = 2;

    public bool Run()
    {
        using EngineHost host = GameHost.Open();
        MeshCombinerTamo combiner = new Node("Combiner").Add<MeshCombinerTamo>();
        Material paint = DrawnFrame.Current.Defaults.World;
        Mesh mesh = new() { Positions = new Vector3[Corners], Normals = new Vector3[Corners], Colors = new Color32[Corners] };
        mesh.SetIndices([.. Enumerable.Range(0, Corners)]);
        double best = double.MaxValue;
        for (int round = 0; round < Rounds; round++)
        {
            Node block = new("Block");
            MeshCombineGroupList list = new(block);
            for (int i = 0; i < Parts; i++)
            {
                Vector3 place = new(0, 0, i);
                // Every other part is an object of its own.
                if (i % 2 == 0) MeshCombiner.AddMeshToCombineList(list, block, mesh, paint, place, Quaternion.Identity, Vector3.One);
                else
                {
                    Node part = new("Part", block) { LocalPosition = place };
                    part.Add<MeshFilter>().Mesh = mesh;
                    part.Add<MeshRenderer>().SharedMaterial = paint;
                }
            }
            best = Math.Min(best, SlowestFrame(combiner, list));
            MeshCombiner.DestroyCombinedMeshes(list);
            block.RemoveNow();
        }
        return Measurements.Tell(best < MostMilliseconds,
            $"{best:0.00} ms in the slowest frame (at most {MostMilliseconds})");
    }

    private static double SlowestFrame(MeshCombinerTamo combiner, MeshCombineGroupList list)
    {
        double slowest = 0;
        combiner.CombineMeshes(list);
        // Only CallFrame is on the clock; the sleep lets work on other threads get on without
        // counting as frame time.
        while (!list.IsDone)
        {
            long started = Stopwatch.GetTimestamp();
            combiner.CallFrame();
            slowest = Math.Max(slowest, Stopwatch.GetElapsedTime(started).TotalMilliseconds);
            Thread.Sleep(1);
        }
        return slowest;
    }
}
