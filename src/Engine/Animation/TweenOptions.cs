namespace Engine;

/// <param name="Ease">From 0 to 1 over the movement; other values go beyond its ends. See <see cref="Easing"/>.</param>
/// <param name="From">Where it begins; without it, where the node is when the delay is over.</param>
public readonly record struct TweenOptions(float Delay = 0, Curve? Ease = null, Action? Done = null, Vector3? From = null);
