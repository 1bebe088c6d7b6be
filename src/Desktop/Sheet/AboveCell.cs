namespace Desktop;

/// <summary>A block from above, its rows in the order of its map.</summary>
internal sealed class AboveCell : SheetCell
{
    /// <summary>Of the camera, above all that stands on a road.</summary>
    public const float CameraHeight = 40;

    private const int PixelsPerUnit = 12, Across = 15;

    private readonly float length;
    private readonly Action<Node> build;

    public AboveCell(float length, Action<Node> build) : base(Text($"{length} units"))
    {
        (this.length, this.build) = (length, build);
        (Width, Height) = (Across * PixelsPerUnit, (int)(length * PixelsPerUnit));
        UpsideDown = true;
    }

    public override void Build(Node root)
    {
        AddLight(root);
        Camera camera = AddCamera(root, Color.Parse("#1E2440"));
        (camera.Orthographic, camera.OrthographicSize) = (true, length / 2);
        camera.Node.Position = new Vector3(0, CameraHeight, length / 2);
        camera.Node.Rotation = MathX.FromEuler(new Vector3(90, 0, 0));
        build(new Node("Road", root));
    }
}
