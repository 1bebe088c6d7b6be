/*
 * Tests the reader of block maps, which turns lines of text into templates for stretches of road.
 * Read puts a map into a host's content, collects the faults that the check reports and loads the
 * blocks. Describe writes a block's objects and holes as one short line, so a test can compare a
 * whole block with a string. Most maps begin with Head, whose site, props and short names the
 * blocks below it use.
 */
namespace Game.Tests;

/// <summary>Level blocks drawn as small maps.</summary>
public sealed class BlockMapTests
{
    private const string Head = """
        site    MiniScene_MiniTown
        props   0.3  Tree 5.2,  Flowerbox_01 4.6,  Car 5.4
        H1      = H1:1-2                    // either look
        van     = H2:4  { "MovementDirection": "Towards", "MovementSpeed": 5, "StoppingDistance": -1 }
        target  = PowerUp:2

        """;

    /// <summary>
    /// Checks and loads the same text, so a test sees both the faults and the blocks that were
    /// still made. Only faults whose text contains C10 are kept, which leaves out those of other
    /// checks.
    /// </summary>
    private static BlockTemplate[] Read(string maps, out List<string> faults)
    {
        using TestHost host = new(new MemorySource { ["builtin/Town.blocks"] = maps }, typeof(ResLoad).Assembly);
        faults = [.. TestHost.CheckContent().Where(static fault => fault.Contains("C10", StringComparison.Ordinal))];
        return ((BlockInfo)Assets.BuiltIn.Load("builtin/Town.blocks")!).Blocks;
    }

    /// <summary>Things with lane, place and what else makes them; then the holes and the road's parts.</summary>
    private static string Describe(BlockTemplate block)
    {
        // Takes the part of the type's name after its first underscore, so Obstacle_H2 becomes H2.
        // A type without an underscore would throw here. Parts with their usual value, such as a
        // width of 1, are left out: H1W2L@9 w2 is a wide obstacle from the left lane at 9.
        IEnumerable<string> things = block.LaneObjects.Select(static o => string.Create(CultureInfo.InvariantCulture,
            $"{o.ObjectType.ToString().Split('_')[1]}{Lane(o)}{(o.Layer == 0 ? "" : "^" + o.Layer)}@{o.Position.Z}")
            + (o.Width > 1 ? " w" + o.Width : "") + (o.ChildObjectCount > 0 ? " x" + o.ChildObjectCount : "")
            + (o.GroupCurve != 0 ? " " + o.GroupCurve : "") + (o.UsesSharedAsset ? "" : " own") + (o.RandomizeLane ? " ?" : ""));
        return string.Join(", ", things.Concat(block.LevelTriggers.Select(static hole =>
            string.Create(CultureInfo.InvariantCulture, $"hole {hole.center.X}@{hole.center.Z}+{hole.size.Z}"))));
    }

    /// <summary>
    /// Lanes run from -1 to 1, so adding 1 gives the index of the letter: -1 is L, 0 is M. A free
    /// position is written as X|Y instead, such as 5.2|2.7.
    /// </summary>
    private static string Lane(in BlockInfo.LaneObject o) => o.CustomPosition
        ? string.Create(CultureInfo.InvariantCulture, $"{o.Position.X}|{o.Position.Y}") : "LMR"[(int)o.Lane + 1].ToString();

