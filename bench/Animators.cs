/*
 * Measures the frame time of 40 figures that share one controller, whose two clips are written as
 * text by Clip and read from memory. The nodes and the poses take their names from the same
 * method, so that the clips find what they move. Each measured frame sends one figure into its
 * jump and then runs the whole host for a frame.
 */
namespace Bench;

/// <summary>A crowd of figures that run, jump and wave: 40 animators with 20 nodes each.</summary>
internal sealed class Animators : IMeasurement
{
    private const int Figures = 40, Nodes = 20, Frames = 600, Rounds = 10;
    private const double MostMicroseconds = 200;

    public bool Run()
    {
        MemorySource files = new()
        {
            ["resources/Run.clip"] = Clip("0.55", "\"loop\": true, \"ease\": \"smooth\",", 20),
            ["resources/Jump.clip"] = Clip("0.4", "\"ease\": \"smooth\",", 60),
            ["resources/Figure.controller"] = """
                {
                  "parameters": { "Jump": "trigger" }, "clips": { "Run": "Run.clip", "Jump": "Jump.clip" },
                  "layers": [{ "states": { "Run": { "clip": "Run" }, "Jump": { "clip": "Jump" } },
                               "go": ["any -> Jump : Jump, 0.06s", "Jump -> Run : end, 0.06s"] }]
                }
                """,
        };
        using EngineHost host = new(new HostOptions { Content = files });
        Controller controller = (Controller)ContentStore.Current.Load("resources/Figure.controller", null)!;
        Animator[] all = new Animator[Figures];
        for (int i = 0; i < Figures; i++)
        {
            Node figure = new("figure"), parent = figure;
            // Every fourth node hangs from the figure itself, so 20 nodes make five chains of
            // four: Part4 begins one, and Part5 to Part7 hang below it.
            for (int k = 0; k < Nodes; k++) parent = new Node(Name(k), k % 4 == 0 ? figure : parent);
            all[i] = figure.Add<Animator>();
            all[i].Controller = controller;
        }

        int jump = Animator.Id("Jump");
        return SteadyFrames.Measure(Rounds, Frames, MostMicroseconds, frame =>
        {
            // A figure's turn comes every 40 frames, or 0.67 s, which is longer than its jump of
            // 0.4 s.
            all[frame % Figures].SetTrigger(jump);
            host.Frame(1 / 60f);
        });
    }

    private static string Name(int node) => "Part" + node.ToString(CultureInfo.InvariantCulture);

    /// <summary>
    /// The words go into the JSON unchanged, right before the poses, so they must end with a comma.
    /// The length is also the last key and must lie behind 0.3.
    /// </summary>
    private static string Clip(string length, string words, int degrees)
    {
        string Pose(int turn) => "{" + string.Join(',', Enumerable.Range(0, Nodes).Select(i => string.Create(CultureInfo.InvariantCulture,
            $"\"{Name(i)}\": {{ \"at\": [0, {i % 3}, {turn / 50f}], \"turn\": [{turn}, 0, {-turn}] }}"))) + "}";
        return $$"""
            { "length": {{length}}, {{words}}
              "poses": { "0": {{Pose(0)}}, "0.1": {{Pose(degrees)}}, "0.3": {{Pose(-degrees)}}, "{{length}}": "0" } }
            """;
    }
}
