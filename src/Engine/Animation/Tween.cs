namespace Engine;

/// <summary>Short movements of nodes in game time. Each has a number that is never given again.</summary>
public static class Tween
{
    /// <summary>Moves a node in the world.</summary>
    public static long Move(Node node, Vector3 to, float seconds, TweenOptions options = default) =>
        Motion.Current.Tweens.Add(new TweenRun(TweenKind.Move, node, seconds, options) { To = to });

    /// <summary>One axis in the world: 0 x, 1 y, 2 z. The others stay free for other movements.</summary>
    public static long MoveAxis(Node node, int axis, float to, float seconds, TweenOptions options = default) =>
        axis is >= 0 and <= 2
            ? Motion.Current.Tweens.Add(new TweenRun(TweenKind.MoveAxis, node, seconds, options) { Axis = axis, To = new Vector3(to) })
            : throw new ArgumentOutOfRangeException(nameof(axis));

    /// <summary>Changes the local scale.</summary>
    public static long Scale(Node node, Vector3 to, float seconds, TweenOptions options = default) =>
        Motion.Current.Tweens.Add(new TweenRun(TweenKind.Scale, node, seconds, options) { To = to });

    /// <summary>Turns a node by so many degrees, also several rounds, about an axis of its own.</summary>
    public static long Turn(Node node, Vector3 axis, float degrees, float seconds, TweenOptions options = default) =>
        Motion.Current.Tweens.Add(new TweenRun(TweenKind.Turn, node, seconds, options)
        {
            To = Vector3.Normalize(axis), Degrees = degrees,
        });

    /// <summary>One arc over four local points: it leaves the first towards the second and reaches the last from the third.</summary>
    public static long Path(Node node, ReadOnlySpan<Vector3> localPoints, float seconds, TweenOptions options = default) =>
        localPoints.Length == 4
            ? Motion.Current.Tweens.Add(new TweenRun(TweenKind.Path, node, seconds, options)
            {
                From = localPoints[0], Leaving = localPoints[1], Reaching = localPoints[2], To = localPoints[3],
            })
            : throw new ArgumentException("An arc has four points.", nameof(localPoints));

    /// <summary>Ends a movement where it stands, without the call at its end.</summary>
    public static void Cancel(long id) => Motion.Current.Tweens.Cancel(id);
    public static bool IsRunning(long id) => Motion.Current.Tweens.IsRunning(id);
}
