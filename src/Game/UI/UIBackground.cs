namespace Game;

/// <summary>What lies behind the panels of a menu. It covers the scene, or lets objects of the scene stand before it.</summary>
public sealed class UIBackground : Component
{
    /// <summary>In front of a panel's camera there is room for objects up to here.</summary>
    private const float Distance = 10;

    /// <summary>The camera that shows it behind objects.</summary>
    public Node PanelCamera = null!;

    private Canvas Canvas => Node.Get<Canvas>()!;

    public void ChangeToScreenSpaceCamera()
    {
        // The canvas is going to follow the camera, which therefore must not hang on it.
        PanelCamera.SetParent(null);
        PanelCamera.Persistent = true;
        Canvas.Mode = CanvasMode.Camera;
        Canvas.Distance = Distance;
        Canvas.Camera = PanelCamera.Get<Camera>();
        PanelCamera.Active = true;
    }

    public void ChangeToOverlayCamera()
    {
        Canvas.Mode = CanvasMode.Overlay;
        PanelCamera.Active = false;
    }

    protected override void OnDestroy()
    {
        if (!MainBase.quitting) Tools.Destroy(PanelCamera);
    }
}
