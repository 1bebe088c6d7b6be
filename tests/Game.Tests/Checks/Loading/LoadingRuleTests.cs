/*
 * Tests two content checks, one for numbered prefab series and one for the translation table. A
 * test builds content in memory, Check runs the checks on it for one code, and the faults are
 * compared with the place or text id expected.
 */
namespace Game.Tests;

public sealed class LoadingRuleTests
{
    private static IEnumerable<string> Check(string code, MemorySource content)
    {
        using TestHost host = new(content, typeof(ResLoad).Assembly);
        return TestHost.CheckContent(code);
    }

    /// <summary>
    /// The fault names the number after the gap, once: 01 02 04 05 reports 04 and not 05. A number
    /// without its leading zero, such as 1, is at fault too.
    /// </summary>
    [Theory]
    [InlineData("01 02 03", "")]
    [InlineData("01 02 04 05", "04")]
    [InlineData("02 03", "02")]
    [InlineData("1 02", "1")]
    [InlineData("01 02 03 04 05 06 07 08 09 10 12", "12")]
    public void Series_are_numbered_from_01_without_a_gap(string numbers, string found)
    {
        MemorySource files = new();
        foreach (string number in numbers.Split(' ')) files["resources/Prefabs/A/" + number + ".prefab"] = "{}";
        // A second folder begins again at 01, which must not count as part of A's series.
        files["resources/Prefabs/B/01.prefab"] = "{}";
        string place = "resources/Prefabs/A/" + found + ".prefab(1,1)";
        Assert.Equal(found.Length > 0 ? 1 : 0, Check("C002", files).Count(fault => fault.StartsWith(place, StringComparison.Ordinal)));
    }

    [Fact]
    public void Translations_have_the_same_rows_and_places_in_all_languages()
    {
        string[] ids = Enum.GetNames<TextId>();
        // Two head rows come first, so ids[8] stands in rows[10].
        List<string> rows = ["\tEnglish\tGerman", "\tEnglish\tDeutsch", .. ids.Select(id => id + "\tone {0}\teins {0}")];
        Assert.Empty(Faults());
        rows[10] = ids[8] + "\tone {0}\teins";
        rows[11] = ids[9] + "\tone {0}";
        rows[12] = ids[10] + "\tone\t";
        rows[13] = ids[10] + "\tone: \teins:";
        // The damaged rows lack a placeholder, a column and a translation. The last one repeats
        // ids[10] where ids[11] belongs and also differs in the space after its colon, so ids[10]
        // is named three times.
        Assert.Equal([8, 9, 10, 10, 10],
            Faults().Select(fault => Array.FindIndex(ids, id => fault.Contains("\"" + id + "\"", StringComparison.Ordinal))));
        rows = [.. rows[..5], ""];
        Assert.Contains(ByteOrderUtil.IntToText(ids.Length), Faults().First(), StringComparison.Ordinal);

        // Joins the rows anew at each call, so changes made to them in between are seen.
        IEnumerable<string> Faults() => Check("C081", new MemorySource { ["resources/RUdeza/translations.txt"] = string.Join('\n', rows) });
    }
}
