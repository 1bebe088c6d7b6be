/*
 * Groups the files whose names are plain numbers by folder and ending, and compares each series in
 * order with the names the game expects.
 */
namespace Game;

/// <summary>Series of files such as "01", "02", "03". The game stops at the first number that it does not find.</summary>
public sealed class NumberedFilesRule : IContentCheck
{
    public string Code => "C002";

    public void Check(ContentCheck check)
    {
        foreach (IGrouping<(string?, string), string> series in
            check.Paths.Where(IsNumbered).GroupBy(path => (Path.GetDirectoryName(path), Path.GetExtension(path))))
        {
            int next = 0;
            foreach (string path in series.OrderBy(Number))
            {
                // With 01, 02 and 04 the third name should be 03, so 04 is reported. Names are
                // compared as text, so "3" does not pass for "03".
                string expected = ThemeInfoAsset.GetFileNumber(next++);
                if (Path.GetFileNameWithoutExtension(path) == expected) continue;
                if (check.Find<EngineObject>(path).Live() is { } file)
                    check.Error(this, file, "", "this and what follows is never found: there is no " + expected + " before it");
                // One gap shifts all later names, so a series is reported only once.
                break;
            }
        }
    }

    /// <summary>
    /// All is true for an empty name, hence the test of the length.
    /// </summary>
    private static bool IsNumbered(string path) =>
        Path.GetFileNameWithoutExtension(path) is { Length: > 0 } name && name.All(char.IsAsciiDigit);

    private static int Number(string path) => int.Parse(Path.GetFileNameWithoutExtension(path), CultureInfo.InvariantCulture);
}
