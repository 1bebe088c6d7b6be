namespace Game.Tests;

/// <summary>Each rule about blocks and sites finds its fault, and leads to its line.</summary>
public sealed class BlockRuleTests
{
    /// <summary>
    /// Sites changes this by plain text replacement, so the quoted word "site" must occur just
    /// once, and "Level.blocks" must stay as written. Otherwise a case would alter more than it
    /// means to, or nothing.
    /// </summary>
    private const string Site = """
        { "type": "SiteTemplate", "site": "MiniScene_MiniTown",
          "LevelBlockInfo": "Town_Level.blocks",
          "TransitionBlocks": "Town_Out.blocks" }
        """;

    /// <summary>Blocks that no rule about sites has anything against, but for their number.</summary>
    private const string Level = """
        STREET_000_A_Emp StartingBlock pieces 4
         put M 2 Trigger:1
        STREET_001_A_Cor StartingBlock pieces 2
         put M 2 Trigger:1

        """;

    /// <summary>
    /// The blank last line leaves a line break at the end, so a test can append another block
    /// header directly. Without it the header would run on into the Stunt line.
    /// </summary>
    private const string Out = """
        site MiniScene_MiniTown
        STREET_TR_All_STR SiteEntrance pieces 4 to MiniScene_MiniTown end
        STREET_050_A_Oth FreeRunCheckpoint pieces 3
        STREET_STUNT_001 Stunt pieces 8

        """;

    /// <summary>
    /// Lets a whole block fit into one InlineData string: each "; " becomes a line break and the
    /// space that indents a row below its header. "pieces 4; 9 H1 . ." gives a header and one row.
    /// </summary>
    private static string Lines(string text) => text.Replace("; ", "\n ", StringComparison.Ordinal);

    /// <summary>
    /// The number after a colon in block text picks the prefab of that number, so Trigger:1 is the
    /// starting trigger, Trigger:2 the swipe and Trigger:3 the way down to the museum. Renumbering
    /// these breaks the Level text and the cases that put them down.
    /// </summary>
    private static (string, string)[] Files(string site, string transitions) =>
    [
        ("resources/Town.asset", site), ("resources/Town_Out.blocks", transitions),
        ("resources/Prefabs/LaneObjects/Obstacles/MiniScene/Shared/Obstacle_Trigger/01.prefab", Trigger("StartingBlockTrigger")),
        ("resources/Prefabs/LaneObjects/Obstacles/MiniScene/Shared/Obstacle_Trigger/02.prefab", Trigger("WaitForSwipeLeftTrigger")),
        ("resources/Prefabs/LaneObjects/Obstacles/MiniScene/Shared/Obstacle_Trigger/03.prefab",
            Trigger("Lane_Down\", \"CustomValue\": 4, \"TargetSite\": \"MiniScene_FossilMuseum")),
    ];

    /// <summary>
    /// The kind goes into the JSON without escaping. The third trigger relies on this: its text
    /// closes the quote and carries on with CustomValue and TargetSite as further fields of the
    /// LevelTrigger.
    /// </summary>
    private static string Trigger(string kind) => $$"""
        { "LaneObject": {}, "children": { "Box": { "layer": "Trigger", "BoxCollider": {}, "LevelTrigger": { "GlobalType": "{{kind}}" } } } }
        """;

