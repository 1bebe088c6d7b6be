/*
 * Keeps values in Preferences, with the names of an enumeration's members as keys. The accessors
 * turn the key into text and pass it on; nothing is cached here.
 */
namespace Game;

/// <summary>Settings of this device that go by the names of an enumeration.</summary>
public sealed class EnumPrefs<K> where K : struct, Enum
{
    public int GetInt(K key, int otherwise = 0) => Preferences.GetInt(Name(key), otherwise);
    public void SetInt(K key, int value) => Preferences.Set(Name(key), value);

    /// <summary>
    /// Any number but 0 reads as true. The default takes the same way: true is asked for as 1, and
    /// 1 != 0.
    /// </summary>
    public bool GetBool(K key, bool otherwise = false) => GetInt(key, otherwise ? 1 : 0) != 0;
    public void SetBool(K key, bool value) => SetInt(key, value ? 1 : 0);

    /// <summary>
    /// Renaming a member loses its stored value, and two enumerations with a member of the same
    /// name share one entry.
    /// </summary>
    private static string Name(K key) => key.ToString();

    // Nothing in the game calls these yet.
    public float GetFloat(K key, float otherwise = 0) => Preferences.GetFloat(Name(key), otherwise);
    public void SetFloat(K key, float value) => Preferences.Set(Name(key), value);
    public string GetString(K key, string otherwise = "") => Preferences.GetText(Name(key), otherwise);
    public void SetString(K key, string value) => Preferences.Set(Name(key), value);
    public void DeleteKey(K key) => Preferences.Delete(Name(key));

    public void DeleteAll()
    {
        foreach (string name in Enum.GetNames<K>()) Preferences.Delete(name);
    }

    public void Save() => Preferences.Save();
}
