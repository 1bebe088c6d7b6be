/*
 * Gives the nodes that have been built their components, and then fills these. Furnish makes three
 * passes over the lists that the class shares: the words of the nodes, then the keys that name
 * component classes, then the fields of the components. Add only creates a component and queues it
 * with its values, so that by the third pass all of them exist and fields can refer to them.
 */
namespace Engine;

internal sealed partial class TemplateReader
{
    private void Furnish()
    {
        foreach ((Node node, Doc values, NodeRoots? roots) in nodes)
        {
            file.Roots = roots;
            ReadWords(node, values);
        }
        foreach ((Node node, Doc values, NodeRoots? roots) in nodes)
        {
            // Counted before any key adds to the node, so that Add reuses only components that
            // were there already, not those of an earlier key.
            int brought = node.Components.Count;
            foreach ((string key, Doc value) in values.Fields)
                if (!OwnWords.Contains(key) && !FirstWords.Contains(key) && !file.Store.Words.ContainsKey(key))
                    Add(node, key, value, brought, roots);
        }
        foreach ((Component component, Doc values, NodeRoots? roots) in components)
        {
            file.Roots = roots;
            file.Store.Origins?.Add(component, values);
            file.Fill(component, values);
        }
    }

    private void ReadWords(Node node, Doc values)
    {
        // These words are read in their fixed order, wherever they stand in the text.
        foreach (string word in FirstWords) ReadWord(node, values, word);
        foreach ((string key, _) in values.Fields)
            if (!FirstWords.Contains(key)) ReadWord(node, values, key);
    }

    private void ReadWord(Node node, Doc values, string word)
    {
        if (values[word] is not { Kind: not DocKind.Null } value || !file.Store.Words.TryGetValue(word, out NodeWord? read)) return;
        // A faulty word is reported and the remaining ones are still read.
        try { read(node, value, file); }
        catch (DocException e) { file.Report(e); }
    }

    /// <summary>Adds the components of one class; one that a word has brought already is filled instead.</summary>
    private void Add(Node node, string className, Doc values, int brought, NodeRoots? roots)
    {
        if (values.Kind == DocKind.Null)
        {
            file.Report(values, ContentCodes.Name, "there is no " + className + " to take away");
            return;
        }
        if (FindClass(className, values) is not { } type) return;
        // An array stands for several components of the class, and an empty one for none.
        IReadOnlyList<Doc> parts = values.Kind == DocKind.Array ? values.Items : [values];
        int number = 0;
        // With one such component brought and two parts, the first part fills it and the second
        // gets a new component.
        for (int i = 0; i < brought && number < parts.Count; i++)
            if (node.Components[i].GetType() == type) components.Add((node.Components[i], parts[number++], roots));
        for (; number < parts.Count; number++) components.Add((node.Add(type), parts[number], roots));
    }

    private Type? FindClass(string className, Doc at)
    {
        if (file.Store.Classes.Find(className, typeof(Component)) is { } type) return type;
        IEnumerable<string> known =
            file.Store.Classes.All(typeof(Component)).Select(t => t.Name).Concat(OwnWords).Concat(file.Store.Words.Keys);
        file.Report(at, ContentCodes.Name,
            "neither a component nor a word of nodes is called " + className + NearName.Hint(className, known));
        return null;
    }
}