    /// <summary>
    /// A piece is 6 units long. A hole loses 1.5 of its length, and holes in successive rows join:
    /// 24 to 36 gives centre 30 and length 10.5, a single piece at 24 gives 27 and 4.5. A jump's
    /// coins start ahead of the place written: for 28 at 22.3 without steps, at 23.3 for steps 1-2
    /// and at 21.7 from step 3 on. An = carries a wide obstacle into the next lane.
    /// </summary>
    [Theory]
    [InlineData("VeryEasy steps 1-2 pieces 4", "6 H1 . .\n 18 . H1g .\n coins M 3 x6, M 15 x6\n put L 14 target",
        "H1L@6, H1gM@18, CoinM@3 x6, CoinM@15 x6, PowerUpL@14")]
    [InlineData("pieces 6", "9 H1W2 = H3\n 27 . H2W2 =\n 30 H1W3 = =", "H1W2L@9 w2, H3R@9, H2W2M@27 w2, H1W3L@30 w3")]
    [InlineData("pieces 6", "24 hole hole hole\n 30 . hole .\n coins M 28 FullJump",
        "CoinM@22.3 x7 FullJump, hole -2.5@27+4.5, hole 0@30+10.5, hole 2.5@27+4.5")]
    [InlineData("steps 1-2 pieces 6", "coins M 28 FullJump", "CoinM@23.3 x7 FullJump")]
    [InlineData("steps 3- pieces 6", "coins M 28 FullJump, M^1 3 x4, M^H4 2 LeftOneLane",
        "CoinM@21.7 x7 FullJump, CoinM^Middle@3 x4, CoinM^H4@2 x4 LeftOneLane")]
    [InlineData("pieces 6", "put ? 8 own H2:3, (5.2 2.7) 3 H1, R 12 x2 Coin10x", "H2M@8 own ?, H15.2|2.7@3, Coin10xR@12 x2")]
    public void Each_line_of_a_map_becomes_what_stands_on_the_road(string block, string lines, string expected)
    {
        // The space after each line break indents the lines, which is what makes them belong to
        // the block above.
        BlockTemplate read = Assert.Single(Read(Head + "STREET_003_A_Emp " + block + "\n " + lines, out List<string> faults));
        Assert.Empty(faults);
        Assert.Equal(expected, Describe(read));
    }

    [Fact]
    public void The_first_line_says_what_kind_of_block_it_is()
    {
        BlockTemplate[] blocks = Read(Head + """
            STREET_018_A_Cor  Normal  pieces 6
            STREET_014_A_Plu  pieces 3  Hard  DisableMirroring  steps 3-5  mission
                9   van    .     H3
                { "TransitionBlock": true, "LaneObjects": [{ "ObjectType": "Obstacle_LH1" }] }
            STREET_TR_Right_STR  Junction_LeftAndRight  pieces 3  to MiniScene_MiniTown MiniScene_SweetTown  end
                road   0 . . 11,  6 . . -,  12 . 9^1 -
                land   0 10,  6 -,  12 -
            """, out List<string> faults);
        Assert.Empty(faults);
        // Type comes from the name's ending, _Cor. Without steps the speeds are 1 and 0, and a
        // block counts as used in the game unless the word mission stands in its line.
        Assert.Equal((BlockType.Corridor, BlockDifficulty.Normal, (byte)1, (byte)0, true, 6),
            (blocks[0].BlockType, blocks[0].BlockDifficulty, blocks[0].MinSpeed, blocks[0].MaxSpeed, blocks[0].UsedInGame,
                blocks[0].BlockLength));
        // No land is written for this block, so its slices are chosen for it, here from 6 and 7.
        Assert.All(blocks[0].TerrainAssetIndexes, slice => Assert.InRange(slice, 6, 7));
        // ContainsMoving is written nowhere: it follows from the van, which Head gives a speed.
        Assert.Equal((BlockType.Plug, BlockFlags.DisableMirroring | BlockFlags.ContainsMoving, (byte)3, (byte)5, false, true),
            (blocks[1].BlockType, blocks[1].objectFlags, blocks[1].MinSpeed, blocks[1].MaxSpeed, blocks[1].UsedInGame,
                blocks[1].TransitionBlock));
        // Objects from the line in braces are added after those of the rows and do not replace
        // them.
        Assert.Equal([LaneObjectType.Obstacle_H2, LaneObjectType.Obstacle_H3, LaneObjectType.Obstacle_LH1],
            blocks[1].LaneObjects.Select(placed => placed.ObjectType));
        // Looks are counted from 1 in a map and from 0 in the template: H2:4 becomes index 3.
        Assert.Equal((MovementDirection.Towards, 5f, -1f, 3),
            (blocks[1].LaneObjects[0].MovementDirection, blocks[1].LaneObjects[0].MovementSpeed,
            blocks[1].LaneObjects[0].StoppingDistance, blocks[1].LaneObjects[0].ObjectAssetIndex));
        Assert.Equal((Site.MiniScene_MiniTown, Site.MiniScene_SweetTown, true),
            (blocks[2].TargetSite, blocks[2].TargetSite2, blocks[2].EndOfRoad));
        // The right lane's parts at 0, 6 and 12. Numbers again go down by one, 11 to 10, and a
        // dash becomes -1 for no part.
        Assert.Equal([10, -1, -1], blocks[2].LanePieces.Select(row => row.LaneParts[2].AssetIndex));
        // In 9^1 the number after the caret is the layer, and the part before it becomes index 8.
        Assert.Equal((8, 1f), (blocks[2].LanePieces[2].LaneParts[1].AssetIndex, blocks[2].LanePieces[2].LaneParts[1].LayerMultiplier));
        Assert.Equal([9, -1, -1], blocks[2].TerrainAssetIndexes);
    }

