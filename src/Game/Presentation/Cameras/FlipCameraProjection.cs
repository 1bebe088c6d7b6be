namespace Game;

/// <summary>Mirrors the picture of the camera beside it, as a looking-glass does. Nothing in the game uses it yet.</summary>
public sealed class FlipCameraProjection : Component
{
    /// <summary>−1 mirrors an axis, 1 keeps it.</summary>
    public Vector3 flipAxis = Vector3.One;

    private Camera cachedCamera = null!;

    protected override void OnCreate() => cachedCamera = Node.Get<Camera>()!;

    protected override void BeforeCull()
    {
        cachedCamera.ResetView();
        cachedCamera.ResetProjection();
        cachedCamera.Projection = Matrix4x4.CreateScale(flipAxis) * cachedCamera.Projection;
    }

    // A mirrored triangle shows its back, but two mirrored axes make a turn.
    protected override void BeforeRender() => Graphics.InvertCulling = flipAxis.X * flipAxis.Y * flipAxis.Z < 0;
    protected override void AfterRender() => Graphics.InvertCulling = false;
}
