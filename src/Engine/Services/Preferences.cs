namespace Engine;

/// <summary>Small settings of this device by name. A value of another type gives the default.</summary>
public static class Preferences
{
    private static PreferenceStore Store => PreferenceStore.Current ?? throw new InvalidOperationException("No program is running.");

    public static int GetInt(string key, int otherwise = 0) => Store.Ints.GetValueOrDefault(key, otherwise);
    public static float GetFloat(string key, float otherwise = 0) => Store.Floats.GetValueOrDefault(key, otherwise);
    public static string GetText(string key, string otherwise = "") => Store.Texts.GetValueOrDefault(key, otherwise);
    public static void Set(string key, int value) => Store.Set(Store.Ints, key, value);
    public static void Set(string key, float value) => Store.Set(Store.Floats, key, value);
    public static void Set(string key, string value) => Store.Set(Store.Texts, key, value);
    public static bool Has(string key) => Store.Has(key);
    public static void Delete(string key) => Store.Delete(key);
    public static void DeleteAll() => Store.Clear();

    /// <summary>Writes all values now; the end of the program does so too.</summary>
    public static void Save() => Store.Save();
}
