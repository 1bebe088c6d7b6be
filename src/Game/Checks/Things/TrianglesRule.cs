/*
 * Limits the triangles of a template by the kind of thing its path names. Check first measures how
 * long the faces reach along Z, then picks a limit from the path and reports a template that goes
 * above it.
 */
namespace Game;

/// <summary>How many triangles a template may take, so that a whole street stays fast.</summary>
public sealed class TrianglesRule : TemplateFilesRule
{
    private const int Coin = 32, LaneOfObject = 150, Prop = 120, PieceOfRoad = 60, PieceOfLand = 300;

    public override string Code => "C085";

    private protected override void Check(ContentCheck check, string path, Node template, List<ModelFace> faces)
    {
        // Max and Min throw on an empty list, so a template without faces must leave here.
        if (faces.Count == 0) return;
        float length = faces.Max(static face => face.C.Z) - faces.Min(static face => face.C.Z);
        // Half a piece rounds to 0, so Max keeps at least one; 2.4 pieces count as 2 and allow a
        // road part 120 triangles.
        int pieces = Math.Max(1, (int)MathF.Round(length / LayerIds.LanePieceLength));
        // The first match wins. A lane object gets 150 for each lane of its width: 450 at width 3,
        // and 150 if it has no LaneObject.
        int most = path.Split('/') switch
        {
            [_, "LaneParts", ..] => PieceOfRoad * pieces,
            [_, "Terrains", ..] => PieceOfLand * pieces,
            [_, _, "Props", ..] => Prop,
            [_, _, _, "Collectable_Coin", ..] => Coin,
            _ => LaneOfObject * (template.Get<LaneObject>().Live() is { } placed ? placed.LaneObjectWidth : 1),
        };
        // Exactly the limit still passes.
        if (faces.Count > most) check.Error(this, template, "", faces.Count + " triangles are too many, this may have " + most);
    }
}
