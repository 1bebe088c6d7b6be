namespace Game;

/// <summary>What lies behind the panels of a menu. It covers the scene, or lets objects of the scene stand before it.</summary>
public sealed partial class UIBackground : Component
{
    /// <summary>The camera that shows it behind objects.</summary>
    public Node PanelCamera = null!;

    public void ChangeToScreenSpaceCamera() => NotYet.Say();
    public void ChangeToOverlayCamera() => NotYet.Say();
}
