/*
 * Builds blocks on a BuildingSite and compares the nodes under their holders with expected lists
 * of names and places. Build puts each block behind the one before, and the tests read the lanes,
 * terrain, obstacles and triggers from it. The order of builds matters, since a template that may
 * be mirrored changes sides from one build to the next.
 */
using System.Numerics;

namespace Game.Tests.Level;

/// <summary>What stands on a block once its jobs are done.</summary>
public sealed class BlockBuildTests : IDisposable
{
    private readonly BuildingSite site = new();

    public void Dispose() => site.Dispose();

    /// <summary>
    /// Adding 0 turns a negative zero into a plain one; otherwise the middle lane of a mirrored
    /// block would be written as -0. The nodes keep the order of the children.
    /// </summary>
    private static string Names(Node holder) => string.Join(' ', Enumerable.Range(0, holder.ChildCount).Select(i => holder.Child(i))
        .Select(node => string.Create(CultureInfo.InvariantCulture, $"{node.Name}@{node.LocalPosition.X + 0f},{node.LocalPosition.Z}")));

    private static LanePiece Row(params int[] parts) => new() { LaneParts = [.. parts.Select(static part => new LanePart { AssetIndex = part })] };

    [Fact]
    public void A_plain_block_has_the_site_s_own_lanes_and_stands_in_its_place()
    {
        site.Build(BuildingSite.Design(2));
        // The second block is the one looked at: two rows of 6 make the first 12 long, so this one
        // stands at 12 and ends at 24.
        Block block = site.Build(BuildingSite.Design(2));
        Assert.Equal("Part0@-2.5,0 Part1@0,0 Part2@2.5,0 Part0@-2.5,6 Part1@0,6 Part2@2.5,6", Names(block.LaneHolder));
        Assert.Equal("Slice0@0,0 Slice0@0,6", Names(block.TerrainHolder));
        Assert.Equal((BlockStatus.Active, true, 12f), (block.MyStatus, block.Node.ActiveInTree, block.Node.Position.Z));
        Assert.Equal(24, site.Level.zPosFarActivated);
    }

    [Fact]
    public void A_mirrored_block_has_everything_on_the_other_side()
    {
        site.AddObstacle(LaneObjectType.Obstacle_H1);
        BlockTemplate template = BuildingSite.Design(2, new BlockInfo.LaneObject
        {
            ObjectType = LaneObjectType.Obstacle_H1, UsesSharedAsset = true, Lane = Lane.Left, Width = 1, Position = new Vector3(0, 0, 9),
        });
        template.objectFlags = BlockFlags.None;
        // Both -1 and 255 leave their lane empty, so each row gives two parts.
        template.LanePieces = [Row(0, -1, 4), Row(255, 1, 2)];
        template.LevelTriggers = [new LaneTrigger { center = new Vector3(2.5f, 0, 3), size = Vector3.One }];
        (Block mirrored, Block plain, Block again) = (site.Build(template), site.Build(template), site.Build(template));
        // The sides change and the outer parts change with them: part 0 on the left becomes part 2
        // on the right, while part 4 only changes its place.
        Assert.Equal("Part2@2.5,0 Part4@-2.5,0 Part1@0,6 Part0@-2.5,6", Names(mirrored.LaneHolder));
        Assert.Equal("Obstacle_H1@2.5,9", Names(mirrored.LaneObjectsHolder));
        Assert.Equal("Hole@-2.5,3", Names(mirrored.LevelTriggersHolder));
        Assert.Equal("Part0@-2.5,0 Part4@2.5,0 Part1@0,6 Part2@2.5,6", Names(plain.LaneHolder));
        Assert.Equal("Obstacle_H1@-2.5,9", Names(plain.LaneObjectsHolder));
        // The third build is mirrored again, so the sides alternate.
        Assert.Equal(-1, again.LaneObjectPosMult);
        site.Configs.BooleanFlags |= GeneralConfigFlags.DisableMirroredBlocks;
        // Two builds are needed, since the next one would have been a plain one anyway.
        Assert.Equal([1f, 1f], [site.Build(template).LaneObjectPosMult, site.Build(template).LaneObjectPosMult]);
    }
}
