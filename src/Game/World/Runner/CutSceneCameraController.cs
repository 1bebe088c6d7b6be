namespace Game;

/// <summary>
/// Frames the runner in a cut-scene with a camera of its own, before pictures that change. Its clip says when. Nothing begins it yet.
/// </summary>
public sealed partial class CutSceneCameraController : Component
{
    private const float SecondsToFollow = 2;

    public Node CutSceneCamera = null!;
    public VirtualCamera VirtualCamOne = null!;
    /// <summary>Frames the runner; its node is off until it takes its turn.</summary>
    public VirtualCamera VirtualCamTwo = null!;
    /// <summary>Nothing in the game reads it yet.</summary>
    public ClipPlayer? TimelineDirector;
    public MeshRenderer BGEffectRenderer = null!;
    public Texture[] BGImages = [];

    private Camera? cameraBefore;

    /// <summary>This scene's own copy.</summary>
    public Material BGEffectMat { get; private set; } = null!;
    public int BGImageIndex { get; private set; }

    private static Node RunnerNode => LevelController.instance!.MainCharacterController.MyTransform;

    protected override void OnCreate() => BGEffectMat = BGEffectRenderer.SharedMaterial = BGEffectRenderer.SharedMaterial!.Copy();

    protected override void OnStart() => Node.Active = false;

    public void ChangeCamera()
    {
        VirtualCamTwo.ScreenY = 1;
        VirtualCamTwo.Node.Active = true;
        Delay(nameof(CameraTwoFollow), SecondsToFollow);
        Film();
    }

    public void CameraTwoFollow()
    {
        VirtualCamTwo.Follow = RunnerNode;
        Film();
    }

    public void FlipCamera() => VirtualCamTwo.ScreenY = 0.2f;

    public void ChangeBGImage()
    {
        if (BGImages.Length == 0) return;
        BGImageIndex = (BGImageIndex + 1) % BGImages.Length;
        BGEffectMat.MainTexture = BGImages[BGImageIndex];
    }

    /// <summary>Ends the scene. Touches and the display go by the active camera: they get the one back that was there before.</summary>
    public void EndSuperHeroCutScene()
    {
        CancelDelay(nameof(CameraTwoFollow));
        if (cameraBefore != null) MainBase.ActiveCamera = cameraBefore;
        cameraBefore = null;
        Node.Active = VirtualCamTwo.Node.Active = false;
    }

    private void Film() => MainBase.ActiveCamera = CutSceneCamera.Get<Camera>();
}
