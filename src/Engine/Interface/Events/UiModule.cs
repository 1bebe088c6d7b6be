namespace Engine;

/// <summary>Turns input into events of the interface. The <see cref="EventSystem"/> on its node runs it once a frame.</summary>
public abstract class UiModule : Component
{
    private readonly PointerEvent own = new();

    /// <summary>Whether the module can work on this device at all.</summary>
    public virtual bool IsModuleSupported() => true;
    public virtual bool ShouldActivateModule() => true;

    /// <summary>One frame's work; of its own it only keeps the selected node going.</summary>
    public virtual void Process()
    {
        UiEvents.Send(EventSystem.Current.Live()?.Selected, own, UiCalls.UpdateSelected);
    }
}
