namespace Game;

// The speed of the game's time.
public static partial class SlowMotionController
{
    public static RoutineHandle SlowMotionHandle { get; set; }

    /// <summary>Leads the time scale from one value to another within so many real seconds.</summary>
    public static void StartSlowMotion(float duration, float start, float final)
    {
        Routines.Shared.Kill(SlowMotionHandle);
        Time.Scale = MathF.Max(0.01f, start);
        SlowMotionHandle = Routines.Shared.Run(Blend(duration, start, final));
    }

    /// <summary>Ends a slow motion under way and leaves the time as it is.</summary>
    public static void StopSlowMotion()
    {
        Routines.Shared.Kill(SlowMotionHandle);
        SlowMotionHandle = default;
    }

    private static IEnumerator<Wait> Blend(float duration, float start, float final)
    {
        for (float elapsed = 0; elapsed < duration;)
        {
            yield return Wait.NextFrame;
            // The pause menu has stopped the time and gives it back itself.
            if (GUIPanels.instance.Live()?.isPanelActiveOrLoading(PanelId.UiCanvas_PauseMenu) == true) yield break;
            elapsed += Time.UnscaledDelta;
            Time.Scale = MathF.Max(0, start + (final - start) * MathF.Min(elapsed / duration, 1));
        }
        Time.Scale = final;
    }
}
