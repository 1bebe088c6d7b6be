namespace Game;

/// <summary>What lies behind the panels of a menu. It covers the scene, or lets objects of the scene stand before it.</summary>
public sealed class UIBackground : Component
{
    /// <summary>In front of a panel's camera there is room for objects up to here.</summary>
    private const float Distance = 10;
    private const float FadeTime = 0.15f;

    /// <summary>The camera that shows it behind objects.</summary>
    public Node PanelCamera = null!;

    private bool isLeaving;

    private Canvas Canvas => Node.Get<Canvas>()!;
    private CanvasGroup Look => Node.Get<CanvasGroup>()!;

    public void ChangeToScreenSpaceCamera()
    {
        // The canvas is going to follow the camera, which therefore must not hang on it.
        PanelCamera.SetParent(null);
        PanelCamera.Persistent = true;
        Canvas.Mode = CanvasMode.Camera;
        Canvas.Distance = Distance;
        Canvas.Camera = PanelCamera.Get<Camera>();
        PanelCamera.Active = true;
        // It shows nothing of the scene behind.
        Look.Alpha = 1;
    }

    public void ChangeToOverlayCamera()
    {
        Canvas.Mode = CanvasMode.Overlay;
        PanelCamera.Active = false;
    }

    /// <summary>The scene comes out from behind it.</summary>
    public void Leave()
    {
        ChangeToOverlayCamera();
        isLeaving = true;
    }

    protected override void OnCreate() => Look.Alpha = 0;

    protected override void OnFrame()
    {
        Look.Alpha = MathX.MoveTowards(Look.Alpha, isLeaving ? 0 : 1, Time.UnscaledDelta / FadeTime);
        if (isLeaving && Look.Alpha <= 0) Tools.Destroy(Node);
    }

    protected override void OnDestroy()
    {
        if (!MainBase.quitting) Tools.Destroy(PanelCamera);
    }
}
