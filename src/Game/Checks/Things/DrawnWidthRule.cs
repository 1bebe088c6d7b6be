/*
 * Compares the drawn width of a template that has a box collider with the room its lanes give it.
 * Templates without faces are left out, as Max would throw on an empty list.
 */
namespace Game;

/// <summary>Neighbours in the next lane must not touch.</summary>
public sealed class DrawnWidthRule : TemplateFilesRule
{
    private const float Lane = 2.4f, FurtherLane = 2.5f;

    public override string Code => "C086";

    private protected override void Check(ContentCheck check, string path, Node template, List<ModelFace> faces)
    {
        if (template.Get<LaneObject>().Live() is not { MyCollider: BoxCollider } placed || faces.Count == 0) return;
        // One lane allows 2.4, two allow 4.9, three 7.4.
        float most = Lane + (placed.LaneObjectWidth - 1) * FurtherLane;
        // Width is twice the farthest reach from x 0, so a model from -1 to 1.3 counts as 2.6
        // wide.
        float width = 2 * faces.Max(static face => Math.Max(MathF.Abs(face.A.X), Math.Max(MathF.Abs(face.B.X), MathF.Abs(face.C.X))));
        if (width > most + 0.005f)
            check.Error(this, template, "",
                string.Create(CultureInfo.InvariantCulture, $"this is {width:0.##} wide and may be {most:0.##}"));
    }
}
