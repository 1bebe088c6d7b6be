/*
 * Draws one scene with and without a group of running copies of a prefab, and takes the difference
 * as their cost. All copies hang below one node, so Frame shows or hides them with a single
 * switch.
 */
namespace WindowBench;

/// <summary>What ten running figures add to a frame.</summary>
internal sealed class Figures : IMeasurement
{
    private const int Count = 10;
    private const double MostMilliseconds = 1.5;

    public bool Run()
    {
        using EngineHost host = Shown.Open();
        _ = new Scene();
        Node all = new("Figures");
        Node template = (Node)ContentStore.Current.Load("resources/Prefabs/Characters/Korvel.prefab", typeof(Node))!;
        for (int i = 0; i < Count; i++)
        {
            Node figure = template.Copy(all);
            // Three stand side by side, each 6 units behind the last: figure 4 is at x 0, z 24.
            figure.LocalPosition = new Vector3((i % 3 - 1) * 2.5f, 0, i * 6);
            figure.GetBelow<Animator>()!.SetTrigger("Run");
        }
        double[] found = Shown.Frames(20, 32, () => Frame(shown: false), () => Frame(shown: true));
        double cost = found[1] - found[0];
        return Measurements.Tell(cost <= MostMilliseconds,
            $"{Count} figures {cost:0.00} ms (at most {MostMilliseconds}) beside {found[0]:0.00} ms without them");

        void Frame(bool shown)
        {
            if (all.Active != shown) all.Active = shown;
            host.Frame(1 / 60f);
        }
    }
}
