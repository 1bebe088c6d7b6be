namespace Game;

public sealed partial class CameraController
{
    /// <summary>
    /// Where the picture begins, as a part of the height of the runner's eyes. That leaves him the ground at his feet, and takes the
    /// coins and clouds out of his face that would hide the road.
    /// </summary>
    private const float NearestSeen = 0.6f;
    /// <summary>The runner's head with his hair, and what he runs in a frame.</summary>
    private const float HeadSize = 3;

    /// <summary>How the main camera begins its picture in the scene.</summary>
    private ClearMode sceneClear;
    private float sceneNear;
    private bool inRunnersHead;

    /// <summary>The picture begins with a colour while one sees through the runner's eyes, and otherwise as the scene has it.</summary>
    public void SetFirstPersonClear(bool on) => SetMainCameraClearFlags(on ? ClearMode.Color : sceneClear);

    /// <summary>Comes after the runner has moved, or the picture would tremble.</summary>
    private void FollowRunnersEyes()
    {
        bool sees = FirstPersonSkill.FirstPersonActive && (ActiveCamera == FirstPersonRunning || ActiveCamera == FirstPersonSliding);
        if ((sees || inRunnersHead) && LevelController.instance.Live()?.MainCharacterController.Live() is { } runner)
        {
            // The eyes are the model's, which does not leap with the body. But nobody looks out of the hole from which it comes up.
            Vector3 gap = runner.Model.Gap, feet = runner.MyTransform.Position + gap with { Y = MathF.Max(gap.Y, -1) };
            Vector3 eyes = ActiveCamera == FirstPersonSliding ? FirstPersonSlidingPos : FirstPersonRunningPos;
            // Both cameras are moved: while one takes over from the other, the picture lies between them.
            FirstPersonRunning.Node.Position = feet + FirstPersonRunningPos;
            FirstPersonSliding.Node.Position = feet + FirstPersonSlidingPos;
            HideRunner(Vector3.DistanceSquared(mainCamera.Node.Position, feet + eyes) < HeadSize * HeadSize
                && (rigBrain.TakesPart(FirstPersonRunning) || rigBrain.TakesPart(FirstPersonSliding)));
            if (inRunnersHead) mainCamera.Near = eyes.Y * NearestSeen;
        }
        else HideRunner(false);
    }

    /// <summary>
    /// Hides the runner from a camera in his head, which would see nothing but hair. On its way to him and back it still shows him.
    /// </summary>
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
