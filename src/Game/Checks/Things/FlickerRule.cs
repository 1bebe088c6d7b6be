/*
 * Compares the triangles of a template pair by pair and warns of two that face the same way,
 * differ in colour, lie almost in one plane and cover each other. The cheap tests come first;
 * Overlap, which clips one triangle by the other, runs only for pairs that pass them. The first
 * pair found ends the check, so a template gets at most one warning.
 */
namespace Game;

/// <summary>Two faces of different colour in almost the same plane flicker.</summary>
public sealed class FlickerRule : TemplateFilesRule
{
    private const float Apart = 0.015f, Area = 0.005f;

    public override string Code => "C084";

    private protected override void Check(ContentCheck check, string path, Node template, List<ModelFace> faces)
    {
        for (int i = 0; i < faces.Count; i++)
        {
            ModelFace one = faces[i];
            // What looks down is never seen.
            if (one.Normal.Y < -0.5f || !float.IsFinite(one.Normal.X)) continue;
            for (int j = i + 1; j < faces.Count; j++)
            {
                ModelFace other = faces[j];
                // A dot product of 0.999 allows about 2.5 degrees between the faces; faces back to
                // back give -1 and are skipped. A triangle without area has a normal that is not a
                // number and slips through here, but its overlap of 0 drops it below.
                if (Vector3.Dot(one.Normal, other.Normal) < 0.999f || IsLike(one.Color, other.Color)) continue;
                if (MathF.Abs(Vector3.Dot(one.Normal, other.A - one.A)) >= Apart || Overlap(one, other) <= Area) continue;
                check.Warn(this, template, "", string.Create(CultureInfo.InvariantCulture,
                    $"two colours flicker at {(other.A + other.B + other.C) / 3:0.##}: put one of them 0.02 in front"));
                return;
            }
        }
    }

    /// <summary>
    /// The differences of the three channels are added and alpha is ignored: 8 in each makes 24 and
    /// counts as different, 8, 8 and 7 still as alike.
    /// </summary>
    private static bool IsLike(Color32 a, Color32 b) => Math.Abs(a.R - b.R) + Math.Abs(a.G - b.G) + Math.Abs(a.B - b.B) < 24;

    /// <summary>The area that two triangles of one plane share: one is cut along the edges of the other.</summary>
    private static float Overlap(in ModelFace one, in ModelFace other)
    {
        List<Vector3> shape = [other.A, other.B, other.C];
        ReadOnlySpan<Vector3> corners = [one.A, one.B, one.C];
        for (int edge = 0; edge < 3 && shape.Count > 2; edge++)
        {
            // Normal and corners come from the same winding, so this points into the triangle. Its
            // length does not matter, since only signs and ratios of the distances are used.
            Vector3 from = corners[edge], inward = Vector3.Cross(one.Normal, corners[(edge + 1) % 3] - from);
            List<Vector3> kept = [];
            for (int i = 0; i < shape.Count; i++)
            {
                Vector3 a = shape[i], b = shape[(i + 1) % shape.Count];
                float inA = Vector3.Dot(a - from, inward), inB = Vector3.Dot(b - from, inward);
                if (inA >= 0) kept.Add(a);
                // The edge crosses the line, so a corner is added there: distances 3 and -1 put it
                // at 3/4 of the way from a to b. The signs differ, so the divisor cannot be zero.
                if (inA >= 0 != inB >= 0) kept.Add(Vector3.Lerp(a, b, inA / (inA - inB)));
            }
            shape = kept;
        }
        float area = 0;
        // The clipped shape stays convex, so a fan from its first corner covers it; fewer than
        // three corners leave the area at 0.
        for (int i = 2; i < shape.Count; i++) area += Vector3.Cross(shape[i - 1] - shape[0], shape[i] - shape[0]).Length() / 2;
        return area;
    }
}
