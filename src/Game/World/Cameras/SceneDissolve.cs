namespace Game;

/// <summary>The scene as it was a moment ago. It fades below the panels, over a view that has changed at once.</summary>
public sealed class SceneDissolve : Component
{
    private const int BelowPanels = -500;
    private const float Seconds = 0.25f;

    /// <summary>To be called before the view changes.</summary>
    public static void Begin()
    {
        RenderTexture? picture = RenderTexture.Create(Screen.Width, Screen.Height);
        if (picture == null) return;
        Camera eye = CameraController.instance!.mainCamera;
        eye.Target = picture;
        eye.Draw();
        eye.Target = null;
        Node node = new(nameof(SceneDissolve));
        node.Add<Canvas>().Order = BelowPanels;
        RawImage image = node.Add<RawImage>();
        (image.Texture, image.RaycastTarget) = (picture, false);
        node.Add<SceneDissolve>();
    }

    protected override void OnFrame()
    {
        RawImage image = Node.Get<RawImage>()!;
        image.Color = image.Color with { A = image.Color.A - Time.UnscaledDelta / Seconds };
        if (image.Color.A <= 0) Tools.Destroy(Node);
    }

    protected override void OnDestroy() => Node.Get<RawImage>()!.Texture.Live()?.RemoveNow();
}
