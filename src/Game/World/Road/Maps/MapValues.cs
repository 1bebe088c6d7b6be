namespace Game;

/// <summary>Makes values of a map's file that stand where the words stand they come from.</summary>
internal sealed class MapValues(ContentFile file)
{
    public Doc Text(Doc at, string text) => file.NewValue(DocKind.Text, at.Line, at.Column, text);
    public Doc Flag(Doc at, bool flag) => file.NewValue(DocKind.Bool, at.Line, at.Column, flag ? "true" : "false");
    public Doc Number(Doc at, float number) =>
        file.NewValue(DocKind.Number, at.Line, at.Column, number.ToString(CultureInfo.InvariantCulture));

    public Doc Vector(Doc at, float x, float y, float z) => List(at, [Number(at, x), Number(at, y), Number(at, z)]);

    public Doc List(Doc at, IEnumerable<Doc> items)
    {
        Doc list = file.NewValue(DocKind.Array, at.Line, at.Column);
        foreach (Doc item in items) list.Add(item);
        return list;
    }

    /// <summary>An object; of two fields with the same name the later one holds.</summary>
    public Doc Record(Doc at, IEnumerable<KeyValuePair<string, Doc>> fields)
    {
        Dictionary<string, Doc> last = [];
        foreach ((string name, Doc value) in fields) last[name] = value;
        Doc record = file.NewValue(DocKind.Object, at.Line, at.Column);
        foreach ((string name, Doc value) in last) record.Add(name, value);
        return record;
    }

    public Doc Record(Doc at, params (string Name, Doc Value)[] fields) =>
        Record(at, fields.Select(field => KeyValuePair.Create(field.Name, field.Value)));
}
