/*
 * Runs all animations from one list, once per frame, and reuses their objects. Each factory method
 * gets an object from Take, which lists it at once, fills it through setup and returns it, so that
 * the caller can still attach callbacks. OnFrame moves it, reports done once, cleans it and puts
 * it into the pool of its type. The base onClean destroys the target; a customClean that answers
 * false prevents that.
 */
namespace Game;

/// <summary>Moves, fades and scales objects for whoever asks, and removes them at the end unless told otherwise. Nobody asks yet.</summary>
public sealed class ObjectAnimator : Component
{
    private readonly List<ObjectAnimation> animations = new(100);
    /// <summary>Ended animations by kind, to be used again.</summary>
    private readonly Dictionary<Type, List<ObjectAnimation>> pools = [];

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

    public FadeAnimation fade(Node target, float startOpacity, float endOpacity, float seconds)
    {
        FadeAnimation animation = Take<FadeAnimation>();
        animation.setup(target, startOpacity, endOpacity, seconds);
        return animation;
    }

    public ScaleAnimation scale(Node target, float startScale, float endScale, float seconds)
    {
        ScaleAnimation animation = Take<ScaleAnimation>();
        animation.setup(target, startScale, endScale, seconds);
        return animation;
    }

    protected override void OnFrame()
    {
        // Callbacks may ask for more, which begin with the next frame.
        for (int i = animations.Count - 1; i >= 0; i--)
        {
            ObjectAnimation animation = animations[i];
            // A target that is gone ends the animation without another movement; the clean step
            // below still runs.
            if (animation.target == null) animation.canClean = true;
            else if (animation.customAction?.Invoke(animation) ?? true) animation.animate();
            // With done set but canClean not, the animation stays listed, and onDoneCalled stops a
            // second report in later frames.
            if (animation.done && !animation.onDoneCalled)
            {
                animation.onDoneCalled = true;
                if (animation.customDone?.Invoke(animation) ?? true) animation.onDone();
            }
            if (!animation.canClean) continue;
            animation.onCleanCalled = true;
            if (animation.customClean?.Invoke(animation) ?? true) animation.onClean();
            // Going backwards, this shifts only entries already visited or just added by a
            // callback.
            animations.RemoveAt(i);
            // Pooled only after its callbacks, so that one asking for a new animation cannot be
            // given this object.
            PoolOf(animation.GetType()).Add(animation);
        }
    }

    /// <summary>
    /// Setup must follow before the next frame: a new object has no target and would be cleaned at
    /// once, a reused one still holds its former target.
    /// </summary>
    private T Take<T>() where T : ObjectAnimation, new()
    {
        List<ObjectAnimation> pool = PoolOf(typeof(T));
        T animation;
        if (pool.Count == 0) animation = new T();
        else
        {
            animation = (T)pool[^1];
            pool.RemoveAt(pool.Count - 1);
            // Gives a new id, by which a holder of an old reference can tell that the object was
            // reused.
            animation.resetState();
            // The callbacks were meant for another object.
            (animation.customAction, animation.customDone, animation.customClean, animation.data) = (null, null, null, null);
        }
        animations.Add(animation);
        return animation;
    }

    private List<ObjectAnimation> PoolOf(Type kind)
    {
        if (!pools.TryGetValue(kind, out List<ObjectAnimation>? pool)) pools.Add(kind, pool = []);
        return pool;
    }
}
