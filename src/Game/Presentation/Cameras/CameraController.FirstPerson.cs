namespace Game;

public sealed partial class CameraController
{
    /// <summary>
    /// Of the height of his eyes. It leaves him the ground at his feet, and takes the coins and clouds out of his face that would hide
    /// the road.
    /// </summary>
    private const float NearestSeen = 0.6f;
    /// <summary>With his hair, and what he runs in a frame.</summary>
    private const float HeadSize = 2;

    /// <summary>How the main camera begins its picture in the scene.</summary>
    private ClearMode sceneClear;
    private float sceneNear;
    private bool inRunnersHead;

    /// <summary>The picture begins with a colour while one sees through the runner's eyes, and otherwise as the scene has it.</summary>
    public void SetFirstPersonClear(bool on) => SetMainCameraClearFlags(on ? ClearMode.Color : sceneClear);

    /// <summary>After the runner has moved, or the picture would tremble.</summary>
    private void FollowRunnersEyes()
    {
        bool on = FirstPersonSkill.FirstPersonActive;
        if ((on || inRunnersHead) && LevelController.instance.Live()?.MainCharacterController.Live() is { } runner)
        {
            Vector3 eyes = ActiveCamera == FirstPersonSliding ? FirstPersonSlidingPos : FirstPersonRunningPos;
            Vector3 place = runner.MyTransform.Position + eyes;
            if (on && (ActiveCamera == FirstPersonRunning || ActiveCamera == FirstPersonSliding)) ActiveCamera.Node.Position = place;
            HideRunner(Vector3.DistanceSquared(mainCamera.Node.Position, place) < HeadSize * HeadSize);
            if (inRunnersHead) mainCamera.Near = eyes.Y * NearestSeen;
        }
        else HideRunner(false);
    }

    /// <summary>One would see nothing but his hair. On its way to him and back the camera still shows him.</summary>
    private void HideRunner(bool hidden)
    {
        if (hidden == inRunnersHead) return;
        inRunnersHead = hidden;
        if (hidden) RemoveLayerFromCullingMask(LayerIds.layer_MainCharacter);
        else
        {
            AddLayerToCullingMask(LayerIds.layer_MainCharacter);
            mainCamera.Near = sceneNear;
        }
    }
}
