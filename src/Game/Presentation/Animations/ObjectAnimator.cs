namespace Game;

/// <summary>Moves, fades and scales objects for whoever asks, and removes them at the end unless told otherwise.</summary>
public sealed partial class ObjectAnimator : Component
{
    public LinearMoveAnimation moveToPosLinear(Node target, Vector3 endPos, float velocity) =>
        NotYet.Answer(new LinearMoveAnimation());
    public WobbleSidewaysAnimation moveToPosWobbleSideways(Node target, Vector3 endPos, float velocity, float wobbleFrequency,
        float wobbleMagnitude) =>
        NotYet.Answer(new WobbleSidewaysAnimation());
    public CircularWobbleAnimation moveToPosWobbleCircular(Node target, Vector3 endPos, float velocity, float wobbleFrequency,
        float wobbleMagnitude) =>
        NotYet.Answer(new CircularWobbleAnimation());
    public FadeAnimation fade(Node target, float startOpacity, float endOpacity, float seconds) =>
        NotYet.Answer(new FadeAnimation());
    public ScaleAnimation scale(Node target, float startScale, float endScale, float seconds) =>
        NotYet.Answer(new ScaleAnimation());
}
