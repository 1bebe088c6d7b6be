namespace Game;

/// <summary>Marks what one runs up. Nothing in the game looks for it yet.</summary>
public sealed partial class Ramp : Component
{
    /// <summary>Has no effect.</summary>
    public float RampLength;

    /// <summary>Nothing reads it yet.</summary>
    public Collider? rampCollider { get; private set; }
    public LaneObject? laneObject { get; private set; }

    protected override void OnCreate()
    {
        rampCollider = Node.Get<Collider>();
        laneObject = Node.GetAbove<LaneObject>();
    }
}
