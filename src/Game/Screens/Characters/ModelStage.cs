namespace Game;

/// <summary>The place for a character in a panel: before the background, and behind what the panel writes and draws.</summary>
public sealed class ModelStage : Component
{
    /// <summary>The way from the camera to the panel. There, what stands on the stage has its own size.</summary>
    private const float Distance = 10;

    /// <summary>Draws the panel, after the other camera has drawn the character at the same place.</summary>
    public Node PanelCamera = null!;
    public Node ModelCamera = null!;
    /// <summary>Its clip plays when a character arrives.</summary>
    public Node ModelHolder = null!;

    private RenderTexture? picture;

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

    /// <summary>Puts a character on the stage.</summary>
    public void Show(Node model)
    {
        model.SetParent(ModelHolder, keepWorld: false);
        model.LocalScale = Vector3.One;
        ModelHolder.Get<ClipPlayer>().Live()?.Play();
    }

    /// <summary>
    /// For the beginning of the panel's end, before its character is taken away: his picture leaves with the panel, which is drawn over
    /// everything from now on.
    /// </summary>
    public void Close()
    {
        if (ModelCamera.Live() is { ActiveInTree: true }) LeavePicture();
        RemoveCameras();
    }

    private void LeavePicture()
    {
        picture = RenderTexture.Create(Screen.Width, Screen.Height);
        if (picture == null) return;
        Camera eye = ModelCamera.Get<Camera>()!;
        (eye.Target, eye.Clear, eye.Background) = (picture, ClearMode.Color, default);
        eye.Draw();
        UiRect panel = Node.GetAbove<Canvas>()!.Node.Get<UiRect>()!;
        Node node = new("Picture", Node) { Layer = Node.Layer };
        node.Add<UiRect>().Size = panel.Size;
        node.LocalPosition = Node.PointToLocal(panel.Node.Position);
        RawImage image = node.Add<RawImage>();
        (image.Texture, image.RaycastTarget) = (picture, false);
        // Closing again takes no other picture.
        ModelCamera.Active = false;
    }

    private void RemoveCameras()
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
    protected override void OnDestroy()
    {
        RemoveCameras();
        picture.Live()?.RemoveNow();
    }

    private void Switch(bool on)
    {
        if (PanelCamera != null) PanelCamera.Active = on;
        if (ModelCamera != null) ModelCamera.Active = on;
    }
}
