namespace Varnel.Base;

public abstract partial class SettingsBase
{
    private static KeyValueSettings? Stored => Database.Database.instance.Live()?.settingsDevice;

    /// <summary>A setting that belongs to this device, not to the player; empty when there is none.</summary>
    public static string GetSettingDevice(DeviceSettingKey key) => Stored?.getValue((int)key) ?? "";

    public static void SetSettingDevice(DeviceSettingKey key, string value, bool writeNow)
    {
        if (Stored is not { } stored) return;
        stored.setValue((int)key, value);
        if (writeNow && stored.changedCount > 0) Database.Database.instance!.executeAsync(stored.buildUpdateJobs(null)!);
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
    }
}
