namespace Game;

/// <summary>The menu's view, with the light that its characters stand in.</summary>
public sealed class MainMenuCamera : Component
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

    protected override void OnStart()
    {
        // The cameras' dollies are where the last run ended.
        for (int i = 0; i < 2; i++) Main.instance!.Node.Child(i).Position = Vector3.Zero;
        (MainMenuLightDir, MainMenuLightColor, MainMenuAmbient) = LevelController.LightingFrom(MainMenuDirectionalLight);
        // The characters were made before the light was known.
        foreach (MainCharacterController character in MenuCharacterController.charModels ?? []) character.SetLightingValuesMenu();
    }

    // Nothing in the game reads this yet, nor sets it.
    public bool OrthoCamera { get; private set; }
}
