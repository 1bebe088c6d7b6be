namespace Engine;

/// <summary>Something of the interface that the player works. Switched off, it takes no events.</summary>
public abstract class Control : Component
{
    private protected Control() { }

    /// <summary>What content calls when the control's event is raised, after the listeners of code.</summary>
    public List<Binding> Bindings { get; set; } = [];

    /// <summary>All fields are set: from now on a change shows and is told.</summary>
    private protected bool Ready { get; private set; }

    protected sealed override void OnCreate()
    {
        Ready = true;
        Show();
    }

    /// <summary>Makes the parts of the control look like its value.</summary>
    private protected virtual void Show() { }

    /// <summary>Gives the control another value, which shows first and then is told.</summary>
    private protected void Change<T>(ref T value, T to, Action<T>? listeners)
    {
        if (!Replace(ref value, to) || !Ready) return;
        Show();
        try { listeners?.Invoke(to); }
        catch (Exception e) { Faults.Report(e, this, "listener"); }
        if (Bindings.Count > 0) CallBindings(to);
    }

    private protected void CallBindings(object? value)
    {
        foreach (Binding binding in Bindings) binding.Call(this, value);
    }
}
