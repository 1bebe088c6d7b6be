namespace Game;

/// <summary>Joins what its children show into few drawings, when it is told to. They must not move on their own afterwards.</summary>
public sealed class RuntimeStaticBatchingForChildren : Component
{
    // The buttons of the model preview call these by name.
    /// <summary>Joins one object of each child.</summary>
    public void StaticBatchObjects()
    {
        Node[] objects = new Node[Node.ChildCount];
        for (int i = 0; i < objects.Length; i++) objects[i] = Shown(Node.Child(i));
        StaticBatch.Combine(objects, Node);
    }

    /// <summary>Joins what each child names in its <see cref="RuntimeStaticBatchGroup"/>, or else one object of it.</summary>
    public void StaticBatchObjectsAdvanced()
    {
        List<Node> objects = [];
        for (int i = 0; i < Node.ChildCount; i++)
        {
            Node child = Node.Child(i);
            RuntimeStaticBatchGroup? own = child.Get<RuntimeStaticBatchGroup>();
            if (own == null) Add(Shown(child));
            else
                foreach (StaticBatchGroup group in own.groups)
                    foreach (Node? node in group.objects)
                        Add(node);
        }
        StaticBatch.Combine(objects, Node);

        void Add(Node? node)
        {
            if (node != null && node.Get<Renderer>() != null) objects.Add(node);
        }
    }

    private static Node Shown(Node child) => child.ChildCount > 0 ? child.Child(0) : child;
}
