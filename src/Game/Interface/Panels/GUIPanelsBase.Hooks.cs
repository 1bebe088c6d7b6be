namespace Varnel.Base;

// Where the game's manager takes part in opening and closing. Templates are asked before there is a panel.
public abstract partial class GUIPanelsBase
{
    /// <summary>The panel is shown when the routine has ended.</summary>
    protected virtual RoutineHandle PreparePanel(GUIPanelBase panel) => default;

    /// <summary>Called for panels that change how the background is drawn. A panel that is no dialog replaces all others here.</summary>
    protected virtual void ApplyPanelInteraction(GUIPanelBase template, PanelInteraction interaction)
    {
        if (interaction == PanelInteraction.SwitchToScreenSpace && !template.dialogPanel) CloseAllGUIPanels(PanelId.None, immediate: false);
    }

    /// <summary>Called for panels that open within the call.</summary>
    protected virtual void OnPanelInstantiated(GUIPanelBase panel) { }
    protected virtual void OnPanelClosed(GUIPanelBase panel) { }
    protected virtual void OnPanelShown(GUIPanelBase panel) { }
    protected virtual void OnDialogOpening(GUIPanelBase template) { }
}
