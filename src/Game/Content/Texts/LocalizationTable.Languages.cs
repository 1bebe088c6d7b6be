namespace Game;

public sealed partial class LocalizationTable
{
    /// <summary>0 when there is no such language.</summary>
    public int FindLanguage(string key) => listLanguages.IndexOf(key) + 1;

    /// <summary>The language of the player's system, or the first one.</summary>
    public int GetSystemLanguage() => Math.Max(FindLanguage(SystemLanguage(App.Culture)), 1);

    public string GetLanguageKey(int language) => language >= 1 && language <= listLanguages.Count ? listLanguages[language - 1] : "?";

    /// <summary>Keys are the languages' English names. The two ways to write Chinese count as two languages.</summary>
    private static string SystemLanguage(CultureInfo culture)
    {
        for (; culture.Parent.Name.Length > 0; culture = culture.Parent)
        {
            if (culture.Name == "zh-Hans") return "ChineseSimplified";
            if (culture.Name == "zh-Hant") return "ChineseTraditional";
        }
        return culture.Name == "zh" ? "ChineseSimplified" : culture.EnglishName;
    }
}
