namespace Game;

/// <summary>Moves an object straight to a place, from wherever somebody else has put it meanwhile.</summary>
public sealed class LinearMoveAnimation : ObjectAnimation
{
    private const float Arrived = 0.01f;

    public Vector3 endPos { get; private set; }
    public float velocity { get; private set; }

    public void setup(Node target, Vector3 endPos, float velocity) =>
        (this.target, this.endPos, this.velocity) = (target, endPos, velocity);

    public override void animate()
    {
        Vector3 place = MathX.MoveTowards(target.Position, endPos, velocity * Time.Delta);
        if (Vector3.Distance(place, endPos) < Arrived) Finish();
        target.Position = place;
    }
}
