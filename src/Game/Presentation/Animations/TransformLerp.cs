namespace Game;

/// <summary>Places a node between two local poses. Others say how far it has come.</summary>
public sealed class TransformLerp : Component
{
    public Vector3 StartPosition;
    public Vector3 EndPosition;
    public Curve PositionCurve = Curve.Ease(0, 0, 1, 1);
    public Vector3 StartScale;
    public Vector3 EndScale;
    public Curve ScaleCurve = Curve.Ease(0, 0, 1, 1);

    public void DoProgress(float progress)
    {
        Node.LocalPosition = MathX.Lerp(StartPosition, EndPosition, PositionCurve.At(progress));
        Node.LocalScale = MathX.Lerp(StartScale, EndScale, ScaleCurve.At(progress));
    }
}
