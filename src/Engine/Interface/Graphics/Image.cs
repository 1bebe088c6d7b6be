/*
 * Turns a sprite or a plain colour into the mesh of a graphic, and tells the layout which size it
 * would like. A changed property asks the canvas to redraw; Graphic.BuildInto then calls Build,
 * which works out the rectangle, the texture part and the fill, and leaves sliced, tiled and round
 * shapes to Slice, Tile and Turn.
 */
namespace Engine;

/// <summary>A sprite, or a plain colour without one.</summary>
public partial class Image : Graphic
{
    public Sprite? Sprite
    {
        get;
        set
        {
            // The sprite decides the wished size too, so the layout must hear of it and not just
            // the canvas.
            if (Replace(ref field, value)) Resized();
        }
    }

    public ImageKind Kind { get; set => Set(ref field, value); }

    /// <summary>How much of a filled image shows; any number is taken into 0 to 1.</summary>
    public float Fill { get; set => Set(ref field, value); } = 1;

    public bool KeepAspect { get; set => Set(ref field, value); }

    protected override Texture? MainTexture => Sprite.Live()?.Texture;

    /// <summary>Makes the rectangle as large as the sprite.</summary>
    public void SetNativeSize()
    {
        if (Sprite != null) Area.Size = Sprite.Size;
    }

    internal override float Wish(UiRect rect, int axis)
    {
        if (Sprite == null) return -1;
        // A sliced sprite asks just for its borders, as its middle can stretch: 10 left and 12
        // right make 22.
        if (Kind != ImageKind.Sliced) return Sprite.Size[axis];
        return axis == 0 ? Sprite.Border.X + Sprite.Border.Z : Sprite.Border.Y + Sprite.Border.W;
    }

    protected override void Build(UiMesh mesh)
    {
        Rect rect = Area.Rect;
        if (rect.Width <= 0 || rect.Height <= 0) return;
        Rect uv = new(0, 0, 1, 1);
        if (Sprite != null)
        {
            uv = Sprite.Uv;
            if (KeepAspect && Kind is not (ImageKind.Sliced or ImageKind.Tiled)) rect = Fitted(rect, Sprite.Size);
        }
        // Math.Clamp lets a not-a-number through.
        float fill = Fill > 0 ? MathF.Min(Fill, 1) : 0;
        switch (Kind)
        {
            // A kind whose condition fails ends in the plain rectangle, such as a sliced image
            // without borders or a round one that is full.
            case ImageKind.Sliced when Sprite != null && Sprite.Border != Vector4.Zero: Slice(mesh, rect, uv, Sprite); break;
            case ImageKind.Tiled when Sprite.Live() is { Size: { X: > 0, Y: > 0 } }: Tile(mesh, rect, uv, Sprite!.Size); break;
            case ImageKind.FilledAcross:
                mesh.AddRect(rect with { Width = rect.Width * fill }, uv with { Width = uv.Width * fill }, Color);
                break;
            case ImageKind.FilledUp:
                mesh.AddRect(rect with { Height = rect.Height * fill }, uv with { Height = uv.Height * fill }, Color);
                break;
            case ImageKind.FilledRound when fill < 1: Turn(mesh, rect, uv, fill); break;
            default: mesh.AddRect(rect, uv, Color); break;
        }
    }

    private static Rect Fitted(Rect rect, Vector2 size)
    {
        if (size.X <= 0 || size.Y <= 0) return rect;
        // The smaller ratio fits both sides: 50 by 50 in 200 by 100 is scaled by 2 to 100 by 100
        // and centred.
        float scale = MathF.Min(rect.Width / size.X, rect.Height / size.Y);
        size *= scale;
        return new Rect(rect.Center.X - size.X / 2, rect.Center.Y - size.Y / 2, size.X, size.Y);
    }
}
