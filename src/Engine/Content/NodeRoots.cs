namespace Engine;

/// <summary>The nodes that files merged into a template have their roots at, from a node upwards: what "#" means there.</summary>
internal sealed record NodeRoots(FileScope Scope, Node Root, NodeRoots? Above)
{
    public static NodeRoots? With(NodeRoots? above, Doc node, Node root)
    {
        foreach (FileScope scope in node.RootOf) above = new NodeRoots(scope, root, above);
        return above;
    }

    public Node? Find(FileScope? scope)
    {
        for (NodeRoots? place = this; place is not null; place = place.Above)
            if (place.Scope == scope) return place.Root;
        return null;
    }
}
