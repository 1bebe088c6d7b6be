namespace Engine;

/// <summary>Curves from 0 to 1 for <see cref="TweenOptions"/>; without one a movement keeps its speed.</summary>
public static class Easing
{
    /// <summary>Quadratic: begins at twice the speed and comes to rest.</summary>
    public static Curve Out { get; } = new(new CurveKey(0, 0, 2, 2), new CurveKey(1, 1, 0, 0));
}
