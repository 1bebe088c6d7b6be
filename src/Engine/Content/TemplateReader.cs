/*
 * Walks the document of a template or scene and creates its nodes, while Surroundings carry layer,
 * tag and roots down the recursion. ReadTemplate and ReadScene are the ways in: each hands its
 * result to the file with Begin, builds the tree and calls Furnish last. Build records each node
 * with its values, and Furnish works through these records. The lists are not emptied, so each
 * reading takes a new reader.
 */
namespace Engine;

/// <summary>
/// Builds the node trees of templates and scenes. All nodes come first, then the components, then their fields, so that
/// everything can refer to everything.
/// </summary>
internal sealed partial class TemplateReader(ContentFile file)
{
    /// <summary>
    /// Furnish passes over these keys. A new key for Build has to be added here too, or it is
    /// looked up as a component class and reported.
    /// </summary>
    private static readonly HashSet<string> OwnWords =
        ["at", "turn", "scale", "active", "layer", "tag", "persistent", "colors", "children"];
    /// <summary>
    /// The order counts: ReadWords goes through them as they stand here, before all other words.
    /// </summary>
    private static readonly string[] FirstWords = ["rect", "mesh", "shapes", "material"];

    /// <summary>
    /// Parents stand before their children, because Build adds a node before it goes down. The
    /// roots are kept as well, since Furnish needs them after the recursion is over.
    /// </summary>
    private readonly List<(Node Node, Doc Values, NodeRoots? Roots)> nodes = [];
    private readonly List<(Component Component, Doc Values, NodeRoots? Roots)> components = [];

    /// <summary>What a node hands down to those below it that say nothing else.</summary>
    private readonly record struct Surroundings(int Layer, string Tag, NodeRoots? Roots);

    public static Node ReadTemplate(ContentFile file)
    {
        Node root = Node.Template(file.Name);
        file.Begin(root);
        TemplateReader reader = new(file);
        reader.Build(root, file.Doc, new Surroundings(0, "", null));
        reader.Furnish();
        return root;
    }

    public static SceneAsset ReadScene(ContentFile file)
    {
        SceneAsset scene = new();
        file.Begin(scene);
        TemplateReader reader = new(file);
        // The root of the scene is not recorded in nodes, so it takes no words or components from
        // the text; only its children do.
        Surroundings all = new(0, "", NodeRoots.With(null, file.Doc, scene.Root));
        foreach ((string key, Doc value) in file.Doc.Fields)
            switch (key)
            {
                case "ambient": scene.Ambient = file.Color(value); break;
                case "ambientIntensity": scene.AmbientIntensity = (float)file.Value(value, typeof(float))!; break;
                case "nodes": reader.BuildChildren(scene.Root, value, all); break;
                // Accepted here without being read, so that it is not reported as unknown.
                case "colors": break;
                default: file.Report(value, ContentCodes.Name, "scenes know no " + key); break;
            }
        reader.Furnish();
        return scene;
    }

    private void Build(Node node, Doc values, Surroundings around)
    {
        // Nothing in this class catches this fault, so it ends the whole reading, unlike a fault
        // in a word.
        if (values.Kind != DocKind.Object) throw values.Fault("a node is an object");
        around = around with { Roots = NodeRoots.With(around.Roots, values, node) };
        nodes.Add((node, values, around.Roots));
        file.Store.Origins?.Add(node, values);
        if (values["at"] is { } at) node.LocalPosition = Read<Vector3>(at);
        if (values["turn"] is { } turn) node.LocalRotation = Read<Quaternion>(turn);
        if (values["scale"] is { } scale) node.LocalScale = Read<Vector3>(scale);
        if (values["active"] is { } active) node.Active = Read<bool>(active);
        if (values["persistent"] is { } persistent) node.OwnPersistence = Read<bool>(persistent);
        // The surroundings are a copy: what is set here reaches the children of this node, but not
        // its siblings.
        if (values["layer"] is { } layer) around = around with { Layer = Layer(layer, around.Layer) };
        if (values["tag"] is { } tag) around = around with { Tag = Read<string>(tag) };
        node.Layer = around.Layer;
        node.Tag = around.Tag;
        if (values["children"] is { } children) BuildChildren(node, children, around);
    }

    private void BuildChildren(Node parent, Doc children, Surroundings around)
    {
        if (children.Kind != DocKind.Object) throw children.Fault("children are an object of names and nodes");
        foreach ((string key, Doc values) in children.Fields)
        {
            // Variations drops a null that is laid over an inherited child, so one that is still
            // here had nothing to take away.
            if (values.Kind == DocKind.Null)
            {
                file.Report(values, ContentCodes.Node, "there is no " + key + " to take away");
                continue;
            }
            (string name, int count) = Count(key, values);
            for (int i = 0; i < count; i++) Build(new Node(name, parent), values, around);
        }
    }

    /// <summary>"Star*3" stands for three equal children called Star.</summary>
    private static (string Name, int Count) Count(string key, Doc at)
    {
        // The last star counts: "A*B*2" makes two nodes called "A*B". Signs, spaces, zero and
        // numbers above 1000 are faults.
        int star = key.LastIndexOf('*');
        if (star < 0) return (key, 1);
        return int.TryParse(key.AsSpan(star + 1), NumberStyles.None, CultureInfo.InvariantCulture, out int count)
            && count is > 0 and <= 1000
            ? (key[..star], count) : throw at.Fault("\"" + key + "\" does not say how many, as in \"Star*3\"");
    }

    private int Layer(Doc value, int otherwise)
    {
        string name = Read<string>(value);
        // A negative number means that the name is unknown; the node then keeps the inherited
        // layer.
        if (Layers.Number(name) is >= 0 and var number) return number;
        file.Report(value, ContentCodes.Name, "there is no layer " + name + NearName.Hint(name, Layers.All.Keys));
        return otherwise;
    }

    private T Read<T>(Doc value) => (T)file.Value(value, typeof(T))!;
}
