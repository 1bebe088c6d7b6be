namespace Engine;

/// <summary>What drawing brings to the content format: ".png", ".svg", ".mat", ".shader" and the words "mesh" and "material".</summary>
internal static class DrawingContent
{
    public static void Register() { }
}
