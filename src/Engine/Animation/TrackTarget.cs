namespace Engine;

/// <summary>The value that a track writes: a part of a node's pose, or a field of a component on it.</summary>
internal sealed record TrackTarget(string Node, TrackKind Kind, string Component = "", string Field = "")
{
    /// <summary>Stands for the node that the animator or player sits on.</summary>
    public const string Self = "#";

    /// <summary>The node of that name below the root, first match depth first; switched off ones too.</summary>
    public static Node? Find(Node root, string name)
    {
        if (name == Self) return root;
        for (int i = 0; i < root.ChildCount; i++)
        {
            Node child = root.Child(i);
            if (child.Name == name) return child;
            Node? found = Find(child, name);
            if (found != null) return found;
        }
        return null;
    }
}
