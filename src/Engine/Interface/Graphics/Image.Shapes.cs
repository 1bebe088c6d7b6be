/*
 * Builds the sliced, tiled and round-filled shapes that Image.Build chooses between, in the node's
 * own units. Slice lays a grid of sixteen shared corners, Tile adds separate rectangles, and Turn
 * fans triangles out from the centre to points that OnEdge finds. They add to a mesh that
 * BuildInto has cleared before.
 */
namespace Engine;

public partial class Image
{
    /// <summary>More tiles than this are stretched instead: a tiny picture over a large rectangle.</summary>
    private const int MostTiles = 1024;

    /// <summary>Nine parts, of which the corners keep their size as long as there is room.</summary>
    private void Slice(UiMesh mesh, Rect rect, Rect uv, Sprite sprite)
    {
        Vector4 border = sprite.Border;
        // Borders wider than the rectangle shrink in proportion: 20 and 20 in a width of 30 give
        // 0.75, so 15 each, and the empty middle column is skipped below.
        float across = MathF.Min(1, rect.Width / MathF.Max(border.X + border.Z, 1e-6f));
        float up = MathF.Min(1, rect.Height / MathF.Max(border.Y + border.W, 1e-6f));
        ReadOnlySpan<float> x = [rect.X, rect.X + border.X * across, rect.X + rect.Width - border.Z * across, rect.X + rect.Width];
        ReadOnlySpan<float> y = [rect.Y, rect.Y + border.Y * up, rect.Y + rect.Height - border.W * up, rect.Y + rect.Height];
        // Texture coordinates per sprite unit; they use the borders unshrunk, so a squeezed corner
        // still shows its whole picture.
        Vector2 unit = uv.Size / Vector2.Max(sprite.Size, new Vector2(1e-6f));
        ReadOnlySpan<float> u = [uv.X, uv.X + border.X * unit.X, uv.X + uv.Width - border.Z * unit.X, uv.X + uv.Width];
        ReadOnlySpan<float> v = [uv.Y, uv.Y + border.Y * unit.Y, uv.Y + uv.Height - border.W * unit.Y, uv.Y + uv.Height];

        Color32 tint = Color;
        int first = mesh.Mesh.VertexCount;
        for (int row = 0; row < 4; row++)
            for (int column = 0; column < 4; column++) mesh.Add(x[column], y[row], u[column], v[row], tint);
        for (int row = 0; row < 3; row++)
            for (int column = 0; column < 3; column++)
            {
                if (x[column + 1] <= x[column] || y[row + 1] <= y[row]) continue;
                // Corners were added four to a row, so 4 more is the same column in the next row.
                int corner = first + row * 4 + column;
                mesh.Mesh.AddTriangle(corner, corner + 4, corner + 5);
                mesh.Mesh.AddTriangle(corner, corner + 5, corner + 1);
            }
    }

    /// <summary>
    /// Needs a size above zero on both axes, which Build checks, or the loops would not advance.
    /// </summary>
    private void Tile(UiMesh mesh, Rect rect, Rect uv, Vector2 size)
    {
        if (rect.Width / size.X * (rect.Height / size.Y) > MostTiles)
        {
            mesh.AddRect(rect, uv, Color);
            return;
        }
        for (float y = 0; y < rect.Height; y += size.Y)
            for (float x = 0; x < rect.Width; x += size.X)
            {
                // The last tile is cut, not squashed: a width of 250 with tiles of 100 ends in one
                // 50 wide that shows half the picture.
                Vector2 shown = Vector2.Min(size, new Vector2(rect.Width - x, rect.Height - y)), part = shown / size;
                mesh.AddRect(new Rect(rect.X + x, rect.Y + y, shown.X, shown.Y),
                    new Rect(uv.X, uv.Y, uv.Width * part.X, uv.Height * part.Y), Color);
            }
    }

    /// <summary>Clockwise from the top.</summary>
    private void Turn(UiMesh mesh, Rect rect, Rect uv, float fill)
    {
        if (fill <= 0) return;
        Color32 tint = Color;
        int center = mesh.Add(rect.Center.X, rect.Center.Y, uv.Center.X, uv.Center.Y, tint);
        // A fill of 0.3 takes edge points at 0, 0.125 and 0.3, which makes two triangles.
        int last = OnEdge(mesh, rect, uv, 0, tint);
        // The corners lie at every odd eighth of the way around.
        for (float at = 0.125f; at < fill; at += 0.25f) last = Next(at);
        Next(fill);

        int Next(float at)
        {
            int next = OnEdge(mesh, rect, uv, at, tint);
            mesh.Mesh.AddTriangle(center, last, next);
            return next;
        }
    }

    private static int OnEdge(UiMesh mesh, Rect rect, Rect uv, float turn, Color32 tint)
    {
        (float x, float y) = MathF.SinCos(turn * MathF.Tau);
        // Dividing by the longer part pushes the circle out to a square, then scaled to 0 to 1: a
        // turn of 0.125 lands on (1, 1), 0.25 on (1, 0.5).
        Vector2 at = new Vector2(x, y) / MathF.Max(MathF.Abs(x), MathF.Abs(y)) * 0.5f + new Vector2(0.5f);
        return mesh.Add(rect.X + at.X * rect.Width, rect.Y + at.Y * rect.Height, uv.X + at.X * uv.Width, uv.Y + at.Y * uv.Height, tint);
    }
}
