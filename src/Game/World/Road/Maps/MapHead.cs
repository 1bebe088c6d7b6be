namespace Game;

/// <summary>What a file says before its first block, and what it takes over from another one.</summary>
internal sealed class MapHead
{
    private static readonly string[] Families = ["Obstacle_", "Collectable_"];
    private static readonly string[] Kinds = [.. Families.SelectMany(family => Enum.GetNames<LaneObjectType>()
        .Where(name => name.StartsWith(family, StringComparison.Ordinal)).Select(name => name[family.Length..]))];

    public Dictionary<string, MapThing> Words { get; private init; } = [];
    /// <summary>Those of the words that something was put down by.</summary>
    public HashSet<MapThing> Used { get; } = [];
    public Doc? Site { get; set; }
    public MapDressing Dressing { get; set; } = new(Chance: 0, []);
    /// <summary>Slices of land with nothing over the road: who takes off from a ramp flies there.</summary>
    public List<int> OpenLand { get; } = [];

    /// <summary>Reads a thing: a word of the head alone, or a kind with its number and fields.</summary>
    public MapThing TakeThing(MapWords words, ContentFile file, string otherwise = "a thing is expected here")
    {
        bool own = words.Skip("own");
        Doc word = words.Take(otherwise);
        string name = word.AsText();
        if (!own && Words.TryGetValue(name, out MapThing? known))
        {
            Used.Add(known);
            return known;
        }
        string kind = name.Split(':')[0];
        Doc? fields = null;
        if (words.Peek is ['{', ..])
        {
            Doc text = words.Take("");
            fields = file.ParseValue(text.AsText(), text.Line, text.Column);
        }
        foreach (string family in Families)
            if (Enum.TryParse(family + kind, out LaneObjectType type))
                return new MapThing(type, Variants(word, name[kind.Length..]), own, fields);
        throw word.Unknown("there is no " + kind, kind, Words.Keys.Concat(Kinds));
    }

    private static (int First, int Last) Variants(Doc word, string text)
    {
        if (text.Length == 0) return (1, 1);
        string[] ends = text[1..].Split('-');
        return int.TryParse(ends[0], NumberStyles.None, CultureInfo.InvariantCulture, out int first) && first > 0
            && int.TryParse(ends[^1], NumberStyles.None, CultureInfo.InvariantCulture, out int last) && last >= first && ends.Length < 3
            ? (first, last) : throw word.Fault("which one? H1:2, or H1:1-3 for any of three");
    }
}
