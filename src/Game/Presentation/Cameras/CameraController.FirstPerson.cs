namespace Game;

public sealed partial class CameraController
{
    /// <summary>How the main camera begins its picture in the scene.</summary>
    private ClearMode sceneClear;
    private bool inRunnersHead;

    /// <summary>The picture begins with a colour while one sees through the runner's eyes, and otherwise as the scene has it.</summary>
    public void SetFirstPersonClear(bool on) => SetMainCameraClearFlags(on ? ClearMode.Color : sceneClear);

    /// <summary>After the runner has moved, or the picture would tremble.</summary>
    private void FollowRunnersEyes()
    {
        bool runs = ActiveCamera == FirstPersonRunning, slides = ActiveCamera == FirstPersonSliding;
        MainCharacterController? runner = FirstPersonSkill.FirstPersonActive ? LevelController.instance.Live()?.MainCharacterController.Live() : null;
        HideRunner(runner != null && (runs || slides));
        if (runner == null) return;
        if (runs) FirstPersonRunning.Node.Position = runner.MyTransform.Position + FirstPersonRunningPos;
        else if (slides) FirstPersonSliding.Node.Position = runner.MyTransform.Position + FirstPersonSlidingPos;
    }

    /// <summary>One would see nothing but his hair. As soon as another camera takes over, he is there again.</summary>
    private void HideRunner(bool hidden)
    {
        if (hidden == inRunnersHead) return;
        inRunnersHead = hidden;
        if (hidden) RemoveLayerFromCullingMask(LayerIds.layer_MainCharacter);
        else AddLayerToCullingMask(LayerIds.layer_MainCharacter);
    }
}
