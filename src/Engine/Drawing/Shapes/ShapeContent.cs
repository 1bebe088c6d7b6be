namespace Engine;

/// <summary>The word "shapes": solids with colours in their vertices, joined into the node's mesh.</summary>
internal static class ShapeContent
{
    public static void Register() => ContentReaders.AddWord("shapes", Plan,
        static (node, planned, _) => DrawingContent.Show(node, planned.ToMesh(node.Name)));

    private static PlannedMesh Plan(Doc value, ContentFile file)
    {
        PlannedMesh mesh = ShapeMesher.Build(new ShapeReader(file.Color, file.Report).Read(value));
        if ((bool)file.Prepared(file.Doc, static (doc, _) => HasBody(doc)))
            mesh.Simpler = ShapeMesher.Build(new ShapeReader(file.Color, static _ => { }, simpler: true).Read(value));
        return mesh;
    }

    /// <summary>Only bodies are drawn simpler where they are small; the road's meshes are merged as they are.</summary>
    private static bool HasBody(Doc node) =>
        node[nameof(BodyRenderer)] is not null || node["children"] is { } children && children.Fields.Any(static child => HasBody(child.Value));
}
