namespace Varnel.Base;

public abstract partial class SettingsBase
{
    /// <summary>What this device has stored; empty when it has nothing.</summary>
    public static string GetSettingDevice(DeviceSettingKey key) =>
        DatabaseBase._instance.Live()?.settingsDevice?.getValue((int)key) ?? "";

    public static void SetSettingDevice(DeviceSettingKey key, string value, bool writeNow)
    {
        if (DatabaseBase._instance.Live() is not { settingsDevice: { } settings } database) return;
        settings.setValue((int)key, value);
        if (writeNow && settings.changedCount > 0) database.executeAsync(settings.buildUpdateJobs(null)!);
    }

    /// <summary>Shows the game in another language, and remembers it.</summary>
    public void langIndexChanged(int language)
    {
        if (LocalizationTable.instance is not { } texts) return;
        texts.LoadLanguage(language);
        SetSettingDevice(DeviceSettingKey.Lang, texts.GetLanguageKey(texts.loadedLang), writeNow: true);
        List<LocalizationUIElement> elements = [];
        Scenes.All(elements);
        foreach (LocalizationUIElement element in elements) element.refresh();
        // Some panels put their texts together.
        GUIPanels.instance.Live()?.UpdateAllGUIPanelsData(PanelUpdateKind.Everything);
    }
}
