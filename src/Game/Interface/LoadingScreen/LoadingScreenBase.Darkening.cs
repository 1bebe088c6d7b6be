namespace Varnel.Base;

public sealed partial class LoadingScreenBase
{
    /// <summary>Panels behind less of it don't look dark.</summary>
    private const float LeastDark = 0.2f;

    private RoutineHandle fade;

    /// <summary>The panels lie in the dark, or are just coming out of it.</summary>
    public bool DarkensPanels => loadingCanvas.Active && darkening.Color.A > LeastDark && loadingCanvas.Get<Canvas>()!.Order > 0;

    /// <summary>Covers the whole picture with the colour, black when none is given, or takes it away.</summary>
    public void ShowScreenDarkenImmediate(bool show, Color? color = null)
    {
        GameLog.Write(this, "ShowScreenDarkenImmediate " + show);
        Routines.Shared.Kill(fade);
        Place(belowPanels: false);
        darkening.Color = color ?? Color.Black;
        loadingCanvas.Active = show;
    }

    /// <summary>Covers the picture, or uncovers it, within some real seconds: over the panels as well, or over the scene alone.</summary>
    public void ShowScreenDarken(bool show, Color color, float seconds, bool belowPanels = false)
    {
        GameLog.Write(this, "ShowScreenDarken " + show);
        Routines.Shared.Kill(fade);
        Place(belowPanels);
        float from = loadingCanvas.Active ? darkening.Color.A : 0;
        darkening.Color = color with { A = from };
        loadingCanvas.Active = true;
        fade = Run(Fade(from, show ? color.A : 0, seconds));
    }

    /// <summary>Puts the colour above the panels, or as far below them.</summary>
    private void Place(bool belowPanels)
    {
        Canvas canvas = loadingCanvas.Get<Canvas>()!;
        canvas.Order = belowPanels ? -Math.Abs(canvas.Order) : Math.Abs(canvas.Order);
    }

    private IEnumerator<Wait> FadeStartPicture(float seconds)
    {
        CanvasGroup all = startPicture.Add<CanvasGroup>();
        for (float passed = 0; passed < seconds; passed += Time.UnscaledDelta)
        {
            all.Alpha = 1 - passed / seconds;
            yield return Wait.NextFrame;
        }
        Tools.Destroy(startPicture);
    }

    private IEnumerator<Wait> Fade(float from, float to, float seconds)
    {
        for (float passed = 0; passed < seconds; passed += Time.UnscaledDelta)
        {
            darkening.Color = darkening.Color with { A = float.Lerp(from, to, passed / seconds) };
            yield return Wait.NextFrame;
        }
        darkening.Color = darkening.Color with { A = to };
        loadingCanvas.Active = to > 0;
    }
}
