/*
 * Records the callbacks of a component so that tests can compare their order, and lets a test act
 * from within them. On adds a probe to a node and gives it the test's list; from then on the
 * overrides go through Tell, which writes the entry and then runs the action stored under the same
 * text.
 */
namespace Engine.Tests.Scene;

/// <summary>Writes each of its calls to a list, as "node call", and does what a test has hung onto the call.</summary>
public class Probe : Component
{
    /// <summary>
    /// Adding the component already tells "create" and "enable", before On hands over the test's
    /// list, so these two land in this first list and are missing from the tests' expectations.
    /// </summary>
    [NotStored] public List<string> Told = [];
    [NotStored] public Dictionary<string, Action> Does = [];

    public static Probe On(string name, List<string> told, Node? parent = null) => On<Probe>(new Node(name, parent), told);

    public static T On<T>(Node node, List<string> told) where T : Probe, new()
    {
        T probe = node.Add<T>();
        probe.Told = told;
        return probe;
    }

    public void Tell(string call)
    {
        // Written before the action runs, so whatever the action causes stands after it.
        Told.Add(Node.Name + " " + call);
        if (Does.TryGetValue(call, out Action? action)) action();
    }

    /// <summary>
    /// Later and Hear are public and called by name, through Delay and Messages.
    /// </summary>
    public void Later() => Tell("later");
    public void Hear(string text) => Tell("hear " + text);

    protected override void OnCreate() => Tell("create");
    protected override void OnEnable() => Tell("enable");
    protected override void OnDisable() => Tell("disable");
    protected override void OnStart() => Tell("start");
    protected override void OnFrame() => Tell("frame");
    protected override void OnLate() => Tell("late");
    protected override void OnDestroy() => Tell("destroy");
    protected override void OnPause(bool paused) => Tell(paused ? "pause" : "resume");
    protected override void OnFocus(bool focused) => Tell(focused ? "focus" : "unfocus");
    protected override void OnQuit() => Tell("quit");
    protected override void OnOverlay() => Tell("overlay");
}
