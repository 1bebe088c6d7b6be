/*
 * Keeps the game's cameras, their settings and the state that the first-person view shares.
 * FollowRunnersEyes reads ActiveCamera to choose between the two eye offsets, moves that virtual
 * camera to the runner's eyes, and hides the runner once mainCamera is close. Others reach the
 * controller through instance, which OnCreate sets.
 */
namespace Game;

/// <summary>Chooses the camera that shows the game.</summary>
public sealed partial class CameraController : Component
{
    public static CameraController? instance { get; private set; }

    /// <summary>
    /// Its own distance to the eyes, not that of ActiveCamera, decides when the runner is hidden:
    /// below 2 units.
    /// </summary>
    public Camera mainCamera = null!;
    public TargetFollower runningCameraDolly = null!;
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

    /// <summary>
    /// Compared by reference with FirstPersonRunning and FirstPersonSliding; only these two are
    /// moved to the eyes.
    /// </summary>
    public VirtualCamera? ActiveCamera { get; set; }
    public VirtualCamera? PrevCamera { get; set; }
    public CameraRig rigBrain { get; set; } = null!;
    /// <summary>
    /// An offset from the runner's position, not a place in the world. Its Y also sets the near
    /// plane while he is hidden: 1.5 gives 0.6 * 1.5 = 0.9.
    /// </summary>
    public Vector3 FirstPersonRunningPos { get; set; }
    public Vector3 FirstPersonSlidingPos { get; set; }
    public Material? mainCamOriginalBgMat { get; set; }

    protected override void OnCreate() => instance = this;
}
