namespace Engine;

/// <summary>What only objects have; most values of a file are none.</summary>
internal sealed class DocFields
{
    /// <summary>From so many fields on, names are looked up in a table: a hostile text must not cost its length squared.</summary>
    private const int TableFrom = 16;

    private Dictionary<string, Doc>? table;

    public List<KeyValuePair<string, Doc>> All { get; } = [];
    public Doc? From { get; set; }
    public FileScope[] RootOf { get; set; } = [];

    public Doc? Find(string name)
    {
        if (table is not null) return table.GetValueOrDefault(name);
        foreach (KeyValuePair<string, Doc> field in All)
            if (field.Key == name) return field.Value;
        return null;
    }

    public void Add(string name, Doc value)
    {
        All.Add(new KeyValuePair<string, Doc>(name, value));
        if (All.Count == TableFrom) table = new Dictionary<string, Doc>(All);
        else table?.Add(name, value);
    }
}
