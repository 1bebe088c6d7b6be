/*
 * Opens, closes, finds and refreshes panels. Many calls come in two forms: a PanelId names a kind,
 * of which several may be open, and an int names a single panel. The look-ups answer null when
 * they find nothing, and isPanelActive is built on them.
 */
namespace Varnel.Base;

public abstract partial class GUIPanelsBase
{
    public GUIPanelBase? ShowGUIPanel(PanelId panel, Node? linkedItem) => NotYet.Answer<GUIPanelBase?>(null);
    public GUIPanelBase? ShowGUIPanel(PanelId panel, object?[]? args, Node? linkedItem) => NotYet.Answer<GUIPanelBase?>(null);
    /// <summary>Answers the number of the request, or 0 when there is no such panel.</summary>
    public int ShowGuiPanelAsync(PanelId panel, object?[]? args = null, Node? linkedItem = null,
        BundleLoadRequest[]? linkedLoads = null) =>
        NotYet.Answer(0);
    public void CloseGUIPanel(int id, bool immediate, bool destroyBackground) => NotYet.Say();
    public void CloseGUIPanel(PanelId panel, bool immediate, bool destroyBackground) => NotYet.Say();
    public Node? CloseAllGUIPanels(PanelId newPanel, bool immediate) => NotYet.Answer<Node?>(null);

    // The newest open one.
    public GUIPanelBase? GetInstance(PanelId panel) => NotYet.Answer<GUIPanelBase?>(null);
    public GUIPanelBase? GetInstance(int id) => NotYet.Answer<GUIPanelBase?>(null);
    public T? GetInstance<T>() where T : GUIPanelBase => NotYet.Answer<T?>(null);
    public T? GetInstance<T>(int id) where T : GUIPanelBase => NotYet.Answer<T?>(null);
    /// <summary>
    /// Panels are listed in the order of opening, so the last is the newest. The count is checked
    /// first because [^1] throws on an empty list.
    /// </summary>
    public GUIPanelBase? GetLatestPanel() => activePanels.Count > 0 ? activePanels[^1] : null;
    /// <summary>
    /// True only for what GetInstance finds; to count panels still waiting, ask
    /// isPanelActiveOrLoading.
    /// </summary>
    public bool isPanelActive(PanelId panel) => GetInstance(panel) != null;
    /// <summary>
    /// An int picks this form, a PanelId the one above; a cast between them changes the question.
    /// </summary>
    public bool isPanelActive(int id) => GetInstance(id) != null;
    /// <summary>True for panels that wait for their turn, too.</summary>
    public bool isPanelActiveOrLoading(PanelId panel) => NotYet.Answer(false);
    public bool isPanelActiveOrLoading(int id) => NotYet.Answer(false);

    public void SetGraphicsRaycaster(bool enable, PanelId except, bool alsoSetActive) => NotYet.Say();
    public void SetRaycastEnabledForTopPanel(bool enable, bool alsoSetActive) => NotYet.Say();
    public void ResizeToSafeArea(GUIPanelBase panel, bool keepSideAndBottomAnchors) => NotYet.Say();
    public void UpdatelGUIPanelData(PanelId panel, PanelUpdateKind kind) => NotYet.Say();
    public void UpdateAllGUIPanelsData(PanelUpdateKind kind) => NotYet.Say();
    public string ActivePanelsDebug() => NotYet.Answer("");
    /// <summary>
    /// Virtual, so that a derived manager can change how a panel is removed.
    /// </summary>
    public virtual void DestroyPanel(GUIPanelBase panel) => NotYet.Say();
}
