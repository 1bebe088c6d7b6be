namespace Engine;

/// <summary>A piece of behaviour or data on a node.</summary>
public abstract partial class Component : EngineObject
{
    private bool enabled = true;
    private bool created;
    private bool awake;
    private bool destroyed;

    /// <summary>The node that the component sits on, for its whole life.</summary>
    [NotStored] public Node Node { get; internal set; } = null!;

    [NotStored] public override string Name { get => Node.Name; set => Node.Name = value; }

    /// <summary>Switched off, a component gets no callbacks but is found and works as before.</summary>
    public bool Enabled
    {
        get => enabled;
        set
        {
            if (enabled == value) return;
            MainThread.Check();
            enabled = value;
            Switched();
            Refresh();
        }
    }

    /// <summary>Enabled, on a node that is active in the tree of a scene.</summary>
    public bool IsRunning { get; private set; }

    /// <summary>Its last callbacks have begun: nothing brings it back.</summary>
    internal bool IsOver => destroyed;

    internal ComponentClass Class => field ??= ComponentClass.Of(GetType());

    /// <summary>Whether <see cref="OnStart"/> has had its turn.</summary>
    internal bool Started { get; set; }

    /// <summary>Whether delayed calls or routines may wait for it, so that the others need not be searched for.</summary>
    internal bool HasDelays { get; set; }
    internal bool HasRoutines { get; set; }

    /// <summary>First half of waking: the class's own set-up. The callbacks of running follow when the whole copy is there.</summary>
    internal void Create()
    {
        created = true;
        try { OnCreate(); }
        catch (Exception e) { Faults.Report(e, this, nameof(OnCreate)); }
    }

    internal void Wake()
    {
        awake = true;
        Refresh();
    }

    /// <summary>Begins or ceases to run when its own switch, its node or its place in the tree say so.</summary>
    internal void Refresh()
    {
        bool now = awake && enabled && !destroyed && !IsRemoved && Node.ActiveInTree;
        if (now == IsRunning) return;
        IsRunning = now;
        if (now) World.Current.Began(this);
        else World.Current.Ceased(this);
        RunningChanged(now);
        try
        {
            if (now) OnEnable();
            else OnDisable();
        }
        catch (Exception e) { Faults.Report(e, this, now ? nameof(OnEnable) : nameof(OnDisable)); }
    }

    private protected override void Destroy()
    {
        EndLife();
        Node.Detach(this);
        IsRemoved = true;
    }

    /// <summary>The last callbacks, once; until they are through the object still reads as there.</summary>
    internal void EndLife()
    {
        if (destroyed) return;
        destroyed = true;
        Refresh();
        World.Current.Forget(this);
        if (!created) return;
        try { OnDestroy(); }
        catch (Exception e) { Faults.Report(e, this, nameof(OnDestroy)); }
        Destroyed();
    }

    internal void MarkRemoved() => IsRemoved = true;

    /// <summary>Gives a field another value; false when that is the one it has.</summary>
    private protected static bool Replace<T>(ref T value, T to)
    {
        if (EqualityComparer<T>.Default.Equals(value, to)) return false;
        value = to;
        return true;
    }
}
