using Game;

namespace Desktop;

/// <summary>One picture of a sheet.</summary>
internal abstract class SheetCell(string name)
{
    /// <summary>In pixels, as it is drawn; the sheet may show it smaller.</summary>
    public int Width { get; protected init; } = 400;
    public int Height { get; protected init; } = 400;

    /// <summary>How large it stands on the sheet.</summary>
    public float Part { get; init; } = 1;

    /// <summary>Stands first in a row of its own.</summary>
    public bool BeginsRow { get; protected init; }

    /// <summary>How long it plays before the picture is taken.</summary>
    public float Seconds { get; protected init; }

    /// <summary>Seen in a mirror on the ground: what is farther off stands lower.</summary>
    public bool UpsideDown { get; protected init; }

    public string Label { get; protected set; } = name;

    /// <summary>Puts everything that is to be seen below the node, camera and light included.</summary>
    public abstract void Build(Node root);

    /// <summary>Whatever can only be said or done when the content has taken its pose.</summary>
    public virtual void Finish() { }

    protected static string Text(FormattableString text) => FormattableString.Invariant(text);

    /// <summary>
    /// A copy below a node. The template loses the game's components before: they would look for managers that a sheet lacks.
    /// </summary>
    public static Node Place(Node template, Node parent, Vector3 at = default)
    {
        List<Component> components = [];
        template.GetAllBelow(components, inactive: true);
        foreach (Component component in components)
        {
            if (component is LocalizationUIElement text) text.refresh(force: true);
            if (component.GetType().Assembly != typeof(Node).Assembly && component is not (Renderer or Graphic)) component.RemoveNow();
        }
        Node copy = template.Copy(parent);
        copy.LocalPosition = at;
        return copy;
    }

    protected static Camera AddCamera(Node root, Color background)
    {
        Camera camera = new Node("Camera", root).Add<Camera>();
        camera.Background = background;
        return camera;
    }

    /// <summary>The light of a run, in clear air.</summary>
    protected static void AddLight(Node root)
    {
        Shader.SetGlobal(Shader.Id("_ConstantVCurveStrength"), 0f);
        Shader.SetGlobal(Shader.Id("_FogDensity"), 0f);
        if (ContentStore.Current.Load("scenes/Level.scene", typeof(SceneAsset)) is not SceneAsset level) return;
        (Scenes.Ambient, Scenes.AmbientIntensity) = (level.Ambient, level.AmbientIntensity);
        if (level.Root.Child("Light").Live() is Node light) light.Copy(root);
    }
}
