/*
 * Compares the lane parts of regular blocks, wall runs left out, with the triggers that make a
 * runner fall. For each piece and lane the part's index says whether the road is missing, and
 * LevelTriggers say whether one falls there; the two must agree. The first and last piece may have
 * no gap at all.
 */
namespace Game;

/// <summary>Where the road is missing one falls, and only there.</summary>
public sealed class HolesRule : IContentCheck
{
    public string Code => "C059";

    public void Check(ContentCheck check)
    {
        using CheckedBlocks blocks = new(check);
        foreach (CheckedBlock block in blocks.All.Where(static block => block.Template is { IsRegular: true, IsWallRun: false }))
        {
            BlockTemplate template = block.Template;
            for (int piece = 0; piece < Math.Min(template.BlockLength, template.LanePieces.Length); piece++)
            {
                int missing = 0;
                for (int lane = 0; lane < template.LanePieces[piece].LaneParts.Length; lane++)
                {
                    // Cast to a byte, a negative index such as −1 becomes 255 and so counts as
                    // missing.
                    bool isMissing = (byte)template.LanePieces[piece].LaneParts[lane].AssetIndex >= 128;
                    Vector3 middle = new((lane - 1) * LevelController.LaneWidth, 0, (piece + 0.5f) * LayerIds.LanePieceLength);
                    // Height plays no part, and a middle exactly on the trigger's edge lies
                    // outside it.
                    if (isMissing != template.LevelTriggers.Any(hole => Vector3.Abs(hole.center - middle) is var off
                        && off.X < hole.size.X / 2 && off.Z < hole.size.Z / 2))
                        Error(isMissing ? "the road is missing here, but nobody falls" : "one falls here, but there is a road");
                    if (isMissing) missing++;
                }
                if (missing > 0 && (piece == 0 || piece == template.BlockLength - 1)) Error("a block begins and ends with a whole road");

                void Error(string text) => check.Error(this, block.Set, block.Place + ".LanePieces[" + piece + "]", text);
            }
        }
    }
}
