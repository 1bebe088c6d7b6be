namespace Engine;

/// <summary>The word "shapes": solids with colours in their vertices, joined into the node's mesh.</summary>
internal static class ShapeContent
{
    public static void Register() => ContentReaders.AddWord("shapes", Plan,
        static (node, planned, _) => DrawingContent.Show(node, planned.ToMesh(node.Name)));

    private static PlannedMesh Plan(Doc value, ContentFile file) =>
        ShapeMesher.Build(new ShapeReader(file.Color, file.Report).Read(value));
}
