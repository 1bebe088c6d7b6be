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

    private readonly List<ClipPlayer> latecomers = [];
    private bool isOver;

    public static Motion Current { get; set; } = new();

    public TweenList Tweens { get; } = new();
    public CallList Animators { get; } = new(static _ => 0, static animator => ((Animator)animator).Turn(), "clips");
    public CallList Players { get; } = new(static _ => 0, static player => ((ClipPlayer)player).Turn(), "clip");

    public void Run()
    {
        Tweens.Run();
        Animators.Run();
        Players.Run();
        isOver = true;
    }

    /// <summary>A clip begins. After the turn of all it would not be seen before the next frame.</summary>
    public void Began(ClipPlayer player)
    {
        if (isOver) latecomers.Add(player);
    }

    /// <summary>Shows what has begun since the turn of all; what begins meanwhile waits for the next frame.</summary>
    public void RunLatecomers()
    {
        isOver = false;
        foreach (ClipPlayer player in latecomers)
            try { player.Begin(); }
            catch (Exception e) { Faults.Report(e, player, "clip"); }
        latecomers.Clear();
    }
}
