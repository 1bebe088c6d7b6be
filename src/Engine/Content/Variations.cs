namespace Engine;

/// <summary>
/// Lays files over those that they vary with "from": objects key by key, everything else replaces, null takes away.
/// Inherited keys keep their order, new ones come after them.
/// </summary>
internal sealed class Variations(Func<string, (string Path, Doc Doc)?> open)
{
    /// <summary>A value that takes part in a merging, and the file that it was written in.</summary>
    private readonly record struct Layer(Doc Value, FileScope Scope);

    public Doc Resolve(string path, Doc file)
    {
        FileScope scope = new(path, null);
        Doc result = Merge([new Layer(file, scope)]);
        result.RootOf = [.. result.RootOf, scope];
        return result;
    }

    /// <summary>The uppermost layer comes first.</summary>
    private Doc Merge(List<Layer> layers)
    {
        Layer top = layers[0];
        Doc result = new(top.Value, top.Scope);
        if (top.Value.Kind == DocKind.Array)
            foreach (Doc item in top.Value.Items) result.Add(Merge([new Layer(item, top.Scope)]));
        if (top.Value.Kind != DocKind.Object) return result;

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
            if (names.Scope.Includes(varied.Path)) throw from.Fault(from.AsText() + " would have to contain itself", ContentCodes.Circle);
            if (varied.Doc.Kind != DocKind.Object) throw from.Fault(from.AsText() + " holds no object that could be varied");
            names = new Layer(varied.Doc, new FileScope(varied.Path, names.Scope));
            layers.Add(names);
            result.RootOf = [.. result.RootOf, names.Scope];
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