    [Theory]
    [InlineData("C052", "pieces 4; { \"LanePieces\": [{}] }", 2, "a row of three lane parts")]
    [InlineData("C052", "pieces 4; road 6 . 99 .", 2, "LaneParts/MiniScene_MiniTown/99.prefab")]
    [InlineData("C052", "pieces 4; 9 H2:9 . .", 3, "Obstacle_H2/09.prefab")]
    [InlineData("C052", "pieces 4; { \"TerrainAssetIndexes\": 3, \"Props\": [] }", 3, "slice of land")]
    [InlineData("C054", "pieces 4; 3 . H1 .", 3, "the first and the last 9 units stay free")]
    [InlineData("C054", "steps 1-2 pieces 4; 18 . H1:3 .", 3, "reaches beyond the block's 24 units")]
    [InlineData("C055", "pieces 4 mission", 2, "no mission names STREET_003_A_Emp")]
    [InlineData("C056", "pieces 4; put ? 9 H1; put M 12 PowerUp:2", 4, "no lane of this block would be drawn")]
    [InlineData("C057", "pieces 4; 9 H1 { \"MovementDirection\": \"Towards\" } . .", 3, "a direction and a speed")]
    [InlineData("C057", "pieces 4; put M 9 x3 Letter", 3, "Collectable_Letter has no pool")]
    [InlineData("C058", "pieces 4; put M 9 Trigger:2", 3, "DisableMirroring")]
    [InlineData("C058", "pieces 4; 9 H1 { \"MovementDirection\": \"Left\" } . .; { \"objectFlags\": 2 }", 3, "ContainsSidewaysMoving")]
    [InlineData("C059", "pieces 4; road 6 . - .", 2, "nobody falls")]
    [InlineData("C059", "pieces 4; 6 . hole .; road 6 . 2 .", 2, "there is a road")]
    [InlineData("C059", "pieces 4; 18 . hole .", 2, "begins and ends with a whole road")]
    public void Blocks(string code, string block, int line, string text)
    {
        // The site names no block lists and the transitions are empty, so the block under test is
        // the only one in the content.
        string[] faults = CheckedMaps.Check(code, "STREET_003_A_Emp " + Lines(block), Files("{ \"type\": \"SiteTemplate\" }", ""));
        Assert.Contains(faults, fault => fault.StartsWith("resources/Town_Level.blocks(" + line + ",", StringComparison.Ordinal)
            && fault.Contains(text, StringComparison.Ordinal));
    }

    /// <summary>
    /// Where both texts are the same, nothing is replaced: the plain town itself is at fault,
    /// having only one regular block, STREET_003_A_Emp. Replacing "site" by a field and "site" puts
    /// that field in front. With Level.blocks turned into Out.blocks, both lists read the
    /// transitions, which hold no starting block.
    /// </summary>
    [Theory]
    [InlineData("C062", "\"site\"", "\"site\"", "fewer than a third")]
    [InlineData("C063", "Level.blocks", "Out.blocks", "two starting blocks, here are 0")]
    [InlineData("C065", "\"site\"", "\"site\"", "at least 10 regular blocks, here are 1")]
    [InlineData("C065", "\"site\"", "\"site\"", "only 1 blocks come at step 5")]
    [InlineData("C068", "\"site\"", "\"BlockOffsetAfterJunction\": [9, 0, 8], \"site\"", "x and z are equal")]
    [InlineData("C068", "\"site\"", "\"startingHeight\": 2, \"site\"", "put the ground at 0")]
    [InlineData("C071", "\"site\"", "\"LanePartMirrorOverrideIndexes\": [2, 1, 1], \"site\"", "0 becomes 2")]
    [InlineData("C072", "\"site\"", "\"site\"", "Props/MiniScene/Prop_AntiShadow.prefab")]
    public void Sites(string code, string written, string instead, string text)
    {
        string[] faults = CheckedMaps.Check(code, Level + "STREET_003_A_Emp pieces 4",
            Files(Site.Replace(written, instead, StringComparison.Ordinal), Out));
        Assert.Contains(faults, fault => fault.StartsWith("resources/Town.asset(", StringComparison.Ordinal)
            && fault.Contains(text, StringComparison.Ordinal));
    }

    /// <summary>
    /// The missing text is cut out of the transitions. "Stunt " has mixed case and a space at its
    /// end so that it takes only the kind away and leaves the name STREET_STUNT_001 whole.
    /// </summary>
    [Theory]
    [InlineData("C063", "", "")]
    [InlineData("C064", "", "")]
    [InlineData("C064", "FreeRunCheckpoint", "here are 0")]
    [InlineData("C064", "Stunt ", "at least one Stunt block")]
    [InlineData("C066", "", "")]
    [InlineData("C066", " end", "needs the word end")]
    [InlineData("C066", "SiteEntrance", "into itself")]
    public void What_every_site_needs(string code, string missing, string text)
    {
        // Replace throws on an empty search text, so the cases that take nothing away must go
        // round it.
        string transitions = missing.Length == 0 ? Out : Out.Replace(missing, "", StringComparison.Ordinal);
        string[] faults = CheckedMaps.Check(code, Level, Files(Site, transitions));
        if (text.Length == 0) Assert.Empty(faults);
        else Assert.Contains(faults, fault => fault.Contains(text, StringComparison.Ordinal));
    }

