namespace Varnel.Base;

public abstract partial class GUIPanelsBase
{
    /// <summary>The second tap of two quick ones would reach what lay below the panel.</summary>
    private const float TapsHeldAfterClosing = 0.3f;

    // Both close the newest open panel that fits, if there is any.
    public void CloseGUIPanel(int id, bool immediate, bool destroyBackground)
    {
        Write("Close panel with id " + ByteOrderUtil.IntToText(id), GameLogLevel.DLevel2);
        Close(GetInstance(id), immediate, destroyBackground);
    }

    public void CloseGUIPanel(PanelId panel, bool immediate, bool destroyBackground)
    {
        Log.Info("SDK：  CloseGUIPanel  " + panel);
        Write("Close panel " + panel, GameLogLevel.DLevel2);
        GUIPanelBase? open = GetInstance(panel);
        if (open != null) Log.Info("SDK：  ClosePanelImpl  " + panel);
        Close(open, immediate, destroyBackground);
    }

    /// <summary>Makes room for a panel. A dialog only covers the others, and its template is returned.</summary>
    public Node? CloseAllGUIPanels(PanelId newPanel, bool immediate)
    {
        Write("Close all panels " + newPanel + " immediate " + immediate, GameLogLevel.DLevel2);
        BlockFrameEvents();
        if (newPanel != PanelId.None && LoadTemplate(newPanel).Live() is GUIPanelBase { dialogPanel: true } dialog)
        {
            OpenOver(dialog);
            return dialog.Node;
        }
        CloseAll(immediate);
        return null;
    }

    private void CloseAll(bool immediate)
    {
        // A panel that closes can close others, or open one that is to stay.
        for (int i = activePanels.Count - 1; i >= 0; i--)
            if (i < activePanels.Count) Close(activePanels[i], immediate, destroyBackground: false);
    }

    private void Close(GUIPanelBase? panel, bool immediate, bool destroyBackground)
    {
        BlockFrameEvents();
        if (panel == null || !activePanels.Remove(panel)) return;
        try { panel.CloseInternal(immediate, destroyBackground); }
        catch (Exception e)
        {
            Log.Exception(e, "closing of " + panel.panelType);
            DestroyPanel(panel);
        }
        GiveBack(panel);
        if (!immediate && global::Game.EventHandler.instance.Live() is { } events)
            events.inputPressDelay = Math.Max(events.inputPressDelay, TapsHeldAfterClosing);
    }

    /// <summary>A panel was removed without being closed.</summary>
    internal void Forget(GUIPanelBase panel)
    {
        if (activePanels.Remove(panel) && !MainBase.quitting) GiveBack(panel);
    }

    /// <summary>The panels below a dialog can still be seen, or are hidden until it closes.</summary>
    private void OpenOver(GUIPanelBase dialog)
    {
        PanelInteraction interaction = dialog.panelInteraction;
        if (interaction != PanelInteraction.SwitchToScreenSpace)
            SetGraphicsRaycaster(enable: false, PanelId.None, interaction != PanelInteraction.None);
        if (interaction is PanelInteraction.HideOthersAndSwitchToScreenSpace or PanelInteraction.SwitchToScreenSpace)
            OnDialogOpening(dialog);
    }

    /// <summary>Gives the panels below what this one has taken from them.</summary>
    private void GiveBack(GUIPanelBase panel)
    {
        PanelInteraction interaction = panel.panelInteraction;
        if (interaction is PanelInteraction.HideOthersWhileVisible or PanelInteraction.HideOthersAndSwitchToScreenSpace)
            SetGraphicsRaycaster(enable: true, PanelId.None, alsoSetActive: true);
        else SetRaycastEnabledForTopPanel(enable: true, alsoSetActive: false);
        if (interaction is PanelInteraction.HideOthersAndSwitchToScreenSpace or PanelInteraction.SwitchToScreenSpace)
            OnPanelClosed(panel);
    }

    /// <summary>
    /// Lets all open panels but those of one kind be touched, or no longer, and seen with <paramref name="alsoSetActive"/>.
    /// </summary>
    public void SetGraphicsRaycaster(bool enable, PanelId except, bool alsoSetActive)
    {
        if (!enable) BlockFrameEvents();
        for (int i = 0; i < activePanels.Count; i++)
            if (activePanels[i].panelType != except) SetRaycaster(activePanels[i], enable, alsoSetActive);
    }

    public void SetRaycastEnabledForTopPanel(bool enable, bool alsoSetActive)
    {
        if (GetLatestPanel().Live() is GUIPanelBase top) SetRaycaster(top, enable, alsoSetActive);
    }

    private static void SetRaycaster(GUIPanelBase panel, bool enable, bool alsoSetActive)
    {
        if (alsoSetActive && panel.Node.Active != enable)
        {
            panel.Node.Active = enable;
            if (enable) panel.OpenAgain();
        }
        if (!panel.rayCastAlwaysEnabled && panel.Node.Get<Raycaster>().Live() is { } raycaster) raycaster.Enabled = enable;
    }

    public virtual void DestroyPanel(GUIPanelBase panel) => Tools.Destroy(panel.Node);
}
