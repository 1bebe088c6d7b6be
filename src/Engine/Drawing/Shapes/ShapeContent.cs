namespace Engine;

/// <summary>The word "shapes": solids with colours in their vertices, joined into the node's mesh.</summary>
internal static class ShapeContent
{
    public static void Register() => ContentReaders.AddWord("shapes", static (node, value, file) =>
    {
        Mesh mesh = ShapeMesher.Build(new ShapeReader(file.Color, file.Report).Read(value));
        mesh.Name = node.Name;
        DrawingContent.Show(node, mesh);
    });
}
