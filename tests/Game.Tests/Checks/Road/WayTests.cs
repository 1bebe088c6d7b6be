/*
 * Checks the rules that follow a runner through a block: C060 whether each way leads on, C061
 * whether coins lead into a hit, and C031 whether what is put down can be reached. Town turns a
 * header and its rows into map text, and CheckedMaps.Check runs one code over it. Obstacle depths
 * and heights come from CheckedMaps, so the distances in the cases depend on them.
 */
namespace Game.Tests;

/// <summary>Whether blocks can be passed, and whether their coins say how.</summary>
public sealed class WayTests
{
    private static string Town(string block, string lines) =>
        "STREET_003_A_Emp " + block + "\n " + lines.Replace("; ", "\n ", StringComparison.Ordinal);

    [Theory]
    [InlineData("VeryEasy steps 1-2 pieces 4", "6 H1:1-2 . .; 18 . H1g .; coins M 3 x6, M 15 x6; put L 14 PowerUp:2")]
    [InlineData("Easy pieces 6", "9 H2 . H2; 27 . H2 .; coins M 4 x6, M 18 LeftOneLane, L 24 x5")]
    [InlineData("Normal pieces 6", "9 H3 . H3; 24 hole hole hole; coins M 5 x4, M 28 FullJump")]
    [InlineData("Normal pieces 6", "9 . RA:3 H3; 27 H1g . H2; coins L 4 x4, M^1 13 x6, M 24 JumpLastHalf")]
    [InlineData("Normal pieces 6", "9 H2:4 . H3; 27 H1W2 = H2; coins M 4 x5, M 27.6 FullJump")]
    [InlineData("Hard steps 3- pieces 10", "19.5 H2W2 = .; 48 . H2W2 =; coins R 15 x4, R 24 LeftTwoLanes, L 40 x5")]
    [InlineData("VeryHard steps 3- pieces 8", "9 H1W3 = =; 25.2 H2W3g = =; coins M 9.6 FullJump, M 24 x4, M 32 x8")]
    [InlineData("Stunt pieces 8", "30 H1 . H1; coins M 30 x12")]
    public void Fair_blocks_pass(string block, string lines)
    {
        // The same block must pass both rules: a way that is open does not show that the coins
        // follow it.
        Assert.Empty(CheckedMaps.Check("C060", Town(block, lines)));
        Assert.Empty(CheckedMaps.Check("C061", Town(block, lines)));
    }

    [Theory]
    [InlineData("pieces 4", "9 H3 H3 H3", 3, "left lane at step 1: ")]
    // The open lane is too far away from the other edge.
    [InlineData("steps 3- pieces 4", "6 H3 H3 .", 3, "left lane at step 3")]
    // A jump comes down in front of the second one.
    [InlineData("pieces 4", "9 H1W3 = =; 13 H3 H3 H3", 4, "then comes Obstacle_H3")]
    [InlineData("pieces 5", "12 hole hole hole; 18 hole hole hole", 2, "then comes a hole")]
    [InlineData("steps 1-2 pieces 4", "9 H1W3 = =; 11 LH1 LH1 LH1", 4, "then comes Obstacle_LH1")]
    [InlineData("pieces 4", "9 H3 . H3; put ? 9 H3", 3, "then comes Obstacle_H3")]
    // Whatever the next block asks for first comes too soon for him.
    [InlineData("steps 1-2 pieces 5", "6 H1W3 = =; 24 H2 H1 H2", 2, "is not done 1.5 units before the end")]
    public void A_way_that_ends_at_a_wall_is_a_fault_with_line_and_lane(string block, string lines, int line, string text)
    {
        string fault = Assert.Single(CheckedMaps.Check("C060", Town(block, lines)));
        Assert.StartsWith("resources/Town_Level.blocks(" + line + ",", fault, StringComparison.Ordinal);
        Assert.Contains(text, fault, StringComparison.Ordinal);
    }

    /// <summary>
    /// A piece is 6 units, so pieces 4 makes the 24 units of the last message, and its two rows of
    /// 8 coins make 16.
    /// </summary>
    [Theory]
    [InlineData("9 H2 . .; coins L 4 x6", "step 1 runs into Obstacle_H2")]
    [InlineData("9 H2 . .; coins M 7 LeftOneLane", "runs into Obstacle_H2")]
    [InlineData("9 H2 . .; coins L 9 FullJump", "runs into Obstacle_H2")]
    [InlineData("12 hole . .; coins L 8 x6", "runs into a hole")]
    [InlineData("9 H1 . .; coins L 4 x8, M 1 x8", "16 coins are too many for 24 units")]
    public void Coins_that_lead_to_a_hit_are_a_fault(string lines, string text) =>
        Assert.Contains(CheckedMaps.Check("C061", Town("pieces 4", lines)), fault => fault.Contains(text, StringComparison.Ordinal));

    /// <summary>
    /// The obstacle's front is at 12 in the left lane. A power-up 1 unit behind it or 1.5 in front
    /// of it is out of reach; one in the open middle lane, or 6 units behind the front, is fine.
    /// </summary>
    [Theory]
    [InlineData("12 H2 . .", "L 13 PowerUp:1", 1)]
    [InlineData("12 H2 . .", "L 10.5 PowerUp:1", 1)]
    [InlineData("12 H2 . .", "M 13 PowerUp:1, L 18 PowerUp:1", 0)]
    public void What_is_put_down_for_a_runner_can_be_reached(string row, string places, int faults) =>
        Assert.Equal(faults, CheckedMaps.Check("C031", Town("pieces 4", row + "; put " + places)).Length);
}
