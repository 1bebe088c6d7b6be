namespace Engine;

/// <summary>Everything that moves by itself: tweens, then animators, then clip players.</summary>
internal sealed class Motion
{
    public static Motion Current { get; set; } = new();

    public void Run() { }
}
