namespace Varnel.Base;

/// <summary>Opens, closes and queues the panels of the interface.</summary>
/// <remarks>
/// Closing: closes panels, and gives back what they took from those below.<br/>
/// Hooks: where the game's manager takes part.<br/>
/// Loading: panels that open when they are loaded, one after another.<br/>
/// Opening: panels that open within the call, and the first steps of all.<br/>
/// </remarks>
public abstract partial class GUIPanelsBase : Component
{
    /// <summary>Parent of every open panel.</summary>
    public Node RuntimeUI = null!;

    /// <summary>In the order of opening; the last one lies on top. Panels that are closing no longer count.</summary>
    public List<GUIPanelBase> activePanels { get; } = new(5);
    public PanelId previousPanel { get; set; }
    public int lastPanelId { get; private set; }
    public int activePanelCount => activePanels.Count;

    // Each answers the newest open panel that fits.
    public GUIPanelBase? GetInstance(PanelId panel)
    {
        for (int i = activePanels.Count - 1; i >= 0; i--)
            if (activePanels[i].panelType == panel) return activePanels[i];
        return null;
    }

    public GUIPanelBase? GetInstance(int id)
    {
        for (int i = activePanels.Count - 1; i >= 0; i--)
            if (activePanels[i].id == id) return activePanels[i];
        return null;
    }

    public T? GetInstance<T>() where T : GUIPanelBase
    {
        for (int i = activePanels.Count - 1; i >= 0; i--)
            if (activePanels[i].GetType() == typeof(T)) return (T)activePanels[i];
        return null;
    }
    public GUIPanelBase? GetLatestPanel() => activePanels.Count > 0 ? activePanels[^1] : null;
    public bool isPanelActive(PanelId panel) => GetInstance(panel) != null;
    public bool isPanelActive(int id) => GetInstance(id) != null;

    public void UpdateAllGUIPanelsData(PanelUpdateKind kind)
    {
        for (int i = 0; i < activePanels.Count; i++) activePanels[i].updateUI(kind);
    }

    private static void BlockFrameEvents() => global::Game.EventHandler.instance.Live()?.BlockFrameEvents();

    private void Write(string text, GameLogLevel level) => GameLog.Write(this, level, text);
}
