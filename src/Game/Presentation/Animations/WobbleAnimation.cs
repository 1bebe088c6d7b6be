namespace Game;

/// <summary>Moves an object to a place in a straight line, swaying about it.</summary>
public abstract class WobbleAnimation : ObjectAnimation
{
    private const float Arrived = 0.01f;

    public Vector3 endPos { get; private set; }
    public float velocity { get; private set; }
    /// <summary>Sways a second; negative ones begin on the other side.</summary>
    public float wobbleFrequency { get; private set; }
    public float wobbleMagnitude { get; private set; }
    /// <summary>How far the present sway has come, in degrees.</summary>
    public float angle { get; private set; }
    /// <summary>Where the object would be without its sway.</summary>
    public Vector3 posNoWobble { get; private set; }

    /// <summary>The direction to whose left the object sways, in degrees.</summary>
    private protected abstract float Direction { get; }

    public virtual void setup(Node target, Vector3 endPos, float velocity, float wobbleFrequency, float wobbleMagnitude)
    {
        (this.target, this.endPos, this.velocity) = (target, endPos, velocity);
        (this.wobbleFrequency, this.wobbleMagnitude, angle) = (wobbleFrequency, wobbleMagnitude, 0);
        posNoWobble = target.Position;
    }

    public override void animate()
    {
        angle = (angle + wobbleFrequency * 360 * Time.Delta) % 360;
        float sway = MathF.Sin(float.DegreesToRadians(angle)) * wobbleMagnitude;
        posNoWobble = MathX.MoveTowards(posNoWobble, endPos, velocity * Time.Delta);
        if (Vector3.Distance(posNoWobble, endPos) < Arrived) Finish();
        target.Position = posNoWobble + Geometry2D.RotateToVector(0, sway, float.DegreesToRadians(Direction));
    }
}
