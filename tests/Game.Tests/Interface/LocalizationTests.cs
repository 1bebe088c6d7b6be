/*
 * Tests LocalizationTable, the labels that show its texts and the duration formats that use its
 * units. Load parses rows and picks a language column, counted from 1; the static Get and Format
 * then answer from the table loaded last. xUnit makes a new instance of the class for each case,
 * so each begins with a fresh host and Dispose ends it.
 */
using System.Text;

namespace Game.Tests;

public sealed class LocalizationTests : IDisposable
{
    /// <summary>
    /// The first row holds language keys, the second their native names, and then one row follows
    /// for each TextId in numeric order. Ids 0 to 3 have rows; id 4 has none and so shows its own
    /// name. The escaped newline is two characters in the table and becomes a line break, whereas
    /// the backslash in c:\temp must survive.
    /// </summary>
    private const string Rows = "\tEnglish\tGerman\tChineseSimplified\n\tEnglish\tDeutsch\t简体中文\n"
        + "loc_none\tnothing\t\t\ntxt_chests\tChests\tTruhen\t宝箱\n"
        + "txt_open_for\tOpen\\nfor\tc:\\temp\t\ntxt_free\t{0} free\t{0} gratis {1}\t免费";

    private readonly TestHost host = new(null, typeof(ResLoad).Assembly);

    public void Dispose() => host.Dispose();

    private static LocalizationTable Load(string rows, int language)
    {
        LocalizationTable table = LocalizationTable.Create(rows);
        table.LoadLanguage(language);
        return table;
    }

    private static string[] Texts => [.. Enumerable.Range(0, 5).Select(id => LocalizationTable.Get((TextId)id))];

    [Theory]
    [InlineData(1, "", "Chests", "Open\nfor", "{0} free", "txt_open_now_caps")]
    [InlineData(2, "", "Truhen", "c:\\temp", "{0} gratis {1}", "txt_open_now_caps")]
    [InlineData(3, "", "宝箱", "", "免费", "txt_open_now_caps")]
    public void Each_language_is_a_column_and_a_missing_row_shows_its_id(int language, params string[] texts)
    {
        Load(Rows, language);
        // loc_none gives an empty text although its row has one. The empty Chinese cell gives an
        // empty text too, not the id.
        Assert.Equal(texts, Texts);
        LocalizationTable table = Load(Rows.Replace("\n", "\r\n", StringComparison.Ordinal), language);
        Assert.Equal(texts, Texts);
        Assert.Equal(["English", "Deutsch", "简体中文"], table.listLanguageNativeNames);
        // Only 1 to 3 exist here, so both calls are ignored and the earlier language stays loaded.
        table.LoadLanguage(4);
        table.LoadLanguage(0);
        Assert.Equal((language, "?", "ChineseSimplified", "?"),
            (table.loadedLang, table.GetLanguageKey(0), table.GetLanguageKey(3), table.GetLanguageKey(4)));
    }

    [Theory]
    [InlineData("\n")]
    [InlineData("\ntxt_open_now_caps\tonly one")]
    public void A_broken_table_shows_ids_instead_of_wrong_texts(string end)
    {
        Load(Rows + end, 2);
        // The row of txt_chests is itself in order: one blank or short row at the end is enough to
        // make the whole table fall back to ids.
        Assert.Equal("txt_chests", LocalizationTable.Get(TextId.txt_chests));
    }

    [Fact]
    public void Texts_without_a_table_are_empty_and_one_without_its_languages_is_refused()
    {
        Assert.Equal("", LocalizationTable.Get(TextId.txt_chests));
        // The row with native names is missing here.
        Assert.Throws<FormatException>(() => LocalizationTable.Create("\tEnglish"));
    }

    [Fact]
    public void A_text_with_other_places_than_expected_shows_as_it_is_written()
    {
        Load(Rows, 1);
        Assert.Equal("3 free", LocalizationTable.Format(TextId.txt_free, 3));
        Load(Rows, 2);
        // The German text wants a second value that the call does not give, so the raw text is
        // returned instead of an exception.
        Assert.Equal("{0} gratis {1}", LocalizationTable.Format(TextId.txt_free, 3));
    }

    [Theory]
    [InlineData("de-AT", 2)]
    [InlineData("zh-CN", 3)]
    [InlineData("zh-SG", 3)]
    [InlineData("zh", 3)]
    [InlineData("zh-TW", 1)]
    [InlineData("fr-FR", 1)]
    [InlineData("", 1)]
    public void The_first_language_is_the_systems_or_english(string culture, int language)
    {
        CultureInfo before = CultureInfo.CurrentCulture;
        CultureInfo.CurrentCulture = new CultureInfo(culture);
        try { Assert.Equal(language, LocalizationTable.Create(Rows).GetSystemLanguage()); }
        finally { CultureInfo.CurrentCulture = before; }
    }

