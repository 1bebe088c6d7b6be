// Nothing in the game calls these yet.
namespace Varnel.Base;

public abstract partial class GUIPanelsBase
{
    public T? GetInstance<T>(int id) where T : GUIPanelBase => GetInstance(id) is T open && open.GetType() == typeof(T) ? open : null;

    public void UpdatelGUIPanelData(PanelId panel, PanelUpdateKind kind)
    {
        for (int i = 0; i < activePanels.Count; i++)
            if (activePanels[i].panelType == panel) activePanels[i].updateUI(kind);
    }

    /// <summary>What is open, loading and queued, in one line.</summary>
    public string ActivePanelsDebug() => string.Join(", ",
    [
        .. activePanels.Select(static open => open.panelType.ToString()),
        .. ongoingPanelLoad == PanelId.None ? Array.Empty<string>() : [ongoingPanelLoad + "(loading)"],
        .. queuedPanels.Select(static request => request.panel + "(queued)"),
    ]);
}
