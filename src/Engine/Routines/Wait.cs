namespace Engine;

/// <summary>What a routine gives back to say when it goes on.</summary>
public readonly record struct Wait
{
    internal WaitKind Kind { get; private init; }
    internal float Amount { get; private init; }
    internal RoutineHandle Other { get; private init; }

    public static Wait NextFrame => default;
    public static Wait Frames(int count) => new() { Kind = WaitKind.Frames, Amount = count };
    public static Wait Seconds(float gameTime) => new() { Kind = WaitKind.Seconds, Amount = gameTime };
    public static Wait RealSeconds(float seconds) => new() { Kind = WaitKind.RealSeconds, Amount = seconds };

    /// <summary>Until another routine has ended.</summary>
    public static Wait For(RoutineHandle other) => new() { Kind = WaitKind.Other, Other = other };

    public static implicit operator Wait(float gameSeconds) => Seconds(gameSeconds);
}
