namespace Engine;

public static class StaticBatch
{
    /// <summary>Joins the meshes of nodes that never move on their own into one mesh a material below the root.</summary>
    public static void Combine(IReadOnlyList<Node> nodes, Node root) => throw new NotImplementedException();
}
