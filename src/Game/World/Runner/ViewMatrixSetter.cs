namespace Game;

/// <summary>
/// Comes last in a frame, when all cameras stand: tells the shaders how the game is seen and begins what was asked to be loaded.
/// </summary>
[Order(late: 1000)]
public sealed class ViewMatrixSetter : Component
{
    private static readonly int ViewMatrix = Shader.Id("_ViewMatrixNoTranslate");

    /// <summary>Draws nothing: it stands like the active camera, but at the beginning of the road.</summary>
    public Camera DummyCamera = null!;

    protected override void OnLate()
    {
        if (MainBase.ActiveCamera.Live() is Camera active)
        {
            DummyCamera.Node.Rotation = active.Node.Rotation;
            DummyCamera.Node.Position = active.Node.Position with { Z = 0 };
            Shader.SetGlobal(ViewMatrix, DummyCamera.View);
            if (LevelController.instance.Live() is { InitializeDone: true } level) level.BackgroundFollow();
        }
        ResLoad.instance.Live()?.LastLateUpdate();
    }
}
