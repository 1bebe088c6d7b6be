namespace Varnel.Base;

/// <summary>Opens, closes and queues the panels of the interface.</summary>
public abstract partial class GUIPanelsBase : Component
{
    /// <summary>Parent of every open panel.</summary>
    public Node RuntimeUI = null!;

    /// <summary>In the order of opening; the last one lies on top.</summary>
    public List<GUIPanelBase> activePanels { get; } = new(5);
    public PanelId previousPanel { get; set; }
    // The application ends all routines when it changes its scenes, and puts these back.
    public PanelId ongoingPanelLoad { get; set; }
    public int ongoingPanelLoadId { get; set; }
    public List<PanelRequest> queuedPanels { get; } = new(2);
    public int activePanelCount => activePanels.Count;
    /// <summary>With those that wait for their turn.</summary>
    public int loadingPanelsCount => queuedPanels.Count + (ongoingPanelLoad == PanelId.None ? 0 : 1);
}
