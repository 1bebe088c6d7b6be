namespace Engine;

/// <summary>Everything that moves by itself: tweens, then animators, then clip players.</summary>
internal sealed class Motion
{
    public Motion(World? world = null)
    {
        if (world is null) return;
        world.SwitchedOff += static component =>
        {
            if (component is Animator animator) animator.NodeSwitchedOff();
        };
    }

    public static Motion Current { get; set; } = new();

    public TweenList Tweens { get; } = new();
    public CallList Animators { get; } = new(static _ => 0, static animator => ((Animator)animator).Turn(), "clips");
    public CallList Players { get; } = new(static _ => 0, static player => ((ClipPlayer)player).Turn(), "clip");

    public void Run()
    {
        Tweens.Run();
        Animators.Run();
        Players.Run();
    }
}
