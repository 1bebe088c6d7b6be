// Nothing in the game calls these yet.
namespace Game;

public sealed partial class CutSceneCameraController
{
    public void ActivateSuperHeroCutScene()
    {
        // A repeated call while the second camera is on would otherwise store the cut-scene's own
        // camera as the one to give back.
        if (VirtualCamTwo.Node.ActiveInTree) return;
        VirtualCamOne.Follow = VirtualCamTwo.Follow = RunnerNode;
        cameraBefore = MainBase.ActiveCamera;
        if (cameraBefore != null) VirtualCamTwo.Node.Position = cameraBefore.Node.Position + new Vector3(0, 30, -5);
        Node.Active = true;
    }
}
