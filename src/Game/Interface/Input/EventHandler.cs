namespace Game;

/// <summary>The one place where an action of the interface becomes a call of a screen or a service.</summary>
/// <remarks>
/// Information (in Screens): popups that only tell something.<br/>
/// MissionArea (in Screens): repairs of the house.<br/>
/// Panels (in Screens): opens and closes panels.<br/>
/// Runs (in Screens): begins and ends runs.<br/>
/// Screens (in Screens): actions of single screens.<br/>
/// Settings (in Screens): sound, notifications and language.<br/>
/// Start (in Screens): puts all handlers in their places.<br/>
/// </remarks>
public sealed partial class EventHandler : EventHandlerBase
{
    public static EventHandler? instance { get; private set; }

    protected override void OnCreate() => instance = this;

    /// <summary>Sets an action that does nothing while the screen is not open.</summary>
    private void Set<T>(ID id, Action<T, string?> call) where T : GUIPanelBase => handlers[(int)id] = (_, arg, _) => TryCall(call, arg);

    /// <summary>False when the screen is not open.</summary>
    private static bool TryCall<T>(Action<T, string?> call, string? arg = null) where T : GUIPanelBase
    {
        if (GUIPanels.instance!.GetInstance<T>().Live() is not { } screen) return false;
        call(screen, arg);
        return true;
    }
}
