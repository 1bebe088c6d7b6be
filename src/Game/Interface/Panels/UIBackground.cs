namespace Game;

/// <summary>What lies behind the panels of a menu. It covers the scene, or lets objects of the scene stand before it.</summary>
public sealed class UIBackground : Component
{
    /// <summary>In front of a panel's camera there is room for objects up to here.</summary>
    private const float Distance = 10;
    private const float FadeTime = 0.15f;

    /// <summary>The camera that shows the background behind objects.</summary>
    public Node PanelCamera = null!;

    private bool isLeaving;
    private UIBackground? covered;

    private Canvas Canvas => Node.Get<Canvas>()!;

    private float Alpha
    {
        get => Node.Get<CanvasGroup>()!.Alpha;
        set
        {
            Node.Get<CanvasGroup>()!.Alpha = value;
            // The scene shines through a background that is still coming.
            PanelCamera.Get<Camera>()!.Clear = value < 1 ? ClearMode.Depth : ClearMode.Color;
        }
    }

    public void ChangeToScreenSpaceCamera()
    {
        // Of cameras at the same depth the one that was switched on first draws first.
        covered.Live()?.ChangeToScreenSpaceCamera();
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
        covered.Live()?.ChangeToOverlayCamera();
        Canvas.Mode = CanvasMode.Overlay;
        PanelCamera.Active = false;
    }

    /// <summary>
    /// Comes over another background, which stays until nothing of it can be seen: the scene does not shine through between them.
    /// </summary>
    public void Cover(UIBackground? other)
    {
        covered = other;
        if (other != null) other.isLeaving = false;
    }

    public void CoverAtOnce() => Alpha = 1;

    /// <summary>The scene comes out from behind the background.</summary>
    public void Leave()
    {
        covered.Live()?.Leave();
        isLeaving = true;
    }

    protected override void OnCreate() => Alpha = 0;

    protected override void OnFrame()
    {
        Alpha = MathX.MoveTowards(Alpha, isLeaving ? 0 : 1, Time.UnscaledDelta / FadeTime);
        if (isLeaving && Alpha <= 0) Tools.Destroy(Node);
        if (Alpha >= 1) Tools.Destroy(covered.Live()?.Node);
    }

    protected override void OnDestroy()
    {
        if (MainBase.quitting) return;
        Tools.Destroy(covered.Live()?.Node);
        Tools.Destroy(PanelCamera);
    }
}
