namespace Varnel.Base;

// Where the game's manager takes part in opening and closing. Templates are asked before there is a panel.
public abstract partial class GUIPanelsBase
{
    /// <summary>The panel is shown when the routine has ended.</summary>
    protected virtual RoutineHandle PreparePanel(GUIPanelBase panel) => default;
    protected virtual void ApplyPanelInteraction(GUIPanelBase template, PanelInteraction interaction) => NotYet.Say();
    /// <summary>For panels that open within the call.</summary>
    protected virtual void OnPanelInstantiated(GUIPanelBase panel) { }
    protected virtual void OnPanelClosed(GUIPanelBase panel) { }
    protected virtual void OnPanelShown(GUIPanelBase panel) { }
    protected virtual void OnDialogOpening(GUIPanelBase template) { }
}
