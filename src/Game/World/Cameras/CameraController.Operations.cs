/*
 * Switches between virtual cameras by priority and sets what the main camera draws. The Activate
 * methods lead to SetCameraActive, which lowers the old camera, raises the new one and remembers
 * both in PrevCamera and ActiveCamera. The old camera stays on so that the rig can blend away from
 * it; OnLate switches it off once it has left the picture. Lane cameras are exempt from being
 * switched off.
 */
namespace Game;

public sealed partial class CameraController
{
    /// <summary>Gives the camera the highest priority; the rig blends over to it.</summary>
    public void SetCameraActive(VirtualCamera camera)
    {
        // Without this return the camera would become its own PrevCamera, and the one it is
        // blending from would be forgotten.
        if (camera == ActiveCamera)
        {
            GameLog.Write(this, GameLogLevel.DLevel2, $"Tried to set same camera active twice {camera.Name}");
            return;
        }
        if (ActiveCamera != null)
        {
            // A third camera may come before the first has left the picture. From A to B to C, A
            // is switched off here and B becomes PrevCamera.
            if (PrevCamera != null && PrevCamera != ActiveCamera && !IsLaneCamera(PrevCamera)) PrevCamera.Node.Active = false;
            PrevCamera = ActiveCamera;
            PrevCamera.Priority = lowPrio;
        }
        // Must follow the switching off above: going from A to B and back to A, that step has just
        // turned A off.
        camera.Node.Active = true;
        camera.Priority = highPrio;
        ActiveCamera = camera;
        GameLog.Write(this, GameLogLevel.DLevel2, $"Setting camera active: {camera.Name}");
    }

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
    /// The menu shortcuts switch on the camera's own node, not menuCameras.Node, which
    /// EnableMenuCameras handles.
    /// </summary>
    public void ActivateMainMenuCamera() => SetCameraActive(menuCameras.MainMenuCamera);
    public void ActivateMenuMissionCompleteCamera() => SetCameraActive(menuCameras.MenuMissionCompleteCamera);
    public void ActivateMetaSurfaceCamera() => SetCameraActive(menuCameras.MetaSurface);
    public void ActivateMetaBasementCamera() => SetCameraActive(menuCameras.MetaBasement);
    public void ActivateMetaGeneratorCamera() => SetCameraActive(menuCameras.MetaGenerator);

    /// <summary>The faster the run, the wider the view: from 0 for the slowest to 1.</summary>
    public void OpenView(float speed)
    {
        const float degrees = 6, degreesASecond = 3;
        // Call it each frame, as one call moves the view by only 3 degrees times the frame's time.
        // From speed 0 to 1 the goal shifts by 6 degrees, which takes two seconds. Middle is the
        // measure, and the other lanes get its value, so changing lanes does not jump.
        Middle.FieldOfView = Left.FieldOfView = Right.FieldOfView =
            MathX.MoveTowards(Middle.FieldOfView, narrowestView + degrees * speed, degreesASecond * Time.Delta);
    }

    public void EnableMenuCameras() => menuCameras.Node.Active = true;
    public void DisableMenuCameras() => menuCameras.Node.Active = false;

    /// <summary>Only the three lanes' cameras stay on.</summary>
    public void DisableAllCameras()
    {
        foreach (VirtualCamera camera in runCameras)
        {
            camera.Priority = lowPrio;
            if (!IsLaneCamera(camera)) camera.Node.Active = false;
        }
        // ResetPriority reads CameraController.instance, so OnCreate must set that before it calls
        // DisableAllCameras.
        if (menuCameras.Node.Active) menuCameras.ResetPriority();
        DisableMenuCameras();
    }

    private bool IsLaneCamera(VirtualCamera camera) => camera == Left || camera == Right || camera == Middle;

    /// <summary>In seconds.</summary>
    public float GetDefaultBlendDuration() => rigBrain.DefaultBlend.Seconds;
    /// <summary>
    /// Finds the blend by the cameras' names, in the order from and to.
    /// </summary>
    public float GetBlendDuration(VirtualCamera from, VirtualCamera to) => rigBrain.BlendBetween(from.Name, to.Name).Seconds;

    /// <summary>The picture begins so far before the camera; with 0 as the scene has it.</summary>
    public void LeaveOut(float distance) => mainCamera.Near = MathF.Max(distance, sceneNear);

    /// <summary>
    /// Leaves sceneClear as it was, so SetFirstPersonClear(false) can bring the scene's mode back.
    /// </summary>
    public void SetMainCameraClearFlags(ClearMode mode) => mainCamera.Clear = mode;
    /// <summary>
    /// Takes the index of a layer, not a mask: 3 sets the bit 8 and keeps the others.
    /// </summary>
    public void AddLayerToCullingMask(int layer) => mainCamera.Mask |= 1 << layer;
    public void RemoveLayerFromCullingMask(int layer) => mainCamera.Mask &= ~(1 << layer);
}
