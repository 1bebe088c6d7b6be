/*
 * Puts a sign or slash around culture-invariant digits without grouping: Of(3, 1000) gives
 * "3/1000", Times(5) gives "x5".
 */
namespace Game;

/// <summary>How amounts are written on all screens.</summary>
public static class NumberText
{
    public static string Times(int amount) => "x" + ByteOrderUtil.IntToText(amount);
    public static string Plus(int amount) => "+" + ByteOrderUtil.IntToText(amount);
    public static string Of(int done, int all) => ByteOrderUtil.IntToText(done) + "/" + ByteOrderUtil.IntToText(all);
}
