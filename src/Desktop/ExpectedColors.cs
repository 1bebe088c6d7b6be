namespace Desktop;

/// <summary>
/// Colours that a picture must show, whatever moves in it. Each line of their file holds a name, the left, top, right and
/// bottom of a place as parts of the picture, a colour, and how much of the place must have about that colour.
/// </summary>
internal static class ExpectedColors
{
    private const int Tolerance = 24;

    /// <summary>One text for each line that the picture does not fulfil.</summary>
    public static IEnumerable<string> Missing(IEnumerable<string> lines, int width, int height, Func<int, int, Color32> pixel)
    {
        foreach (string line in lines)
        {
            if (line.Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries) is not [var name, _, _, _, _, var color, var least] words
                || name[0] == '#') continue;
            float[] place = [.. words[1..5].Select(Number)];
            Color32 wanted = Color.Parse(color);
            int found = 0, all = 0;
            for (int y = (int)(place[1] * height); y < (int)(place[3] * height); y++)
                for (int x = (int)(place[0] * width); x < (int)(place[2] * width); x++, all++)
                    if (IsLike(pixel(x, y), wanted)) found++;
            float share = found / (float)Math.Max(all, 1);
            if (share < Number(least))
                yield return string.Create(CultureInfo.InvariantCulture, $"{name}: {share:P1} are {color}, not {Number(least):P0}");
        }
    }

    private static bool IsLike(Color32 a, Color32 b) =>
        Math.Abs(a.R - b.R) <= Tolerance && Math.Abs(a.G - b.G) <= Tolerance && Math.Abs(a.B - b.B) <= Tolerance;

    private static float Number(string text) => float.Parse(text, CultureInfo.InvariantCulture);
}
