/*
 * Holds preferences in memory in one dictionary each for int, float and text, backed by
 * preferences.json in the given folder. The constructor reads the file once; after that, lookups
 * use memory alone, while Set, Delete and Clear must run on the main thread and note whether
 * anything changed. Nothing reaches the disk until Save, which does nothing without a change. A
 * file that cannot be read is moved aside if possible, and the store starts empty.
 */
using System.Text.Json;
using System.Text.Json.Serialization;

namespace Engine;

/// <summary>One host's preferences and their file. A key has a value of one type at a time.</summary>
internal sealed class PreferenceStore
{
    /// <summary>
    /// Used for writing alone. NaN and the infinities have no JSON number, so they are written as
    /// strings, which the float reader in Read accepts beside numbers.
    /// </summary>
    private static readonly JsonSerializerOptions Format = new()
    {
        WriteIndented = true, RespectNullableAnnotations = true, NumberHandling = JsonNumberHandling.AllowNamedFloatingPointLiterals,
    };

    private readonly string path;
    private readonly Values values;
    private bool changed;

    public PreferenceStore(string folder)
    {
        path = Path.Combine(folder, "preferences.json");
        values = Read();
    }

    public static PreferenceStore? Current { get; set; }

    public Dictionary<string, int> Ints => values.Ints;
    public Dictionary<string, float> Floats => values.Floats;
    public Dictionary<string, string> Texts => values.Texts;

    /// <summary>
    /// The kind must be one of this store's own dictionaries: Delete takes the key out of those,
    /// which keeps a key to one type. Setting 3 over the text "a" removes the text first.
    /// </summary>
    public void Set<T>(Dictionary<string, T> kind, string key, T value)
    {
        MainThread.Check();
        if (kind.TryGetValue(key, out T? old) && EqualityComparer<T>.Default.Equals(old, value)) return;
        Delete(key);
        kind[key] = value;
        changed = true;
    }

    public bool Has(string key) => Ints.ContainsKey(key) || Floats.ContainsKey(key) || Texts.ContainsKey(key);

    public void Delete(string key)
    {
        MainThread.Check();
        // The single | runs every removal; with || the later ones would be skipped once one had
        // found the key.
        changed |= Ints.Remove(key) | Floats.Remove(key) | Texts.Remove(key);
    }

    public void Clear()
    {
        MainThread.Check();
        // Counted before the clearing, so that clearing an empty store causes no write.
        changed |= Ints.Count + Floats.Count + Texts.Count > 0;
        Ints.Clear();
        Floats.Clear();
        Texts.Clear();
    }

    public void Save()
    {
        if (!changed) return;
        try
        {
            SafeFile.Write(path, JsonSerializer.SerializeToUtf8Bytes(values, Format));
            // Reached only after a successful write; when the write is refused the flag stays set
            // and the next Save tries again.
            changed = false;
        }
        catch (Exception e) when (IsRefused(e)) { Log.Exception(e, "saving " + path); }
    }

    private Values Read()
    {
        if (!File.Exists(path)) return new Values();
        try
        {
            // The serializer would look at the types first, and the window waits for this.
            using JsonDocument file = JsonDocument.Parse(File.ReadAllBytes(path));
            return new Values
            {
                Ints = Read(file, nameof(Ints), static value => value.GetInt32()),
                Floats = Read(file, nameof(Floats), static value => value.ValueKind == JsonValueKind.String
                    ? float.Parse(value.GetString()!, CultureInfo.InvariantCulture) : value.GetSingle()),
                Texts = Read(file, nameof(Texts), static value => value.GetString()!),
            };
        }
        catch (Exception e) when (e is JsonException or FormatException or InvalidOperationException || IsRefused(e))
        {
            Log.Error("The preferences can't be read and begin anew; " + SetAside() + " (" + e.Message + ")");
            return new Values();
        }
    }

    /// <summary>Tells what has become of the file.</summary>
    private string SetAside()
    {
        string aside = path + ".damaged";
        try { File.Move(path, aside, overwrite: true); }
        catch (Exception e) when (IsRefused(e)) { return "the old file stays " + path; }
        return "the old file is now " + aside;
    }

    private static bool IsRefused(Exception e) => e is IOException or UnauthorizedAccessException;

    /// <summary>
    /// A missing section gives an empty dictionary, and of a repeated name the last value stays. A
    /// value of the wrong kind throws, which makes the caller give up the whole file.
    /// </summary>
    private static Dictionary<string, T> Read<T>(JsonDocument file, string kind, Func<JsonElement, T> read)
    {
        Dictionary<string, T> values = [];
        if (!file.RootElement.TryGetProperty(kind, out JsonElement stored)) return values;
        foreach (JsonProperty value in stored.EnumerateObject()) values[value.Name] = read(value.Value);
        return values;
    }

    private sealed record Values
    {
        public Dictionary<string, int> Ints { get; init; } = [];
        public Dictionary<string, float> Floats { get; init; } = [];
        public Dictionary<string, string> Texts { get; init; } = [];
    }
}
