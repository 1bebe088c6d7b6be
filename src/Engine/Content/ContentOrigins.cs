namespace Engine;

/// <summary>What was made from which part of the content, kept while it is checked.</summary>
internal sealed class ContentOrigins
{
    private readonly Dictionary<EngineObject, Doc> places = [];
    private readonly List<EngineObject> objects = [];

    /// <summary>In the order in which they were made.</summary>
    public IReadOnlyList<EngineObject> Objects => objects;

    public void Add(EngineObject made, Doc from)
    {
        if (places.TryAdd(made, from)) objects.Add(made);
    }

    /// <summary>Where the value of a field stands, such as "Groups[2].Skills[0].Time", or the nearest thing around it.</summary>
    public Doc? Find(EngineObject at, string field)
    {
        if (!places.TryGetValue(at, out Doc? place)) return null;
        foreach (string part in field.Split(['.', '[', ']'], StringSplitOptions.RemoveEmptyEntries))
        {
            Doc? inner = place[part];
            if (inner is null && int.TryParse(part, NumberStyles.None, CultureInfo.InvariantCulture, out int index))
                inner = place.Items.ElementAtOrDefault(index);
            if (inner is null) break;
            place = inner;
        }
        return place;
    }
}
