/*
 * Checks the comparison of a picture with lines that each give a name, an area in fractions of the
 * picture, a colour and the share of the area that must have it.
 */
using Desktop;

namespace Desktop.Tests;

public sealed class ExpectedColorsTests
{
    private static readonly string[] Lines = ["# sky above, road below", "sky 0 0 1 0.5 #80C0FF 0.4", "", "road 0 0.5 1 1 #C08060 0.9"];

    [Fact]
    public void A_picture_passes_with_about_the_right_colours_and_fails_without()
    {
        // Half of the upper half is sky, in a slightly other blue.
        Assert.Empty(ExpectedColors.Missing(Lines, 20, 20,
            (x, y) => y >= 10 ? new Color32(192, 128, 96) : x < 10 ? new Color32(120, 200, 250) : default));

        // All black, so both areas are reported, in the order of their lines; the remark and the
        // empty line add nothing.
        string[] black = [.. ExpectedColors.Missing(Lines, 20, 20, (_, _) => default)];
        Assert.Collection(black,
            line => Assert.StartsWith("sky", line, StringComparison.Ordinal),
            line => Assert.StartsWith("road", line, StringComparison.Ordinal));
    }
}
