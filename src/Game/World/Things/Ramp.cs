namespace Game;

/// <summary>Marks what one runs up.</summary>
public sealed partial class Ramp : Component
{
    public float RampLength;

    public Collider? rampCollider { get; private set; }
    public LaneObject? laneObject { get; private set; }

    protected override void OnCreate()
    {
        rampCollider = Node.Get<Collider>();
        laneObject = Node.GetAbove<LaneObject>();
    }
}
