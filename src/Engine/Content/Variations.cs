namespace Engine;

/// <summary>
/// Lays files over those that they vary with "from": objects key by key, everything else replaces, null takes away.
/// Inherited keys keep their order, new ones come after them.
/// </summary>
internal sealed class Variations(Func<string, Doc?> open)
{
    /// <summary>A value that takes part in a merging, and the file that it was written in.</summary>
    private readonly record struct Layer(Doc Value, FileScope Scope);

    public Doc Resolve(Doc file)
    {
        Doc result = Take(file, file.Scope);
        result.AddRoot(file.Scope);
        return result;
    }

    /// <summary>A value over which nothing is laid.</summary>
    private Doc Take(Doc value, FileScope scope)
    {
        if (value["from"] is { } from && IsVariation(from)) return Merge([new Layer(value, scope)]);
        Doc result = new(value, scope);
        foreach ((string key, Doc field) in value.Fields) result.Add(key, Take(field, scope));
        foreach (Doc item in value.Items) result.Add(Take(item, scope));
        return result;
    }

    /// <summary>The uppermost layer comes first.</summary>
    private Doc Merge(List<Layer> layers)
    {
        Layer top = layers[0];
        if (top.Value.Kind != DocKind.Object) return Take(top.Value, top.Scope);
        Doc result = new(top.Value, top.Scope);

        int objects = layers.FindIndex(layer => layer.Value.Kind != DocKind.Object);
        if (objects > 0) layers.RemoveRange(objects, layers.Count - objects);
        AddVaried(layers, result);
        foreach (string key in Keys(layers))
        {
            List<Layer> values = [];
            foreach (Layer layer in layers)
                if (layer.Value[key] is { } value) values.Add(new Layer(value, layer.Scope));
            if (values[0].Value.Kind != DocKind.Null || values.Count == 1) result.Add(key, Merge(values));
        }
        return result;
    }

    /// <summary>Puts the file that the uppermost "from" names below all layers, and those that it varies itself.</summary>
    private void AddVaried(List<Layer> layers, Doc result)
    {
        Layer names = layers.Find(layer => layer.Value["from"] is not null);
        while (names.Value?["from"] is { } from && IsVariation(from))
        {
            result.From ??= new Doc(from, names.Scope);
            if (open(from.AsText()) is not { } varied) throw from.Missing(from.AsText());
            if (names.Scope.Includes(varied.Scope.Path))
                throw from.Fault(from.AsText() + " would have to contain itself", ContentCodes.Circle);
            if (varied.Kind != DocKind.Object) throw from.Fault(from.AsText() + " holds no object that could be varied");
            names = new Layer(varied, new FileScope(varied.Scope.Path, varied.Scope.Name, names.Scope));
            layers.Add(names);
            result.AddRoot(names.Scope);
        }
    }

    /// <summary>Fields of data may be called "from" as well; only a path makes a variation.</summary>
    private static bool IsVariation(Doc from) =>
        from.Kind == DocKind.Text && from.AsText() is var text && !text.StartsWith('#') && Path.HasExtension(text);

    private static IEnumerable<string> Keys(List<Layer> layers)
    {
        if (layers.Count == 1) return layers[0].Value.Fields.Select(field => field.Key).Where(key => !IsFrom(layers, key));
        HashSet<string> seen = [];
        return Enumerable.Reverse(layers).SelectMany(layer => layer.Value.Fields).Select(field => field.Key)
            .Where(key => seen.Add(key) && !IsFrom(layers, key));
    }

    private static bool IsFrom(List<Layer> layers, string key) =>
        key == "from" && layers.Exists(layer => layer.Value["from"] is { } from && IsVariation(from));
}
