namespace Engine;

/// <summary>The debug interface: used inside OnGui only, in pixels from the upper left. One pass draws and takes input.</summary>
public static class Gui
{
    public static Matrix4x4 Matrix { get; set; } = Matrix4x4.Identity;
    public static Color Color { get; set; } = Color.White;

    public static void Label(Rect at, string text, GuiStyle? style = null) => throw new NotImplementedException();

    /// <summary>True in the one pass in which it was pressed and released on.</summary>
    public static bool Button(Rect at, string text, GuiStyle? style = null) => throw new NotImplementedException();
    public static bool Toggle(Rect at, bool on, string text, GuiStyle? style = null) => throw new NotImplementedException();
    public static string TextField(Rect at, string text, GuiStyle? style = null) => throw new NotImplementedException();
    public static float Slider(Rect at, float value, float min, float max) => throw new NotImplementedException();
    public static void Box(Rect at, string text = "", GuiStyle? style = null) => throw new NotImplementedException();
    public static void Picture(Rect at, Texture texture) => throw new NotImplementedException();
    public static Vector2 BeginScroll(Rect at, Vector2 scrolled, Vector2 content) => throw new NotImplementedException();
    public static void EndScroll() => throw new NotImplementedException();
    public static float TextWidth(string text, GuiStyle? style = null) => throw new NotImplementedException();
}
