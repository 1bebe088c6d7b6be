namespace Engine;

/// <summary>Short movements of nodes in game time. Each has a number that is never given again.</summary>
public static class Tween
{
    public static long Move(Node node, Vector3 to, float seconds, TweenOptions options = default) => throw new NotImplementedException();
    /// <summary>One axis in the world: 0 x, 1 y, 2 z.</summary>
    public static long MoveAxis(Node node, int axis, float to, float seconds, TweenOptions options = default) => throw new NotImplementedException();
    public static long Scale(Node node, Vector3 to, float seconds, TweenOptions options = default) => throw new NotImplementedException();
    public static long Turn(Node node, Vector3 axis, float degrees, float seconds, TweenOptions options = default) => throw new NotImplementedException();
    /// <summary>One arc over four local points.</summary>
    public static long Path(Node node, ReadOnlySpan<Vector3> localPoints, float seconds, TweenOptions options = default) => throw new NotImplementedException();
    /// <summary>Ends a movement where it stands, without the call at its end.</summary>
    public static void Cancel(long id) => throw new NotImplementedException();
    public static bool IsRunning(long id) => throw new NotImplementedException();
}
