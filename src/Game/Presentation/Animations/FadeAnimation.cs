/*
 * Writes an interpolated opacity into the W component of the target's _Color each frame, and
 * finishes once that opacity equals endOpacity.
 */
namespace Game;

/// <summary>Fades an object from one opacity to another.</summary>
public sealed class FadeAnimation : ObjectAnimation
{
    private static readonly int ColorId = Shader.Id("_Color");

    private Material? material;

    public float startOpacity { get; private set; }
    public float endOpacity { get; private set; }
    public float time { get; private set; }
    public float timePassed { get; private set; }

    /// <summary>
    /// Zero or NaN seconds become 0.001, so that animate does not divide by zero.
    /// </summary>
    public void setup(Node target, float startOpacity, float endOpacity, float seconds)
    {
        (this.target, this.startOpacity, this.endOpacity) = (target, startOpacity, endOpacity);
        (time, timePassed) = (seconds == 0 || float.IsNaN(seconds) ? 0.001f : seconds, 0);
        Renderer? renderer = target.Get<Renderer>();
        // Without a renderer or a shared material, animate changes nothing visible but still
        // counts the time and can finish.
        material = renderer != null && renderer.SharedMaterial != null ? renderer.Material : null;
    }

    public override void animate()
    {
        timePassed += Time.Delta;
        float opacity = MathX.Lerp(startOpacity, endOpacity, timePassed / time);
        if (material != null && material.Has(ColorId)) material.Set(ColorId, material.Get(ColorId) with { W = opacity });
        if (opacity == endOpacity) Finish();
    }
}
