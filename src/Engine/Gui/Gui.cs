namespace Engine;

/// <summary>
/// The debug interface: used inside OnGui only, in pixels from the upper left. One pass a frame draws and takes input;
/// a control is known by its place in the sequence of its component's calls.
/// </summary>
public static class Gui
{
    /// <summary>From the units of the calls to pixels; fresh for every component.</summary>
    public static Matrix4x4 Matrix { get => Pass.Matrix; set => Pass.Matrix = value; }

    /// <summary>Tints everything that is drawn; fresh for every component.</summary>
    public static Color Color { get => Pass.Color; set => Pass.Color = value; }

    private static GuiPass Pass => GuiTurns.Current.Pass ?? throw new InvalidOperationException("Gui works inside OnGui only.");

    public static void Label(Rect at, string text, GuiStyle? style = null) => Pass.Label(at, text, style);

    /// <summary>True in the one pass in which it was pressed and released on.</summary>
    public static bool Button(Rect at, string text, GuiStyle? style = null) => Pass.Button(at, text, style);

    /// <summary>Gives the state after this pass.</summary>
    public static bool Toggle(Rect at, bool on, string text, GuiStyle? style = null) => Pass.Toggle(at, on, text, style);

    /// <summary>Shows the text that it is given, and gives it back as the player has changed it.</summary>
    public static string TextField(Rect at, string text, GuiStyle? style = null) => Pass.TextField(at, text, style);
    public static float Slider(Rect at, float value, float min, float max) => Pass.Slider(at, value, min, max);
    public static void Box(Rect at, string text = "", GuiStyle? style = null) => Pass.Box(at, text, style);
    public static void Picture(Rect at, Texture texture) => Pass.Picture(at, texture);

    /// <summary>
    /// Begins an area that shows a part of larger content. Until <see cref="EndScroll"/>, positions count from the
    /// content's corner. Gives how far it is scrolled now.
    /// </summary>
    public static Vector2 BeginScroll(Rect at, Vector2 scrolled, Vector2 content, GuiStyle? horizontalBar = null,
        GuiStyle? verticalBar = null) =>
        Pass.BeginScroll(at, scrolled, content, horizontalBar, verticalBar);
    public static void EndScroll() => Pass.EndScroll();

    public static float TextWidth(string text, GuiStyle? style = null) => Pass.TextWidth(text, style);
}
