namespace Game;

/// <summary>Moves an object to a place, swaying from side to side.</summary>
public sealed class WobbleSidewaysAnimation : WobbleAnimation
{
    /// <summary>The direction to the end, in degrees as seen along the road.</summary>
    public float angleToEnd { get; private set; }

    private protected override float Direction => angleToEnd;

    public override void setup(Node target, Vector3 endPos, float velocity, float wobbleFrequency, float wobbleMagnitude)
    {
        base.setup(target, endPos, velocity, wobbleFrequency, wobbleMagnitude);
        Vector3 way = endPos - target.Position;
        angleToEnd = float.RadiansToDegrees(MathF.Atan2(way.Y, way.X));
    }
}
