/*
 * Shows or hides the waiting sign and, where the settings ask for it, stops game time until the
 * sign goes.
 */
namespace Varnel.Base;

public sealed partial class LoadingScreenBase
{
    /// <summary>
    /// Null while this sign holds no pause.
    /// </summary>
    private float? scaleBefore;

    public bool transparentLoadingScreenVisible { get; private set; }
    public LoadingScreenReason transparentLoadingReason { get; private set; }

    // When the sign was shown last.
    public double transparentLoadingTime { get; private set; }
    public int transparentLoadingFrame { get; private set; }

    /// <summary>Shows or hides the sign that the run waits for its road.</summary>
    public void SetTransparentLoadingScreenVisible(bool visible, LoadingScreenReason reason)
    {
        transparentScreen.Active = transparentLoadingScreenVisible = visible;
        transparentLoadingReason = reason;
        if (visible)
        {
            transparentLoadingTime = Time.RealNow;
            transparentLoadingFrame = Time.FrameCount;
            // A repeated show must not save again: it would replace the scale from before the
            // pause with the paused one.
            if (scaleBefore is not null || Settings.Features.Live()?.pauseOnLoadingScreen != true) return;
            scaleBefore = Time.Scale;
            Main.instance.Live()?.SetTimescale(scale: 0, endSlowMotion: true);
        }
        else if (scaleBefore is { } scale)
        {
            // The saved scale alone decides, so the pause ends even if the setting was switched
            // off meanwhile.
            scaleBefore = null;
            Main.instance.Live()?.SetTimescale(scale, endSlowMotion: true);
        }
    }
}
