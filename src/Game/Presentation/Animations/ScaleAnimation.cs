/*
 * Multiplies the size that the target had at setup by a factor running from startScale to
 * endScale, and finishes by elapsed time.
 */
namespace Game;

/// <summary>Scales an object from one size to another.</summary>
public sealed class ScaleAnimation : ObjectAnimation
{
    public float startScale { get; private set; }
    public float endScale { get; private set; }
    public float time { get; private set; }
    public float timePassed { get; private set; }
    /// <summary>The size that the factors are meant for.</summary>
    public Vector3 baseScale { get; private set; }

    /// <summary>
    /// Zero, negative or NaN seconds become 1. The factors are relative: a target of size 2 with
    /// endScale 0.5 heads for size 1.
    /// </summary>
    public void setup(Node target, float startScale, float endScale, float seconds)
    {
        (this.target, this.startScale, this.endScale) = (target, startScale, endScale);
        (time, timePassed) = (seconds > 0 ? seconds : 1, 0);
        baseScale = target.LocalScale;
    }

    public override void animate()
    {
        timePassed += Time.Delta;
        target.LocalScale = baseScale * MathX.Lerp(startScale, endScale, timePassed / time);
        if (time <= timePassed) Finish();
    }
}