    /// <summary>
    /// Each block is added to transitions that pass by themselves, so whatever is found comes from
    /// it. The good LowLaneEntrance needs Trigger:3, whose TargetSite is the museum that the block
    /// leads to.
    /// </summary>
    [Theory]
    [InlineData("C067", "Junction_Right pieces 3 to MiniScene_MiniTown", "")]
    [InlineData("C067", "Junction_Right pieces 3 to MiniScene_SweetTown", "no forced way leads from here")]
    [InlineData("C067", "Junction_LeftAndRight pieces 3 to MiniScene_MiniTown MiniScene_SweetTown", "never chosen")]
    [InlineData("C069", "LowLaneEntrance pieces 5 to MiniScene_FossilMuseum end; put M 6 Trigger:3", "")]
    [InlineData("C069", "LowLaneEntrance pieces 6 to MiniScene_FossilMuseum end; put M 6 Trigger:3", "its ramp ends with the block")]
    [InlineData("C069", "LowLaneEntrance pieces 5 to MiniScene_FossilMuseum end; 12 H1 . .", "nothing stands on the ramp")]
    [InlineData("C069", "SiteEntrance pieces 5 to MiniScene_FossilMuseum end", "another height")]
    [InlineData("C063", "TeleportTransition pieces 3 to MiniScene_MiniTown end", "a site behind a gate has at least 8 pieces")]
    [InlineData("C070", "TeleportTransition pieces 3 to Highway_RobotFactory", "textures/portal images/Highway_RobotFactory.png")]
    public void Ways_out(string code, string block, string text)
    {
        // Assert.Single also demands that the one mistake is not reported twice and brings no
        // second fault of this code with it.
        string[] faults = CheckedMaps.Check(code, Level, Files(Site, Out + "STREET_TR_Right_STR " + Lines(block)));
        if (text.Length == 0) Assert.Empty(faults);
        else Assert.Contains(text, Assert.Single(faults), StringComparison.Ordinal);
    }

    [Fact]
    public void Two_blocks_of_one_name_are_a_fault_also_in_two_files()
    {
        string[] faults = CheckedMaps.Check("C055", Level, Files(Site, Out + "STREET_000_A_Emp EndingBlock pieces 2"));
        Assert.Contains("another STREET_000_A_Emp", Assert.Single(faults), StringComparison.Ordinal);
    }

    [Fact]
    public void What_was_named_or_made_for_the_road_stands_in_some_block()
    {
        string[] faults = CheckedMaps.Check("C089",
            "from Shared.blocks\ncrate = H1:2\ncart = H2:3\nSTREET_003_A_Emp pieces 4\n 9 crate van .",
            ("resources/Shared.blocks", "van = H2:4\nball = H1:4"));
        Assert.Equal(["resources/Shared.blocks(2,1): error C089: no block uses ball", "resources/Town_Level.blocks(4,1): error C089: no block uses cart"],
            faults.Where(static fault => fault.Contains(".blocks", StringComparison.Ordinal)));
        // Naming is not using: H2/03 and H1/04 are listed although cart and ball stand for them.
        // The slash in the filter keeps out the wide and the hanging kinds, such as H1W2 and H1g,
        // which no block uses either.
        Assert.Equal(["H1/01", "H1/03", "H1/04", "H2/01", "H2/02", "H2/03"], faults
            .Where(static fault => fault.EndsWith("no block puts this down", StringComparison.Ordinal))
            .Select(static fault => fault.Split("Obstacle_")[1].Split(".prefab")[0])
            .Where(static name => name.StartsWith("H1/", StringComparison.Ordinal) || name.StartsWith("H2/", StringComparison.Ordinal)));
    }

    [Fact]
    public void Sets_are_counted_in_bytes()
    {
        // One header more than the 128 allowed. All bear the same name, which is a matter for C055
        // and not for the code asked for here.
        string many = string.Concat(Enumerable.Range(0, 129).Select(static i => "STREET_003_A_Emp pieces 1\n"));
        Assert.Contains(CheckedMaps.Check("C053", Level, Files(Site, many)),
            static fault => fault.Contains("can have 128 blocks, here are 129", StringComparison.Ordinal));
        // Each of the 50 entries, one every 6 units, names three new parts, from 1 2 3 up to 148
        // 149 150. That makes 150 different parts, more than the 127 allowed.
        string parts = string.Join(", ", Enumerable.Range(0, 50).Select(static i => $"{i * 6} {i * 3 + 1} {i * 3 + 2} {i * 3 + 3}"));
        Assert.Contains(CheckedMaps.Check("C053", "STREET_003_A_Emp pieces 50\n road " + parts, Files(Site, Out)),
            static fault => fault.Contains("can have 127 different", StringComparison.Ordinal));
    }
}
