namespace Game;

/// <summary>Shows templates side by side, in a scene of their own that the debug window opens.</summary>
public sealed partial class ModelPreviewSceneController : Component
{
    public static ModelPreviewSceneController? Instance { get; private set; }

    public void Zoom(float amount) => NotYet.Say();
    /// <summary>By a drag over the ground, which the scene follows.</summary>
    public void MoveCamera(float x, float y, float z) => NotYet.Say();

    protected override void OnCreate() => Instance = this;
}
