/*
 * Shows one template from a chosen angle, with the camera as far off as its size asks for. Build
 * fixes the camera's direction; Finish, which runs after the frames, measures the model, extends
 * the label and calls Aim.
 */
namespace Desktop;

/// <summary>A template from the front left, as large as fits, with its triangles and size.</summary>
internal class ModelCell : SheetCell
{
    private const float FieldOfView = 28;

    private readonly Vector2 angles;
    private Camera camera = null!;

    public ModelCell(string name, Node template, int size, Vector2 angles) : base(name)
    {
        (Template, this.angles) = (template, angles);
        Width = Height = size;
    }

    protected Node Template { get; }
    protected Node Model { get; private set; } = null!;

    public override void Build(Node root)
    {
        AddLight(root);
        camera = AddCamera(root, Color.Parse("#D9E6EA"));
        camera.FieldOfView = FieldOfView;
        camera.Node.Rotation = MathX.FromEuler(new Vector3(angles.Y, angles.X, 0));
        Model = Place(Template, root);
        Model.Active = true;
    }

    public override void Finish()
    {
        (Bounds box, int triangles) = ModelSize.Of(Model);
        Label = Text($"{Label}  {triangles} tri  {box.Size.X:0.0} × {box.Size.Y:0.0} × {box.Size.Z:0.0}");
        Aim(box);
    }

    /// <summary>
    /// A ball of radius r fills the view at r / sin(half the angle), and 0.97 goes slightly closer:
    /// half a diagonal of 1 gives about 4. The minimum of 0.1 keeps the distance above zero for a
    /// flat point. Build must have turned the camera before, as Forward is used.
    /// </summary>
    protected void Aim(Bounds box)
    {
        float distance = MathF.Max(box.Extents.Length(), 0.1f) * 0.97f / MathF.Sin(FieldOfView / 2 * MathX.DegToRad);
        camera.Node.Position = box.Center - camera.Node.Forward * distance;
        (camera.Near, camera.Far) = (distance * 0.05f, distance * 4);
    }
}
