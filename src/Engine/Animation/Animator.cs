namespace Engine;

/// <summary>Runs a controller and writes what its clips say to the nodes below.</summary>
public sealed partial class Animator : Component
{
    private ControllerRules? rules;
    private double[] values = [];
    private AnimatorLayer[] layers = [];

    public static int Id(string name) => NameId.Of(name);

    /// <summary>Another one begins from its entry; one that only plays other clips goes on where this one stands.</summary>
    public Controller? Controller
    {
        get;
        set
        {
            field = value;
            if (!ReferenceEquals(value.Live()?.Rules, rules)) rules = null;
        }
    }

    public bool Unscaled { get; set; }

    /// <summary>Keeps state and parameters while the node is switched off.</summary>
    public bool KeepState { get; set; }

    public IReadOnlyList<Parameter> Parameters => Controller.Live()?.Rules.Parameters ?? [];

    // All parameters are numbers inside: a trigger or switch is 1 while it is set.
    public void SetTrigger(int id) => Set(id, 1);
    public void ResetTrigger(int id) => Set(id, 0);
    public void SetBool(int id, bool value) => Set(id, value ? 1 : 0);
    public bool GetBool(int id) => Get(id) != 0;
    public void SetInt(int id, int value) => Set(id, value);
    public int GetInt(int id) => (int)Get(id);
    public void SetFloat(int id, float value) => Set(id, value);
    public float GetFloat(int id) => (float)Get(id);

    public void SetTrigger(string name) => SetTrigger(Id(name));
    public void ResetTrigger(string name) => ResetTrigger(Id(name));
    public void SetBool(string name, bool value) => SetBool(Id(name), value);
    public bool GetBool(string name) => GetBool(Id(name));
    public void SetInt(string name, int value) => SetInt(Id(name), value);
    public int GetInt(string name) => GetInt(Id(name));
    public void SetFloat(string name, float value) => SetFloat(Id(name), value);
    public float GetFloat(string name) => GetFloat(Id(name));

    private void Set(int id, double value)
    {
        MainThread.Check();
        if (Ready() && rules!.IndexOf(id, this) is >= 0 and var at) values[at] = value;
    }

    private double Get(int id) => Ready() && rules!.IndexOf(id, this) is >= 0 and var at ? values[at] : 0;

    /// <summary>Whether there is a controller to run; a new one is begun.</summary>
    private bool Ready()
    {
        ControllerRules? now = Controller.Live()?.Rules;
        if (now is null) return false;
        if (ReferenceEquals(now, rules)) return true;
        rules = now;
        values = new double[now.Parameters.Length];
        layers = Array.ConvertAll(now.Layers, static layer => new AnimatorLayer(layer));
        Restart();
        return true;
    }

    private void Restart()
    {
        for (int i = 0; i < values.Length; i++) values[i] = rules!.Parameters[i].Default;
        foreach (AnimatorLayer layer in layers) layer.Enter(layer.Rules.Entry);
        fresh = true;
    }

    private protected override void RunningChanged(bool running)
    {
        if (running) Motion.Current.Animators.Add(this);
        else Motion.Current.Animators.Remove(this);
    }

    /// <summary>The node was switched off: the animator begins anew when it comes back, with the nodes it then finds.</summary>
    internal void NodeSwitchedOff()
    {
        plan = null;
        if (!KeepState && rules is not null) Restart();
    }
}
