/*
 * Gives the program one static way to reach, replace and search the scene in World.Current. Load
 * and LoadAsync get a SceneAsset from Source; Load shows it at once, while a SceneLoad waits for
 * its Activate, and both ways end in Show. Show empties the world before it copies the asset's
 * nodes in. The searches walk the current roots in order, so they answer for the scene of the
 * moment.
 */
namespace Engine;

/// <summary>The scene objects of the running program.</summary>
public static class Scenes
{
    internal static ISceneSource? Source { get; set; }

    public static Color Ambient { get => World.Current.Ambient; set => World.Current.Ambient = value; }
    public static float AmbientIntensity { get => World.Current.AmbientIntensity; set => World.Current.AmbientIntensity = value; }

    /// <summary>The top-level nodes, inactive ones too.</summary>
    public static IReadOnlyList<Node> Roots => World.Current.Roots;

    /// <summary>Replaces the current scene in the call. A missing one is logged and changes nothing.</summary>
    public static void Load(string path)
    {
        if (Source?.Find(path) is { } scene) Show(scene);
        else Log.Error("There is no scene " + path);
    }

    /// <summary>
    /// Without a source the result has already failed: Finish(null) makes IsOver true, so a caller
    /// that waits for it goes on, and Activate throws.
    /// </summary>
    public static SceneLoad LoadAsync(string path)
    {
        if (Source is not null) return Source.FindAsync(path);
        SceneLoad none = new();
        none.Finish(null);
        return none;
    }

    /// <summary>The first active node of that exact name.</summary>
    public static Node? Find(string name) => Search(static (node, name) => node.Name == name, name);

    public static Node? FindTag(string tag) => Search(static (node, tag) => node.Tag == tag, tag);

    /// <summary>The first component of that type on an active node.</summary>
    public static T? First<T>() where T : class
    {
        foreach (Node root in World.Current.Roots)
            if (root.GetBelow<T>() is { } found) return found;
        return null;
    }

    public static void All<T>(List<T> into) where T : class
    {
        foreach (Node root in World.Current.Roots) root.GetAllBelow(into);
    }

    internal static void Show(SceneAsset scene)
    {
        MainThread.Check();
        // Clearing can run callbacks that ask for a scene; showing it there would start a second
        // clearing inside the first.
        if (World.Current.IsClearing)
        {
            Log.Warn("The scene " + scene.Name + " was asked for by something that goes with the last one, and does not come.");
            return;
        }
        World.Current.Clear();
        // Set before the copying, so that code run by it already reads the new light.
        Ambient = scene.Ambient;
        AmbientIntensity = scene.AmbientIntensity;
        Node.CopyChildrenToTop(scene.Root);
    }

    private static Node? Search(Func<Node, string, bool> fits, string text)
    {
        foreach (Node root in World.Current.Roots)
            if (Search(root, fits, text) is { } found) return found;
        return null;
    }

    /// <summary>
    /// Depth first, a node before its children; an inactive node ends the search of its whole
    /// branch.
    /// </summary>
    private static Node? Search(Node node, Func<Node, string, bool> fits, string text)
    {
        if (!node.ActiveInTree) return null;
        if (fits(node, text)) return node;
        for (int i = 0; i < node.ChildCount; i++)
            if (Search(node.Child(i), fits, text) is { } found) return found;
        return null;
    }
}
