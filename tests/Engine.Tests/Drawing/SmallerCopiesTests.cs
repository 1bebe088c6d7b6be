/*
 * Checks that SmallerCopies.With returns the given picture itself as level 0, followed by copies
 * that shrink until 1 by 1 remains.
 */
namespace Engine.Tests.Drawing;

public sealed class SmallerCopiesTests
{
    /// <summary>Each column is 10 brighter than the one before it, each row 1.</summary>
    [Theory]
    [InlineData(4, 2, new[] { 6, 26 }, new[] { 16 })]
    [InlineData(5, 1, new[] { 5, 35 }, new[] { 20 })]
    [InlineData(1, 4, new[] { 1, 3 }, new[] { 2 })]
    [InlineData(1, 1)]
    public void Each_copy_has_half_the_size_and_the_mean_colours(int width, int height, params int[][] copies)
    {
        // At 4 by 2 the left block holds 0, 10, 1 and 11, and their mean 5.5 counts as 6. The
        // right block gives 26, and the last copy 16.
        Color32[] picture = [.. Enumerable.Range(0, width * height)
            .Select(i => new Color32((byte)(i % width * 10 + i / width), 255, 0, (byte)(i % width * 10 + i / width)))];
        Color32[][] levels = SmallerCopies.With(picture, width, height);
        Assert.Same(picture, levels[0]);
        Assert.Equal(copies, levels.Skip(1).Select(static level => level.Select(static pixel => (int)pixel.R).ToArray()));
        Assert.All(levels.SelectMany(static level => level), static pixel => Assert.Equal((255, 0, pixel.R), (pixel.G, pixel.B, pixel.A)));
    }
}
