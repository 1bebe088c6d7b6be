namespace Game;

/// <summary>Chooses the camera that shows the game.</summary>
/// <remarks>
/// Operations: makes one camera active, and sets what the main camera shows.<br/>
/// Shake: shakes the picture, and moves it out and back.<br/>
/// FirstPerson: the view through the runner's eyes.
/// </remarks>
[Order(late: 200)]
public sealed partial class CameraController : Component
{
    public static CameraController? instance { get; private set; }

    public Camera mainCamera = null!;
    public TargetFollower? runningCameraDolly;
    public MenuCameras menuCameras = null!;
    public VirtualCamera Middle = null!;
    public VirtualCamera Right = null!;
    public VirtualCamera Left = null!;
    public VirtualCamera LookUp = null!;
    public VirtualCamera LookDown = null!;
    public VirtualCamera LookAtDistance = null!;
    public VirtualCamera WallRunMiddle = null!;
    public VirtualCamera WallRunRight = null!;
    public VirtualCamera WallRunLeft = null!;
    public VirtualCamera FirstPersonRunning = null!;
    public VirtualCamera FirstPersonSliding = null!;
    public VirtualCamera SuperHeroLandingMiddle = null!;
    public VirtualCamera SuperHeroLandingRight = null!;
    public VirtualCamera SuperHeroLandingLeft = null!;
    public BlendTable cutAllBlends = null!;
    public BlendTable defaultCustomBlends = null!;
    public Node runBackground = null!;
    public Node spaceBackground = null!;
    public TransformLerp earthPreparationLerp = null!;
    public TransformLerp spacePreparationLerp = null!;
    public TransformLerp earthMovementLerp = null!;
    public int lowPrio = int.MinValue;
    public int highPrio = int.MaxValue;
    /// <summary>Seconds added to each shake.</summary>
    public float sustainTime = 0.1f;
    public float amplitudeGain = 1;

    /// <summary>The one made active last.</summary>
    public VirtualCamera? ActiveCamera { get; private set; }
    public VirtualCamera? PrevCamera { get; private set; }
    /// <summary>The rig beside the main camera.</summary>
    public CameraRig rigBrain { get; private set; } = null!;
    // Where the eyes are, seen from the runner.
    public Vector3 FirstPersonRunningPos { get; private set; }
    public Vector3 FirstPersonSlidingPos { get; private set; }
    /// <summary>The background's material as it was made; each run draws with a copy.</summary>
    public Material? mainCamOriginalBgMat { get; private set; }

    private VirtualCamera[] runCameras = [];
    private float narrowestView;

    protected override void OnCreate()
    {
        instance = this;
        rigBrain = Node.Child(0).Get<CameraRig>()!;
        (sceneClear, sceneNear) = (mainCamera.Clear, mainCamera.Near);
        narrowestView = Middle.FieldOfView;
        FirstPersonRunningPos = FirstPersonRunning.Node.Position;
        FirstPersonSlidingPos = FirstPersonSliding.Node.Position;
        mainCamOriginalBgMat = runBackground.Child(0).Get<MeshRenderer>()!.SharedMaterial;
        runCameras = [Middle, Right, Left, LookUp, LookDown, LookAtDistance, WallRunMiddle, WallRunRight, WallRunLeft,
            FirstPersonRunning, FirstPersonSliding, SuperHeroLandingMiddle, SuperHeroLandingRight, SuperHeroLandingLeft];
        DisableAllCameras();
    }

    protected override void OnLate()
    {
        FollowRunnersEyes();
        // A camera that has left the picture is switched off.
        if (PrevCamera != null && PrevCamera.Node.Active && !IsLaneCamera(PrevCamera) && PrevCamera != ActiveCamera
            && !rigBrain.TakesPart(PrevCamera)) PrevCamera.Node.Active = false;
    }
}
