/*
 * Gives callers a method without arguments for each view, which hands the matching camera field to
 * SetCameraActive, so that every such choice passes through one method. The menu views take their
 * camera from menuCameras instead of from the controller itself. The clear mode and layer methods
 * also serve the first-person view, through SetFirstPersonClear and HideRunner.
 */
namespace Game;

public sealed partial class CameraController
{
    public void SetCameraActive(VirtualCamera camera) => NotYet.Say();
    /// <summary>
    /// The field is read at each call, so a camera assigned later is the one passed on.
    /// </summary>
    public void ActivateMiddleCamera() => SetCameraActive(Middle);
    public void ActivateRightCamera() => SetCameraActive(Right);
    public void ActivateLeftCamera() => SetCameraActive(Left);
    public void ActivateLookUpCamera() => SetCameraActive(LookUp);
    public void ActivateLookDownCamera() => SetCameraActive(LookDown);
    public void ActivateLookAtDistanceCamera() => SetCameraActive(LookAtDistance);
    public void ActivateWallRunMiddleCamera() => SetCameraActive(WallRunMiddle);
    public void ActivateWallRunRightCamera() => SetCameraActive(WallRunRight);
    public void ActivateWallRunLeftCamera() => SetCameraActive(WallRunLeft);
    public void ActivateFirstPersonRunningCamera() => SetCameraActive(FirstPersonRunning);
    public void ActivateFirstPersonSlidingCamera() => SetCameraActive(FirstPersonSliding);
    public void ActivateSuperHeroLandingMiddleCamera() => SetCameraActive(SuperHeroLandingMiddle);
    public void ActivateSuperHeroLandingRightCamera() => SetCameraActive(SuperHeroLandingRight);
    public void ActivateSuperHeroLandingLeftCamera() => SetCameraActive(SuperHeroLandingLeft);
    /// <summary>
    /// This and the other menu views read a member of menuCameras before SetCameraActive runs, so
    /// menuCameras must be assigned by then, or the call throws.
    /// </summary>
    public void ActivateMainMenuCamera() => SetCameraActive(menuCameras.MainMenuCamera);
    public void ActivateMenuCharacterCamera() => SetCameraActive(menuCameras.MenuCharacterCamera);
    public void ActivateMenuMissionCompleteCamera() => SetCameraActive(menuCameras.MenuMissionCompleteCamera);
    public void ActivateMetaSurfaceCamera() => SetCameraActive(menuCameras.MetaSurface);
    public void ActivateMetaBasementCamera() => SetCameraActive(menuCameras.MetaBasement);
    public void ActivateMetaGeneratorCamera() => SetCameraActive(menuCameras.MetaGenerator);

    public void EnableMenuCameras() => NotYet.Say();
    public void DisableMenuCameras() => NotYet.Say();
    public void DisableAllCameras() => NotYet.Say();
    public void ShakeCamera(CameraShakeType type, float durationScale, float amplitudeScale) => NotYet.Say();
    public IEnumerator<Wait> LoadSignalSources() => NotYet.Routine();
    public void AddOffset(Vector3 offset, float seconds) => NotYet.Say();
    public float GetDefaultBlendDuration() => NotYet.Answer(0f);
    public float GetBlendDuration(VirtualCamera from, VirtualCamera to) => NotYet.Answer(0f);
    /// <summary>
    /// SetFirstPersonClear passes ClearMode.Color when it is switched on, and the scene's own
    /// sceneClear when off.
    /// </summary>
    public void SetMainCameraClearFlags(ClearMode mode) => NotYet.Say();
    public void AddLayerToCullingMask(int layer) => NotYet.Say();
    /// <summary>
    /// HideRunner calls this only when its hidden state changes, so for the runner's layer its
    /// removals and additions take turns.
    /// </summary>
    public void RemoveLayerFromCullingMask(int layer) => NotYet.Say();
    public void SetNewCullingMatrixSize(float size) => NotYet.Say();
    public void ResetCullingMatrix() => NotYet.Say();
}
