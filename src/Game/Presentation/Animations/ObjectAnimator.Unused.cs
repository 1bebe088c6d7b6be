// Nothing in the game calls these yet.
namespace Game;

public sealed partial class ObjectAnimator
{
    /// <summary>
    /// Each frame moves the target by velocity times the frame's time, so a distance of 5 at
    /// velocity 10 takes about half a second.
    /// </summary>
    public LinearMoveAnimation moveToPosLinear(Node target, Vector3 endPos, float velocity)
    {
        LinearMoveAnimation animation = Take<LinearMoveAnimation>();
        animation.setup(target, endPos, velocity);
        return animation;
    }

    public WobbleSidewaysAnimation moveToPosWobbleSideways(Node target, Vector3 endPos, float velocity, float wobbleFrequency,
        float wobbleMagnitude)
    {
        WobbleSidewaysAnimation animation = Take<WobbleSidewaysAnimation>();
        // Replaces the target and path that a reused object still holds from its last use.
        animation.setup(target, endPos, velocity, wobbleFrequency, wobbleMagnitude);
        return animation;
    }

    public CircularWobbleAnimation moveToPosWobbleCircular(Node target, Vector3 endPos, float velocity, float wobbleFrequency,
        float wobbleMagnitude)
    {
        CircularWobbleAnimation animation = Take<CircularWobbleAnimation>();
        animation.setup(target, endPos, velocity, wobbleFrequency, wobbleMagnitude);
        return animation;
    }

    /// <summary>
    /// A fade to 0 also destroys the target at the end, unless the caller gives the returned
    /// animation a customClean that answers false.
    /// </summary>
    public FadeAnimation fade(Node target, float startOpacity, float endOpacity, float seconds)
    {
        FadeAnimation animation = Take<FadeAnimation>();
        animation.setup(target, startOpacity, endOpacity, seconds);
        return animation;
    }
}
