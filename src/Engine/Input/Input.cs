namespace Engine;

/// <summary>The input of this frame.</summary>
public static class Input
{
    public static Mouse Mouse => InputTurns.Current.Mouse;
    public static IReadOnlyList<Touch> Touches => InputTurns.Current.Touches;

    /// <summary>Always: Ctrl+F1 puts three fingers around the mouse where there is no touch screen.</summary>
    public static bool HasTouch => true;

    /// <summary>The text typed since the last frame.</summary>
    public static string Typed => InputTurns.Current.Typed;

    public static bool Down(Key key) => InputTurns.Current[key].Down;
    /// <summary>Also in the frame of the press, when the key is up again by then.</summary>
    public static bool Held(Key key) => InputTurns.Current[key].Held;
    public static bool Up(Key key) => InputTurns.Current[key].Up;
}