    /// <summary>Chance has a source for each concern, so that a map can change without moving the houses.</summary>
    [Fact]
    public void A_new_obstacle_leaves_road_land_and_props_alone()
    {
        const string block = "STREET_005_A_Emp pieces 9\n";
        // The second map differs by one more row of obstacles. If they drew from the same source
        // of chance as land or props, these would shift.
        BlockTemplate before = Read(Head + block + " 9 H1 . .", out _)[0], after = Read(Head + block + " 3 H1 . H1\n 9 H1 . .", out _)[0];
        Assert.Equal(before.TerrainAssetIndexes, after.TerrainAssetIndexes);
        // Two empty lists would be equal as well, so the comparison below needs props to be there.
        Assert.NotEmpty(before.Props);
        Assert.Equal(before.Props, after.Props);
        // Props turn according to their side of the road: 90 degrees where X is above 0, -90
        // otherwise.
        Assert.All(before.Props, prop => Assert.Equal(prop.LocalPosition.X > 0 ? 90 : -90, prop.LocalRotation.Y));
        // The same slice of land must not come twice in a row.
        Assert.All(before.TerrainAssetIndexes.Zip(before.TerrainAssetIndexes.Skip(1)), pair => Assert.NotEqual(pair.First, pair.Second));
        Assert.Equal(before.LanePieces.SelectMany(row => row.LaneParts), after.LanePieces.SelectMany(row => row.LaneParts));
    }

    [Fact]
    public void Files_share_the_head_of_another_one_and_none_of_its_blocks()
    {
        using TestHost host = new(new MemorySource
        {
            ["builtin/Shared.blocks"] = Head + "STREET_003_A_Emp pieces 4\n 6 H1 . .",
            ["builtin/Town.blocks"] = "from Shared.blocks\nsite MiniScene_SweetTown\nFRUITM_003_A_Emp pieces 4\n 6 van . .",
            ["builtin/Own.blocks"] = "from Own.blocks\nSTREET_003_A_Emp pieces 4",
        }, typeof(ResLoad).Assembly);
        // Shared.blocks has a block of its own, but a single one arrives here: Town's.
        BlockTemplate block = Assert.Single(((BlockInfo)Assets.BuiltIn.Load("builtin/Town.blocks")!).Blocks);
        // Town's own site line wins over the one in the shared head, while van is still known from
        // that head.
        Assert.Equal((Site.MiniScene_SweetTown, MovementDirection.Towards), (block.Site, block.LaneObjects[0].MovementDirection));
        // Column 6 is where the name after from begins. A file that takes its head from itself is
        // reported there.
        Assert.Contains(TestHost.CheckContent(),
            fault => fault.StartsWith("builtin/Own.blocks(1,6): error C102: Own.blocks would", StringComparison.Ordinal));
    }

