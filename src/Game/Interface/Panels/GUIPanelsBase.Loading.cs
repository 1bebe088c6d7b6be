namespace Varnel.Base;

// Panels that open when they are loaded: one after another, in the order in which they were asked for.
public abstract partial class GUIPanelsBase
{
    // The application ends all routines when it changes its scenes, and puts these back.
    public PanelId ongoingPanelLoad { get; set; }
    public int ongoingPanelLoadId { get; set; }
    public List<PanelRequest> queuedPanels { get; } = new(2);
    /// <summary>Panels that are loading, with those that wait for their turn.</summary>
    public int loadingPanelsCount => queuedPanels.Count + (ongoingPanelLoad == PanelId.None ? 0 : 1);

    /// <summary>True for panels that wait for their turn, too.</summary>
    public bool isPanelActiveOrLoading(PanelId panel)
    {
        if (panel == PanelId.None) return false;
        foreach (PanelRequest request in queuedPanels)
            if (request.panel == panel) return true;
        return panel == ongoingPanelLoad || isPanelActive(panel);
    }

    public bool isPanelActiveOrLoading(int id)
    {
        if (id == 0) return false;
        foreach (PanelRequest request in queuedPanels)
            if (request.id == id) return true;
        return id == ongoingPanelLoadId || isPanelActive(id);
    }

    /// <summary>Answers the number of the request, or 0 when there is no such panel.</summary>
    public int ShowGuiPanelAsync(PanelId panel, object?[]? args = null, Node? linkedItem = null,
        BundleLoadRequest[]? linkedLoads = null)
    {
        Write("ShowGuiPanelAsync " + panel, GameLogLevel.DLevel1);
        BlockFrameEvents();
        if (panel is PanelId.None or >= PanelId.COUNT) return 0;
        PanelRequest request = new(panel, args, linkedItem, linkedLoads, ++lastPanelId);
        if (ongoingPanelLoad == PanelId.None) Start(request);
        else queuedPanels.Add(request);
        return request.id;
    }

    private void Start(PanelRequest request)
    {
        ongoingPanelLoad = request.panel;
        ongoingPanelLoadId = request.id;
        Routines.Shared.Run(LoadAndShowPanelAsync(request));
    }

    private IEnumerator<Wait> LoadAndShowPanelAsync(PanelRequest request)
    {
        BundleLoadRequest load = ResLoadBase.LoadBundleAssetAsync(TemplatePath(request.panel), ".prefab", bundleIndex: 0, 1);
        yield return Wait.NextFrame;
        while (!load.IsDone)
        {
            GameLog.Write(this, GameLogLevel.DLevel4, $"LoadAndShowPanelAsync wait panel load done {request.panel}");
            yield return Wait.NextFrame;
        }
        BundleLoadRequest[] linked = request.linkedLoads ?? [];
        for (int i = 0; i < linked.Length; i++)
            while (!linked[i].IsDone)
            {
                GameLog.Write(this, GameLogLevel.DLevel4,
                    $"LoadAndShowPanelAsync wait linked load done {i + 1}/{linked.Length} {request.panel}");
                yield return Wait.NextFrame;
            }

        GUIPanelBase? template = FindPanel(request.panel, load.AssetTransform), panel = null;
        RoutineHandle preparation = default;
        if (template != null)
            Try(request.panel, () =>
            {
                MakeRoom(template);
                panel = Instantiate(template, request.linkedItem);
                preparation = PreparePanel(panel);
            });
        bool ready = false;
        try
        {
            if (preparation.IsRunning)
            {
                // Nobody is to see it before it has been filled.
                panel!.Node.Active = false;
                yield return Wait.For(preparation);
                if (panel != null) panel.Node.Active = true;
            }
            ready = panel != null;
        }
        finally
        {
            // The panel is gone, or this routine was ended: what made room for it comes back.
            if (!ready && template != null)
            {
                Tools.Destroy(panel.Live()?.Node);
                GiveBack(template);
            }
        }
        if (ready) PanelInstantiated(request.panel, panel!, request.args, request.linkedLoads, request.id);

        ongoingPanelLoad = PanelId.None;
        ongoingPanelLoadId = 0;
        if (queuedPanels.Count == 0) yield break;
        PanelRequest next = queuedPanels[0];
        queuedPanels.RemoveAt(0);
        Start(next);
    }

    /// <summary>
    /// The panels that are open stay until the new one is there. Then a dialog covers them, and any other panel replaces them.
    /// </summary>
    private void MakeRoom(GUIPanelBase template)
    {
        PanelInteraction interaction = template.panelInteraction;
        if (template.dialogPanel)
        {
            if (interaction == PanelInteraction.HideOthersAndSwitchToScreenSpace)
            {
                SetGraphicsRaycaster(enable: false, PanelId.None, alsoSetActive: true);
                ApplyPanelInteraction(template, interaction);
            }
            SetGraphicsRaycaster(enable: false, PanelId.None, interaction == PanelInteraction.HideOthersWhileVisible);
        }
        else if (interaction == PanelInteraction.SwitchToScreenSpace) ApplyPanelInteraction(template, interaction);
        else CloseAllGUIPanels(PanelId.None, immediate: false);
    }
}
