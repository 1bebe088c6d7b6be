namespace Engine;

public abstract partial class Component
{
    /// <summary>Once, inside the call that made the component; on inactive nodes too.</summary>
    protected virtual void OnCreate() { }
    protected virtual void OnEnable() { }
    protected virtual void OnDisable() { }
    /// <summary>Once, before the first frame or late call.</summary>
    protected virtual void OnStart() { }
    protected virtual void OnFrame() { }
    /// <summary>Once a frame, after all movement.</summary>
    protected virtual void OnLate() { }
    protected virtual void OnDestroy() { }

    /// <summary>The window was minimised or hidden, or has come back.</summary>
    protected virtual void OnPause(bool paused) { }
    protected virtual void OnFocus(bool focused) { }
    protected virtual void OnQuit() { }

    /// <summary>Around each drawing of the camera on the same node.</summary>
    protected virtual void BeforeCull() { }
    protected virtual void BeforeRender() { }
    protected virtual void AfterRender() { }

    /// <summary>Once a frame, above everything else; the only place for <see cref="Gui"/>.</summary>
    protected virtual void OnGui() { }
    /// <summary>Once a frame while the drawing overlay is on.</summary>
    protected virtual void OnOverlay() { }

    // The engine's own classes hook in here, so that a game class that forgets to call its base breaks nothing.
    /// <summary>The component has its node; in templates too, before any field is set.</summary>
    private protected virtual void Attached() { }
    /// <summary>Its own switch was set, whether it runs or not.</summary>
    private protected virtual void Switched() { }
    private protected virtual void RunningChanged(bool running) { }
    private protected virtual void Destroyed() { }
    /// <summary>The node's place in the world has changed since it was last read; only for watchers of the node.</summary>
    internal virtual void NodeMoved() { }

    internal void OnAttached() => Attached();
    internal void CallStart() => OnStart();
    internal void CallFrame() => OnFrame();
    internal void CallLate() => OnLate();
    internal void CallPause(bool paused) => OnPause(paused);
    internal void CallFocus(bool focused) => OnFocus(focused);
    internal void CallQuit() => OnQuit();
    internal void CallBeforeCull() => BeforeCull();
    internal void CallBeforeRender() => BeforeRender();
    internal void CallAfterRender() => AfterRender();
    internal void CallGui() => OnGui();
    internal void CallOverlay() => OnOverlay();
}
