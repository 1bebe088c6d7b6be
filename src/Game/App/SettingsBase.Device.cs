namespace Varnel.Base;

public abstract partial class SettingsBase
{
    /// <summary>Shows the game in another language, and remembers it.</summary>
    public void langIndexChanged(int language)
    {
        if (LocalizationTable.instance is not { } texts) return;
        texts.LoadLanguage(language);
        List<LocalizationUIElement> elements = [];
        Scenes.All(elements);
        foreach (LocalizationUIElement element in elements) element.refresh();
    }
}
