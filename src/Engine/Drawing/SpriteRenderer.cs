/*
 * Draws a sprite as a quad centred on its node. Collect refills the quad only when the sprite or
 * its colour differs from what was last built, and Measure uses the same half size, so bounds and
 * picture agree.
 */
namespace Engine;

/// <summary>Shows a sprite in the world.</summary>
public sealed class SpriteRenderer : Renderer
{
    private readonly StreamMesh quad = new();
    private Sprite? built;
    private Color32 builtColor;

    public Sprite? Sprite { get; set; }
    public Color Color { get; set; } = Color.White;

    internal override void Collect(DrawList list, Vector3 center)
    {
        if (Sprite == null) return;
        Material material = SharedMaterial != null ? SharedMaterial : DrawnFrame.Current.Defaults.Sprite;
        Color32 color = Color;
        // Comparing references is enough, because a sprite's size and texture area are fixed once
        // it is made.
        if (!ReferenceEquals(built, Sprite) || builtColor != color) Build(Sprite, color);
        DrawItem item = new() { Mesh = quad, Material = material, Texture = Sprite.Texture, World = Node.ToWorld };
        list.Add(item, SortOrder, center);
    }

    private protected override Bounds Measure() =>
        Sprite == null ? default : new Bounds(Vector3.Zero, new Vector3(Sprite.Size / InterfaceUnits / 2, 0));

    private protected override void Destroyed()
    {
        base.Destroyed();
        quad.RemoveNow();
    }

    private void Build(Sprite sprite, Color32 color)
    {
        (built, builtColor) = (sprite, color);
        Vector2 half = sprite.Size / InterfaceUnits / 2;
        Rect uv = sprite.Uv;
        // Clearing first makes the new corners 0 to 3, which AddQuad(0) counts on; they must
        // follow round the edge, as it cuts from corner 0 to 2.
        quad.Clear();
        Corner(-half.X, -half.Y, uv.Min);
        Corner(-half.X, half.Y, new Vector2(uv.X, uv.Max.Y));
        Corner(half.X, half.Y, uv.Max);
        Corner(half.X, -half.Y, new Vector2(uv.Max.X, uv.Y));
        quad.AddQuad(0);

        void Corner(float x, float y, Vector2 place) =>
            quad.Add(new StreamVertex { Position = new Vector3(x, y, 0), Uv = place, Color = color });
    }
}
