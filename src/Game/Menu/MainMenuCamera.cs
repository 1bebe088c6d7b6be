namespace Game;

/// <summary>The menu's view, with the light that its characters stand in.</summary>
public sealed partial class MainMenuCamera : Component
{
    public static MainMenuCamera? instance { get; private set; }

    public MenuCharController MenuCharacterController = null!;
    /// <summary>The building before which the front character stands.</summary>
    public Node VambrelBase = null!;
    public float VambrelBaseZDepth;
    public Node MainMenuDirectionalLight = null!;

    public static Vector4 MainMenuLightDir { get; set; }
    public static Color MainMenuLightColor { get; set; }
    public static Color MainMenuAmbient { get; set; }
    /// <summary>Where the building ends.</summary>
    public static float VambrelBaseWorldPosFarZ { get; set; }
    public bool OrthoCamera { get; private set; }

    public void ShowMenuCharacter(bool show)
    {
        CameraController cameras = CameraController.instance!;
        cameras.ActivateMainMenuCamera();
        // The latest among equals is the one that is seen.
        VirtualCamera camera = cameras.menuCameras.MainMenuCamera;
        camera.Enabled = false;
        camera.Enabled = true;
        MainBase.ActiveCamera = cameras.mainCamera;
        MenuCharacterController.LoadMenuCharacter();
        MenuCharacterController.Node.Active = show;
    }

    protected override void OnCreate()
    {
        instance = this;
        VambrelBaseWorldPosFarZ = VambrelBaseZDepth;
    }

    /// <summary>Characters take the menu's light with them into the run, and lose it on their way out.</summary>
    protected override void OnStart()
    {
        // The dollies of the run's cameras.
        Node main = Main.instance!.Node;
        main.Child(0).Position = main.Child(1).Position = Vector3.Zero;
        DirectionalLight light = MainMenuDirectionalLight.Get<DirectionalLight>()!;
        MainMenuLightDir = new Vector4(MainMenuDirectionalLight.Forward, 0);
        MainMenuLightColor = light.Color * light.Intensity;
        MainMenuAmbient = Scenes.Ambient * Scenes.AmbientIntensity;
        LayerIds.PlayerTransform.Live()?.Get<MainCharacterController>().Live()?.SetLightingValuesMenu();
    }
}
