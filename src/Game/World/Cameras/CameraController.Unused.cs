// Nothing in the game calls these yet.
namespace Game;

public sealed partial class CameraController
{
    public void ActivateMenuCharacterCamera() => SetCameraActive(menuCameras.MenuCharacterCamera);

    /// <summary>What lies in a box around the camera is drawn, wherever the camera looks.</summary>
    public void SetNewCullingMatrixSize(float size) =>
        mainCamera.Culling = mainCamera.View * Matrix4x4.CreateTranslation(0, 0, -size / 2)
            * Matrix4x4.CreateOrthographicOffCenter(-size, size, -size, size, 0.001f, size);

    public void ResetCullingMatrix() => mainCamera.ResetCulling();
}
