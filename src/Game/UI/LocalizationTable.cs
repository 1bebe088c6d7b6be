/*
 * Keeps the known languages and the number of the loaded one, and offers texts by TextId, either
 * on a table or through a static shortcut.
 */
namespace Game;

/// <summary>The texts of the interface in the player's language.</summary>
public sealed partial class LocalizationTable
{
    /// <summary>
    /// Null until assigned; the setter is public, so the shared table can be replaced from outside.
    /// </summary>
    public static LocalizationTable? instance { get; set; }

    /// <summary>
    /// The list's own index starts at 0 while loadedLang counts from 1, so the two must not be
    /// mixed.
    /// </summary>
    public List<string> listLanguages { get; } = [];
    public List<string> listLanguageNativeNames { get; } = [];
    /// <summary>Counted from 1; 0 before the first one is loaded.</summary>
    public int loadedLang { get; private set; }

    public static LocalizationTable Create(string tableText) => NotYet.Answer<LocalizationTable>(new());
    public int FindLanguage(string key) => NotYet.Answer(0);
    public int GetSystemLanguage() => NotYet.Answer(0);
    public void LoadLanguage(int language) => NotYet.Say();
    public string GetLanguageKey(int language) => NotYet.Answer("");
    public static string Get(TextId id) => NotYet.Answer("");
    public string GetText(TextId id) => NotYet.Answer("");
    public void SetOverrideText(string? text) => NotYet.Say();
    public void ApplyOverrides() => NotYet.Say();
}
