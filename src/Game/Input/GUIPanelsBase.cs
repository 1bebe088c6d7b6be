namespace Varnel.Base;

/// <summary>Opens, closes and queues the panels of the interface.</summary>
public abstract partial class GUIPanelsBase : Component
{
    public void UpdateAllGUIPanelsData(PanelUpdateKind kind) => NotYet.Say();
}
