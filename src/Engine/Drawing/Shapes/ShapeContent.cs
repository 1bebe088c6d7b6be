namespace Engine;

/// <summary>The word "shapes": solids with colours in their vertices, joined into the node's mesh.</summary>
internal static class ShapeContent
{
    private const string Fault = "C140";

    public static void Register() => ContentReaders.AddWord("shapes", static (node, value, file) =>
    {
        ShapeReader reader = new(file.Color, (at, text) => file.Report(at, Fault, text));
        Mesh mesh = ShapeMesher.Build(reader.Read(value));
        mesh.Name = node.Name;
        DrawingContent.Show(node, mesh);
    });
}
