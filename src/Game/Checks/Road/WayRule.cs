using System.Collections.Concurrent;

namespace Game;

/// <summary>Every block can be passed from each lane, at its slowest and at its fastest, without luck.</summary>
public sealed class WayRule : IContentCheck
{
    /// <summary>
    /// Where a regular block is passed on to the next, before its end. Who is done with the one by then and can begin the other from
    /// there passes any two in a row, in whichever order chance puts them.
    /// </summary>
    private const float Joint = 1.5f;

    private static readonly string[] LaneNames = ["left", "middle", "right"];

    public string Code => "C060";

    public void Check(ContentCheck check)
    {
        using CheckedBlocks blocks = new(check);
        // Templates are measured here, the ways are looked for on all cores.
        (CheckedBlock Block, Road Road)[] roads = [.. blocks.All.Where(static block => LeadsStraightOn(block.Template))
            .SelectMany(block => blocks.Roads(block.Template).Select(road => (block, road)))];
        ConcurrentDictionary<CheckedBlock, (string Place, string Text)> faults = [];
        float laneWidth = LevelController.LaneWidth;
        Parallel.ForEach(roads, road =>
        {
            if (!faults.ContainsKey(road.Block) && Fault(road.Block, road.Road, laneWidth) is { } fault) faults.TryAdd(road.Block, fault);
        });
        foreach ((CheckedBlock block, (string place, string text)) in faults) check.Error(this, block.Set, place, text);
    }

    /// <summary>Other blocks turn the runner, lift him or take him elsewhere.</summary>
    private static bool LeadsStraightOn(BlockTemplate block) => block.IsRegular
        || block.BlockType is BlockType.Stunt or BlockType.StartingBlock or BlockType.SiteEntrance or BlockType.FreeRunCheckpoint
            or BlockType.Junction_Left or BlockType.Junction_Right;

    private static (string, string)? Fault(CheckedBlock block, Road road, float laneWidth)
    {
        int late = block.Template.BlockDifficulty is BlockDifficulty.VeryEasy or BlockDifficulty.Easy ? 3 : 2;
        bool isRegular = block.Template.IsRegular;
        float before = isRegular ? Joint : block.RowSpacing / 4;
        foreach (int step in block.Steps)
        {
            for (int lane = -1; lane <= 1; lane++)
            {
                if (Search().Find(lane, before, isRegular ? Joint : null)) continue;
                string from = string.Create(CultureInfo.InvariantCulture, $"from the {LaneNames[lane + 1]} lane at step {step}");
                WaySearch search = Search();
                if (search.Find(lane, before))
                    return (block.Place, string.Create(CultureInfo.InvariantCulture,
                        $"who comes {from} is not done {before} units before the end, where the next block may ask for a move"));
                (float z, RoadBox wall) = search.Farthest;
                string what = wall.IsHole ? "a hole" : block.Template.LaneObjects[wall.Object].ObjectType.ToString();
                return (wall.IsHole ? block.Place : block.Object(wall.Object),
                    string.Create(CultureInfo.InvariantCulture, $"no way {from}: {z:0.#} is the farthest, then comes {what}"));
            }

            WaySearch Search() => new(road, laneWidth, CheckedBlock.Speed(step), block.Length, late);
        }
        return null;
    }
}
