/*
 * Gives meaning to the texts in one file's values: colours, assets, nodes and data assets written
 * in place. A reference is split at its first "#": the part before it names a file that the store
 * loads, the part behind it leads down from the root node. Values that cannot be used throw a
 * fault at their own place, while unknown or unread fields are only reported to the file.
 */
namespace Engine;

/// <summary>The values of content files, where texts may stand for assets, nodes and named colours.</summary>
internal sealed class ContentValues(ContentFile file) : ValueReader
{
    /// <summary>
    /// Eight texts are tried, the value's own and seven colours behind it. With "a": "b" and "b":
    /// "a" the search would otherwise never end.
    /// </summary>
    private const int ColorNameDepth = 8;

    protected override void Refuse(DocException fault) => file.Report(fault);

    protected override void Unknown(Doc value, string name, StoredClass of)
    {
        // DataAssetReader.Make takes the class from "type", so it is no unknown field there.
        if (name == "type" && typeof(DataAsset).IsAssignableFrom(of.Type)) return;
        file.Report(value, ContentCodes.Name,
            of.Type.Name + " has no field " + name + NearName.Hint(name, of.Members.Select(member => member.Name)));
    }

    protected override void Written(Doc value, StoredMember member)
    {
        // Without compiled code to ask, the result is null and not false, so nothing is reported.
        if (file.Store.Code?.Reads(member) == false)
            file.Report(value, ContentCodes.Unread, "no code reads " + member.Member.DeclaringType!.Name + "." + member.Name);
    }

    protected override Color Color(Doc value)
    {
        Doc named = value;
        for (int depth = 0; depth < ColorNameDepth; depth++)
        {
            string text = named.AsText();
            if (Engine.Color.TryParse(text, out Color color)) return color;
            // The next name is looked up from where the colour just found stands, but a fault
            // points to the value that began the search.
            named = FindColor(named, text) ?? throw value.Fault(
                text + " is neither #RRGGBB nor a name in \"colors\"" + NearName.Hint(text, ColorNames(value)), ContentCodes.Name);
        }
        throw value.Fault("the colour names lead in a circle", ContentCodes.Circle);
    }

    protected override EngineObject? Reference(Doc value, Type type)
    {
        string text = value.AsText();
        if (text.Length == 0) return null;
        int hash = text.IndexOf('#');
        EngineObject? asset;
        if (hash == 0)
        {
            asset = file.Roots?.Find(value.Scope);
            if (asset == null) throw value.Fault("only templates and scenes have nodes to refer to", ContentCodes.Node);
        }
        else
        {
            string path = hash < 0 ? text : text[..hash];
            if (file.Store.Resolve(path) is not { } found) throw value.Missing(path);
            // With a "#" the file must give a node to start from; the type wanted is applied by
            // Inside at the end of the path.
            asset = file.Store.Load(found, hash < 0 ? type : typeof(Node));
            // A file that cannot be read has already said so itself.
            if (asset == null && file.Store.Load(found, null) == null) return null;
        }
        if (hash >= 0 && asset != null) asset = Inside((Node)asset, text[(hash + 1)..], type, value);
        return asset != null ? asset : throw value.Fault(text + " is no " + type.Name, ContentCodes.Type);
    }

    protected override DataAsset Own(Doc value, Type type)
    {
        // This asset is only a part of the file, so it is not announced with Begin as
        // DataAssetReader.Read does.
        DataAsset asset = DataAssetReader.Make(file, value, type);
        DataAssetReader.Fill(file, asset, value);
        return asset;
    }

    /// <summary>The node at a path below the root, or what it has of the type wanted; ":1" means the second of them.</summary>
    private static EngineObject? Inside(Node root, string path, Type type, Doc at)
    {
        // "arm/hand:1" becomes the path "arm/hand" and index 1, which makes As pass over the first
        // matching component. Only digits count: "arm:left" stays whole, and the failed parse
        // leaves index 0.
        int colon = path.LastIndexOf(':'), index = 0;
        if (colon >= 0 && int.TryParse(path.AsSpan(colon + 1), NumberStyles.None, CultureInfo.InvariantCulture, out index))
            path = path[..colon];
        Node node = root;
        foreach (string name in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            Node? child = node.Child(name);
            if (child == null)
                throw at.Fault(node.Path + " has no child " + name
                    + NearName.Hint(name, Enumerable.Range(0, node.ChildCount).Select(i => node.Child(i).Name)), ContentCodes.Node);
            node = child;
        }
        return ContentStore.As(node, type, index);
    }

    private static Doc? FindColor(Doc from, string name)
    {
        // The nearest "colors" wins. A colour never finds itself, so "red": "red" in an inner
        // table leads to the "red" further out.
        for (Doc? place = from.Parent; place is not null; place = place.Parent)
            if (place["colors"]?[name] is { } color && color != from) return color;
        return null;
    }

    private static IEnumerable<string> ColorNames(Doc from)
    {
        for (Doc? place = from.Parent; place is not null; place = place.Parent)
            if (place["colors"] is { } colors)
                foreach ((string name, _) in colors.Fields) yield return name;
    }
}
