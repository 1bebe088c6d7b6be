namespace Game;

/// <summary>The cameras of the menu and the meta area.</summary>
public sealed class MenuCameras : Component
{
    public VirtualCamera MainMenuCamera = null!;
    public VirtualCamera MenuCharacterCamera = null!;
    public VirtualCamera MenuMissionCompleteCamera = null!;
    public VirtualCamera MetaSurface = null!;
    public VirtualCamera MetaBasement = null!;
    public VirtualCamera MetaGenerator = null!;

    /// <summary>Takes the priority from all but the camera of a completed mission.</summary>
    public void ResetPriority() => MainMenuCamera.Priority = MenuCharacterCamera.Priority = MetaSurface.Priority =
        MetaBasement.Priority = MetaGenerator.Priority = CameraController.instance!.lowPrio;
}
