/*
 * Tables of inputs and results for the helpers that turn numbers into display text, and for the
 * splitter that hands each piece of a string to a callback.
 */
namespace Game.Tests;

public sealed class TextTests
{
    [Theory]
    [InlineData(2.99f, 1, "2.9")]
    [InlineData(2.3f, 1, "2.3")]
    [InlineData(-0.05f, 1, "-0.0")]
    [InlineData(7, 2, "7.00")]
    [InlineData(1234567.9f, 0, "1234567")]
    [InlineData(33554432f, 1, "33554432.0")]
    [InlineData(1e-6f, 2, "0.00")]
    [InlineData(float.NaN, 1, "NaN")]
    public void Decimals_are_cut_off(float value, int decimals, string text) =>
        Assert.Equal(text, ByteOrderUtil.FloatToFixed(value, decimals));

    [Theory]
    [InlineData("12", "12")]
    [InlineData("123", "123")]
    [InlineData("1234567", "1 234 567")]
    [InlineData("-123", "-123")]
    [InlineData("12 345", "12 345")]
    public void Thousands_stand_apart(string number, string spaced) => Assert.Equal(spaced, Tools.addNumberSpacing(number));

    [Theory]
    [InlineData(1023, "1023B")]
    [InlineData(2097152, "2.0MB")]
    [InlineData(long.MaxValue, "8192.0PB")]
    public void Sizes_of_files(long bytes, string text) => Assert.Equal(text, Tools.bytesToHumanReadable(bytes, bytes < 1024 ? 0 : 1));

    [Theory]
    [InlineData("a,,b,", "a||b")]
    [InlineData("", "")]
    [InlineData("a", "a")]
    [InlineData(",", "")]
    public void Pieces_between_separators_may_be_empty_except_the_last(string text, string pieces)
    {
        List<string> found = [];
        // In "a,,b," the empty piece between the commas is reported, while the one after the final
        // comma is not.
        TextUtil.SplitForEach(text, ',', found.Add);
        Assert.Equal(pieces, string.Join('|', found));
    }
}