    [Theory]
    [InlineData("9 H1 .", "8,2", "a row has three cells, here are 2")]
    [InlineData("9 H1W2 . .", "8,9", "H1W2 covers two lanes: write = in the next")]
    [InlineData("9 H1W2 { \"MovementSpeed\": 2 } . .", "8,32", "H1W2 covers two lanes: write = in the next")]
    [InlineData("9 . = .", "8,6", "= continues nothing")]
    [InlineData("9 . . H1W3", "8,8", "H1W3 reaches beyond the road")]
    [InlineData("9 H1W3 = .", "8,11", "H1W3 covers three lanes: write = in the next")]
    [InlineData("9 H1 . .\n 6 H1 . .", "9,2", "rows go up: 6 comes after 9")]
    [InlineData("15 hole . .", "8,2", "a hole takes a whole piece: 12, not 15")]
    [InlineData("27 H1 . .", "8,2", "27 lies beyond the block's 24 units")]
    [InlineData("coins M 3", "8,10", "how many? x4 or a curve")]
    [InlineData("coins M 3 Coin10x", "8,12", "how many? x4 or a curve")]
    [InlineData("coins M 3 5", "8,12", "how many? x4 or a curve")]
    [InlineData("put M 3 x0 H1", "8,10", "there is no x0")]
    [InlineData("9 H1 . . \nSTREET_004_A_Emp pieces 4.5", "9,25", "how long? pieces N")]
    [InlineData("9 H1 . . \nSTREET_004_A_Emp 4 pieces 4", "9,18", "4 says nothing about a block")]
    [InlineData("put M 3", "8,8", "put what?")]
    [InlineData("put Q 3 H1", "8,6", "Q is no lane: L, M, R, ? or (x y)")]
    [InlineData("9 H2W3gg . .", "8,4", "there is no H2W3gg, did you mean H2W3g?")]
    [InlineData("9 vam . .", "8,4", "there is no vam, did you mean van?")]
    [InlineData("coin M 3 x4", "8,2", "coin begins no line of a block, did you mean coins?")]
    [InlineData("9 H1 . . \nSTREET_004_A_Emp", "9,1", "how long? pieces N")]
    [InlineData("9 H1 . . \nSTREET_003_A_Emp pieces 3", "9,1", "STREET_003_A_Emp is here already, in line 7")]
    [InlineData("9 H1 . . \nSTREET_1003_A_Emp pieces 3", "9,1",
        "BlockIdentifier has no value STREET_1003_A_Emp, did you mean STREET_003_A_Emp?")]
    [InlineData("put M 3 H2 { \"MovmentSpeed\": 3 }", "8,31", "LaneObject has no field MovmentSpeed, did you mean MovementSpeed?")]
    [InlineData("put M 3 H2 { \"MovementSpeed\" 3 }", "8,31", "'3' is invalid after a property name")]
    public void Faults_name_line_and_column(string lines, string place, string message)
    {
        Read(Head + "\nSTREET_003_A_Emp  pieces 4\n " + lines, out List<string> faults);
        // One mistake must give one fault, so a reader that stumbles on and reports further ones
        // fails here.
        Assert.StartsWith("builtin/Town.blocks(" + place + "): error C10", Assert.Single(faults), StringComparison.Ordinal);
        Assert.Contains(message, faults[0], StringComparison.Ordinal);
    }

    [Fact]
    public void Indented_lines_need_a_block()
    {
        // Head ends with a line break, so the indented row follows the short names directly and no
        // block has been opened yet.
        Read(Head + "  9 H1 . .", out List<string> faults);
        Assert.Contains("this line belongs to no block", Assert.Single(faults), StringComparison.Ordinal);
    }
}
