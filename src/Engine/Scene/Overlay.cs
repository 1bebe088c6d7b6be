namespace Engine;

/// <summary>Lines that help to see what code does; collected only while the overlay is on.</summary>
public static class Overlay
{
    public static bool On { get; set; }
    public static Color Color { get; set; } = Color.White;
    public static void Line(Vector3 from, Vector3 to) => throw new NotImplementedException();
    public static void WireBox(Vector3 center, Vector3 size) => throw new NotImplementedException();
}