    [Theory]
    [InlineData("1\tBoxes\tKisten\t箱\n3\tNo\\nprice\tUmsonst\t无", "Kisten", "Umsonst")]
    [InlineData("1\tBoxes\tKisten\t箱\r\n\r\n3\ta\tb\tc\r\n", "Kisten", "b")]
    [InlineData("1\tBoxes\tKisten\t箱\n999\ta\tb\tc\n3\ta\tb\tc", "Kisten", "{0} gratis {1}")]
    [InlineData("1\tBoxes\tKisten\t箱\nx\ta\tb\tc\n3\ta\tb\tc", "Kisten", "{0} gratis {1}")]
    [InlineData("1\tBoxes\tKisten\t箱\n3\ta", "Truhen", "{0} gratis {1}")]
    [InlineData("", "Truhen", "{0} gratis {1}")]
    public void The_server_can_replace_single_texts(string rows, string chests, string free)
    {
        LocalizationTable table = Load(Rows, 2);
        // This first set must vanish without trace once the second is given, even if the second is
        // empty or cannot be used.
        table.SetOverrideText("1\tx\tx\tx");
        table.ApplyOverrides();
        table.SetOverrideText(rows);
        table.ApplyOverrides();
        // Rows are keyed by the number of the TextId. Blank lines are skipped; an unknown or
        // unreadable number ends the reading, but rows before it count. A row too short for the
        // loaded language discards the set for that language, so "Truhen" stays.
        Assert.Equal(["", chests, "c:\\temp", free, "txt_open_now_caps"], Texts);
        table.LoadLanguage(1);
        // Overrides outlast a change of language. The row "3, a" does reach the English column, so
        // that set applies here although German refused it.
        Assert.Equal(rows.Length > 0 ? "Boxes" : "Chests", LocalizationTable.Get(TextId.txt_chests));
    }

    [Theory]
    [InlineData(1, 125, "2m 5s", "2m", "2m")]
    [InlineData(1, 3600, "60m 0s", "1h ", "1h ")]
    [InlineData(1, 7500, "125m 0s", "2h 5m", "2h 5m")]
    [InlineData(1, 59, "0m 59s", "59s", "59s")]
    [InlineData(1, 90000, "60m 0s", "25h ", "1d 1h")]
    [InlineData(1, 259200, "0m 0s", "72h ", "3d ")]
    [InlineData(2, 97500, "185min 0s", "27h 5min", "1T 3h")]
    [InlineData(3, 97500, "185分 0秒", "27小时 5分", "1天 3小时")]
    [InlineData(4, 97500, "185мин 0с", "27ч 5мин", "1д 3ч")]
    public void Durations_speak_the_players_language(int language, int seconds, string minutes, string hours, string days)
    {
        Load(Encoding.UTF8.GetString(TestHost.Content.Read("resources/RUdeza/translations.txt")!), language);
        Assert.Equal(minutes, Tools.returnTimeInMinutesSecondsFormat(seconds));
        Assert.Equal(hours, Tools.returnTimeInHoursMinutesSecondsFormat(seconds));
        Assert.Equal(days, Tools.returnTimeInDaysHoursMinutesSecondsFormat(seconds));
    }

    [Fact]
    public void Labels_follow_the_language_and_keep_what_has_no_id()
    {
        Load(Rows, 1);
        (LocalizationUIElement label, UiText text) = Label(TextId.txt_chests);
        (_, UiText plain) = Label(TextId.loc_none);
        (LocalizationUIElement hidden, UiText later) = Label(TextId.txt_chests);
        Assert.Equal(("Chests", "own"), (text.Text, plain.Text));
        hidden.Node.Active = false;
        new Node("Settings").Add<Settings>().langIndexChanged(2);
        // The inactive label misses the change and catches up when it is activated.
        Assert.Equal(("Truhen", "own", "Chests"), (text.Text, plain.Text, later.Text));
        hidden.Node.Active = true;
        Assert.Equal("Truhen", later.Text);

        label.isANumber = true;
        label.text = "1234567";
        Assert.Equal(("1 234 567", "1 234 567"), (text.Text, label.text));
        // A plain refresh keeps a text that was set by hand; only a forced one returns to the text
        // of the id.
        label.refresh();
        Assert.Equal("1 234 567", text.Text);
        label.refresh(force: true);
        Assert.Equal("Truhen", text.Text);
    }

    private static (LocalizationUIElement, UiText) Label(TextId id)
    {
        // Built inactive so that the id is set before the label first wakes and reads it.
        Node node = new("Label") { Active = false };
        UiText text = node.Add<UiText>();
        text.Text = "own";
        LocalizationUIElement label = node.Add<LocalizationUIElement>();
        label.id = id;
        node.Active = true;
        return (label, text);
    }
}
