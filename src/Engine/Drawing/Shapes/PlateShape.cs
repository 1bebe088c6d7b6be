/*
 * Gives a flat outline in x and y a thickness along z, centred on 0. Build lofts two rings for
 * sharp edges, or four for bevelled ones, where Shrink makes the smaller rings at front and back.
 * Without depth it is a single face.
 */
namespace Engine;

internal sealed class PlateShape : Shape
{
    public Vector2[] Outline = [];
    public float Depth = 0.1f;
    public float Bevel;

    /// <summary>Without depth only the front is drawn.</summary>
    public override bool IsFlat => Depth == 0;

    public override bool Read(string key, Doc value)
    {
        switch (key)
        {
            case "plate": Outline = ShapeValues.Points2(value); break;
            case "depth": Depth = value.AsFloat(); break;
            case "bevel": Bevel = value.AsFloat(); break;
            default: return false;
        }
        return true;
    }

    protected override void Build(Skin skin)
    {
        if (IsFlat)
        {
            // A positive area means counterclockwise; reversed, the face's normal points to −z.
            skin.Face(Ring(Area(Outline) > 0 ? [.. Outline.Reverse()] : Outline, 0));
            return;
        }
        // The limit keeps the two full-sized rings apart: a depth of 0.1 allows 0.0495, which
        // leaves them at z -0.0005 and 0.0005.
        float half = Depth / 2, bevel = Math.Clamp(Bevel, 0, half * 0.99f);
        if (bevel == 0) skin.Loft([Ring(Outline, -half), Ring(Outline, half)]);
        else
        {
            Vector2[] inner = Shrink(Outline, bevel);
            skin.Loft([Ring(inner, -half), Ring(Outline, bevel - half), Ring(Outline, half - bevel), Ring(inner, half)]);
        }

        int[] Ring(Vector2[] outline, float z) => [.. outline.Select(point => skin.Add(new Vector3(point, z)))];
    }

    /// <summary>Moves every side of the outline inwards by as much.</summary>
    private static Vector2[] Shrink(Vector2[] outline, float by)
    {
        float area = Area(outline);
        Vector2[] inner = new Vector2[outline.Length];
        for (int i = 0; i < outline.Length; i++)
        {
            Vector2 before = Inwards(outline[(i + outline.Length - 1) % outline.Length], outline[i]);
            Vector2 after = Inwards(outline[i], outline[(i + 1) % outline.Length]);
            // Sharp tips would draw back much farther than their sides do.
            float reach = MathF.Max(1 + Vector2.Dot(before, after), 0.25f);
            // At a square corner the dot product is 0, so shrinking by 0.1 takes (0, 0) to (0.1,
            // 0.1). Where the lower limit of reach applies, the sides move less than asked.
            inner[i] = outline[i] + (before + after) * (by / reach);
        }
        return inner;

        Vector2 Inwards(Vector2 from, Vector2 to)
        {
            Vector2 way = Vector2.Normalize(to - from);
            // The left-hand normal points inwards on a counterclockwise outline; the sign of the
            // area turns it for a clockwise one.
            return new Vector2(-way.Y, way.X) * MathF.Sign(area);
        }
    }

    /// <summary>
    /// Gives twice the signed area, 2 for a counterclockwise unit square; callers use only the
    /// sign.
    /// </summary>
    private static float Area(Vector2[] outline)
    {
        float area = 0;
        for (int i = 0; i < outline.Length; i++) area += Cross(outline[i], outline[(i + 1) % outline.Length]);
        return area;
    }

    private static float Cross(Vector2 a, Vector2 b) => a.X * b.Y - a.Y * b.X;
}
