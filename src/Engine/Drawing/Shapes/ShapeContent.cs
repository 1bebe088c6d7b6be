namespace Engine;

/// <summary>The word "shapes": solids with colours in their vertices, joined into the node's mesh.</summary>
internal static class ShapeContent
{
    public static void Register() { }
}
