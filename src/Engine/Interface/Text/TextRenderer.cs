/*
 * Builds a text into a mesh once and draws it from there until something changes. Collect and
 * Measure both call Build while isBuilt is false, so whichever comes first does the work and the
 * other reuses the mesh and box. The setters go through Set, which only clears isBuilt, so several
 * changes in a row cost one build.
 */
namespace Engine;

/// <summary>Text that stands in the world around its node.</summary>
public abstract class TextRenderer : Renderer, IText
{
    /// <summary>Pixels for a unit: how near a camera comes is not known.</summary>
    private const float Density = 2;

    private readonly TextBlock block = new();
    private readonly UiMesh mesh = new();
    /// <summary>
    /// With Wraps off and SmallestSize left at 0, TextBlock.Set neither breaks lines by the room
    /// nor shrinks the letters, so Build can hand over an empty rectangle.
    /// </summary>
    private TextLook look = new() { Wraps = false };
    private Bounds box;
    private bool isBuilt;

    public string Text { get; set => Set(ref field, value); } = "";
    public Font? Font { get; set => Set(ref field, value); }
    public float FontSize { get => look.Size; set => Set(ref look.Size, value); }
    public TextAlign Align { get => look.Align; set => Set(ref look.Align, value); }
    public float EdgeWidth { get => look.EdgeWidth; set => Set(ref look.EdgeWidth, value); }
    public Color EdgeColor { get => look.EdgeColor; set => Set(ref look.EdgeColor, value); }
    public Color Color { get; set => Set(ref field, value); } = Color.White;

    /// <summary>Whether marks for colour, underlining and links are read.</summary>
    private protected abstract bool HasMarks { get; }

    public float Width(string text) => InterfaceTurns.Current.Measure(text, Font, HasMarks, FontSize);

    internal override void Collect(DrawList list, Vector3 center)
    {
        if (!isBuilt) Build();
        // The mesh is in units of the interface, InterfaceUnits of which make one unit of the
        // node, so it shrinks before the node places it; Build divides box likewise.
        Matrix4x4 world = Matrix4x4.CreateScale(1 / InterfaceUnits) * Node.ToWorld;
        for (int part = 0; part < mesh.PartCount; part++)
        {
            (int first, int count) = mesh.StretchOf(part);
            if (count > 0)
                list.Add(new DrawItem
                {
                    Mesh = mesh.Mesh, First = first, Count = count, World = world, Texture = mesh.TextureOf(part),
                    Material = SharedMaterial != null ? SharedMaterial : DrawnFrame.Current.Defaults.InterfaceInWorld,
                }, SortOrder, Node.Position);
        }
    }

    private void Build()
    {
        isBuilt = true;
        mesh.Clear(default, null);
        block.Read(Text, Font != null ? Font : InterfaceTurns.Current.MainFont, HasMarks);
        if (Color.A > 0) block.Build(mesh, default, look, Color, Density);
        Vector3 min = new(float.MaxValue), max = new(float.MinValue);
        foreach (StreamVertex corner in mesh.Mesh.Vertices)
        {
            min = Vector3.Min(min, corner.Position);
            max = Vector3.Max(max, corner.Position);
        }
        // Without corners min and max still hold their extreme starting values, as with a colour
        // whose alpha is 0.
        box = mesh.Mesh.VertexCount == 0 ? default : Bounds.Between(min / InterfaceUnits, max / InterfaceUnits);
    }

    private protected override Bounds Measure()
    {
        if (!isBuilt) Build();
        return box;
    }

    private protected override void Destroyed()
    {
        base.Destroyed();
        mesh.Mesh.RemoveNow();
    }

    private void Set<T>(ref T value, T to)
    {
        if (Replace(ref value, to)) isBuilt = false;
    }
}
