namespace Engine;

/// <summary>The input of this frame.</summary>
public static class Input
{
    public static Mouse Mouse => throw new NotImplementedException();
    public static IReadOnlyList<Touch> Touches => throw new NotImplementedException();
    public static bool HasTouch => throw new NotImplementedException();
    /// <summary>The text typed since the last frame.</summary>
    public static string Typed => throw new NotImplementedException();

    public static bool Down(Key key) => throw new NotImplementedException();
    public static bool Held(Key key) => throw new NotImplementedException();
    public static bool Up(Key key) => throw new NotImplementedException();
}
