namespace Game;

/// <summary>The one place where an action of the interface becomes a call of a screen or a service.</summary>
public sealed partial class EventHandler : EventHandlerBase
{
    public static EventHandler? instance { get; private set; }

    protected override void OnCreate() => instance = this;

    /// <summary>An action that does nothing while the screen is not open.</summary>
    private void Set<T>(ID id, Action<T, string?> call) where T : GUIPanelBase => handlers[(int)id] = (_, arg, _) => TryCall(call, arg);

    /// <summary>False when the screen is not open.</summary>
    private static bool TryCall<T>(Action<T, string?> call, string? arg = null) where T : GUIPanelBase
    {
        if (GUIPanels.instance!.GetInstance<T>().Live() is not { } screen) return false;
        call(screen, arg);
        return true;
    }
}
