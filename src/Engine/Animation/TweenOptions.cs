namespace Engine;

public readonly record struct TweenOptions(float Delay = 0, Curve? Ease = null, Action? Done = null);
