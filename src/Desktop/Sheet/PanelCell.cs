/*
 * Shows an interface template either as it is, when it brings its own Canvas, or in the middle of
 * a Canvas made for it. Build chooses between the two and sets part just for the second, which
 * tells Finish whether to add the size and enlarge the panel.
 */
namespace Desktop;

/// <summary>A panel as it fills the picture, or a part of one on a plain ground.</summary>
internal sealed class PanelCell : SheetCell
{
    private readonly Node template;
    private UiRect? part;

    public PanelCell(string name, Node template) : base(name)
    {
        this.template = template;
        (Width, Height, Part) = IsWhole ? (720, 1280, 0.54f) : (258, 258, 1);
    }

    private bool IsWhole => template.Get<Canvas>() != null;

    public override void Build(Node root)
    {
        AddCamera(root, Color.Parse("#A9C4CC"));
        Node parent = root;
        if (!IsWhole)
        {
            parent = new Node("Canvas", root);
            parent.Add<UiRect>();
            parent.Add<Canvas>();
        }
        Node panel = Place(template, parent);
        panel.Active = true;
        if (IsWhole)
        {
            // Open, without its way there.
            panel.GetBelow<Animator>().Live()?.SetInt("PanelAnimation", 0);
            return;
        }
        part = panel.Get<UiRect>()!;
        part.AnchorMin = part.AnchorMax = part.Pivot = new Vector2(0.5f);
        part.AnchoredPosition = Vector2.Zero;
    }

    public override void Finish()
    {
        if (part == null) return;
        Vector2 size = part.Size;
        Label += Text($"  {size.X:0} × {size.Y:0}");
        // Small parts grow at most four times, others until the longer side takes 1150: 200 × 100
        // gets 4, 500 × 300 gets 2.3.
        part.Node.LocalScale = new Vector3(MathF.Min(4, 1150 / MathF.Max(size.X, size.Y)));
    }
}
