namespace Game;

/// <summary>The place for a character in a panel: before the background, and behind what the panel writes and draws.</summary>
public sealed class ModelStage : Component
{
    /// <summary>From the camera to the panel. There, what stands on the stage has its own size.</summary>
    private const float Distance = 10;

    /// <summary>Draws the panel. The other one draws the character at the same place before.</summary>
    public Node PanelCamera = null!;
    public Node ModelCamera = null!;
    /// <summary>Its clip plays when a character arrives.</summary>
    public Node ModelHolder = null!;

    /// <summary>For the panel's opening: the panel follows its camera, which therefore must not hang on it.</summary>
    public void Open()
    {
        PanelCamera.SetParent(null);
        ModelCamera.SetParent(null);
        PanelCamera.LocalScale = ModelCamera.LocalScale = Vector3.One;
        Canvas canvas = Node.GetAbove<Canvas>()!;
        canvas.Camera = PanelCamera.Get<Camera>();
        canvas.Distance = Distance;
        canvas.Mode = CanvasMode.Camera;
    }

    /// <summary>Puts a character there.</summary>
    public void Show(Node model)
    {
        model.SetParent(ModelHolder, keepWorld: false);
        model.LocalScale = Vector3.One;
        ModelHolder.Get<ClipPlayer>().Live()?.Play();
    }

    /// <summary>For the beginning of the panel's end. It is drawn over everything from now on.</summary>
    public void Close()
    {
        Tools.Destroy(PanelCamera);
        Tools.Destroy(ModelCamera);
    }

    protected override void OnEnable() => Switch(true);

    protected override void OnDisable()
    {
        if (!MainBase.quitting) Switch(false);
    }

    // A panel can go without having been closed.
    protected override void OnDestroy() => Close();

    private void Switch(bool on)
    {
        if (PanelCamera != null) PanelCamera.Active = on;
        if (ModelCamera != null) ModelCamera.Active = on;
    }
}
