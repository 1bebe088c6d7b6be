/*
 * Reports power-ups whose taker cannot run on. Check tries each power-up without a custom position
 * on all roads of its block, one for each draw of random lanes, and FindWall samples the stretch
 * around it. The first wall found ends the search, so an object gets one error at most.
 */
namespace Game;

/// <summary>Whoever runs to what is put down for him gets it, and has room to go on.</summary>
public sealed class CollectablePlacesRule : IContentCheck
{
    private const float RoomBefore = 2, RoomBehind = 3;

    public string Code => "C031";

    public void Check(ContentCheck check)
    {
        using CheckedBlocks blocks = new(check);
        foreach (CheckedBlock block in blocks.All)
        {
            Road[] roads = [.. blocks.Roads(block.Template)];
            foreach ((int i, BlockInfo.LaneObject placed) in block.Template.LaneObjects.Index())
            {
                if (placed.ObjectType != LaneObjectType.Collectable_PowerUp || placed.CustomPosition) continue;
                if (roads.Select(road => FindWall(road, placed)).FirstOrDefault(static wall => wall is not null) is not { } found) continue;
                check.Error(this, block.Set, block.Object(i),
                    "who takes this runs into " + (found.IsHole ? "a hole" : block.Template.LaneObjects[found.Object].ObjectType));
            }
        }
    }

    private static RoadBox? FindWall(Road road, in BlockInfo.LaneObject placed)
    {
        float x = LevelController.GetLaneXPos(placed.Lane, 1), feet = LevelController.GetObjectYPos(placed.Layer);
        // For a power-up at z 10 this looks from 8 to 12.75, with the feet at the layer's height
        // throughout. A wall counts only where sliding is stopped as well.
        for (float z = placed.Position.Z - RoomBefore; z < placed.Position.Z + RoomBehind; z += 0.25f)
            if (road.Hit(x, z, feet, isSliding: false) is { } wall && road.Hit(x, z, feet, isSliding: true) is not null) return wall;
        return null;
    }
}
