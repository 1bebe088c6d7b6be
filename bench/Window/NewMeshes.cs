/*
 * Gives one filter a new mesh again and again and draws two frames after each. Only the first has
 * to take the mesh in, so the second tells what plain drawing costs, and the difference is the
 * price of the arrival.
 */
namespace WindowBench;

/// <summary>What the merged mesh of a block costs the frame in which it is shown first. Its arrays come from another thread.</summary>
internal sealed class NewMeshes : IMeasurement
{
    private const int Corners = 20_000, Times = 40;
    private const double MostMilliseconds = 2;

    public bool Run()
    {
        using EngineHost host = Shown.Open();
        _ = new Scene();
        Node block = new("Block") { LocalPosition = new Vector3(0, -5, 30) };
        MeshFilter filter = block.Add<MeshFilter>();
        block.Add<MeshRenderer>().SharedMaterial = DrawnFrame.Current.Defaults.World;
        List<double> first = [], later = [];
        for (int i = 0; i < Times; i++)
        {
            BlockMesh arrays = new(Corners);
            // The arrays are filled before the clock is read, but ToMesh counts.
            double before = Shown.Worked();
            filter.Mesh = arrays.ToMesh();
            Shown.Draw(() => host.Frame(1 / 60f));
            double shown = Shown.Worked();
            Shown.Draw(() => host.Frame(1 / 60f));
            first.Add(shown - before);
            later.Add(Shown.Worked() - shown);
        }
        first.Sort();
        later.Sort();
        // Index 10 of 40 sorted times is the lower quartile, which a few disturbed rounds cannot
        // move.
        double cost = first[Times / 4] - later[Times / 4];
        return Measurements.Tell(cost <= MostMilliseconds,
            $"{Corners} corners {cost:0.00} ms (at most {MostMilliseconds}) beside {later[Times / 4]:0.00} ms for drawing them");
    }
}
