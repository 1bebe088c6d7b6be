namespace Game;

public sealed partial class CameraController
{
    /// <summary>How the main camera begins its picture in the scene.</summary>
    private ClearMode sceneClear;

    /// <summary>The runner himself would be in the way: his head is around the camera.</summary>
    public void SeeThroughRunner(bool on)
    {
        if (on)
        {
            ActivateFirstPersonRunningCamera();
            RemoveLayerFromCullingMask(LayerIds.layer_MainCharacter);
        }
        else AddLayerToCullingMask(LayerIds.layer_MainCharacter);
        SetMainCameraClearFlags(on ? ClearMode.Color : sceneClear);
    }

    /// <summary>After the runner has moved, or the picture would tremble.</summary>
    private void FollowRunnersEyes()
    {
        if (!FirstPersonSkill.FirstPersonActive || LevelController.instance.Live()?.MainCharacterController.Live() is not { } runner) return;
        if (ActiveCamera == FirstPersonRunning) FirstPersonRunning.Node.Position = runner.MyTransform.Position + FirstPersonRunningPos;
        else if (ActiveCamera == FirstPersonSliding) FirstPersonSliding.Node.Position = runner.MyTransform.Position + FirstPersonSlidingPos;
    }
}
