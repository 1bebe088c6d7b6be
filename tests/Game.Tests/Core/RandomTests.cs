/*
 * Pins MTRandom to exact numbers, and with it the helpers that draw from it. A generator made
 * without a seed gives the same sequence each time, so the tests can name its first, second and
 * third numbers and so notice a helper that draws too often or too seldom.
 */
namespace Game.Tests;

public sealed class RandomTests
{
    [Fact]
    public void The_generator_gives_the_numbers_of_the_published_one()
    {
        MTRandom random = new();
        uint[] first = [random.NextUInt(), random.NextUInt(), random.NextUInt()];
        Assert.Equal([3499211612, 581869302, 3890346734], first);
        // Three numbers are already drawn and the loop takes 9996 more, so the assertion reads
        // number 10,000.
        for (int i = 4; i < 10_000; i++) random.NextUInt();
        Assert.Equal(4123659995, random.NextUInt());
    }

    [Theory]
    [InlineData(0, 2, 0)]
    [InlineData(2, 0, 0)]
    [InlineData(-1, 1, -1)]
    public void Ranges_include_both_ends_in_either_order(int a, int b, int lowest)
    {
        MTRandom random = new();
        int[] drawn = [.. Enumerable.Range(0, 7).Select(_ => random.RangeInclusive(a, b) - lowest)];
        // The first three raw numbers leave 0, 2 and 2 when divided by 4, which are the first
        // three offsets here.
        Assert.Equal([0, 2, 2, 1, 0, 1, 1], drawn);
    }

    [Fact]
    public void The_widest_range_needs_no_second_draw_and_an_empty_one_still_takes_a_number()
    {
        MTRandom random = new();
        Assert.Equal(3499211612, random.RangeInclusive(0, uint.MaxValue));
        // The range with one value uses up the second number, which is why the third follows
        // below.
        Assert.Equal(5, random.RangeInclusive(5, 5));
        Assert.Equal(3890346734, random.NextUInt());
    }

    [Fact]
    public void A_generator_goes_on_from_a_stored_state()
    {
        MTRandom random = new(7), other = new(8);
        // One draw before storing makes the state differ from a fresh one; the unequal seeds leave
        // SetState as the reason for agreement.
        random.NextUInt();
        (uint[], int) state = random.GetState();
        uint next = random.NextUInt();
        other.SetState(state);
        Assert.Equal(next, other.NextUInt());
    }

    [Fact]
    public void Weights_decide_how_often_an_index_is_drawn()
    {
        MTRandom random = new();
        int[] counts = new int[4];
        for (int i = 0; i < 4000; i++) counts[Tools.doRandomSelect([1, 0, 2, 1], random)]++;
        Assert.Equal(0, counts[1]);
        // The weights add up to 4, so 4000 draws should give index 0 about 1000 hits and index 2
        // about 2000.
        Assert.InRange(counts[0], 900, 1100);
        Assert.InRange(counts[2], 1900, 2100);
        Assert.Equal(-1, Tools.doRandomSelect([], random));
    }
}
