/*
 * Draws the entries for time scale, frame rate and deliberate stalls. The time scale entry keeps
 * wantedTimeScale in step with Time.Scale in both directions. Stalls are not run while drawing:
 * LagLater hides the window and schedules one of the public lag methods by name.
 */
namespace Game;

// Entries that change how time passes.
public sealed partial class DebugWindow
{
    /// <summary>The speed of time that its entry keeps.</summary>
    internal float wantedTimeScale { get; private set; } = 1;
    private int frameStepCountdown;

    // Called by name after a delay.
    public void lagShort() => Lag(0.1f);
    public void lagOneSecond() => Lag(1);

    private void customGUI_TimeScale(DebugButton button)
    {
        float before = wantedTimeScale;
        Label(0, 125, "timescale " + ByteOrderUtil.FloatToFixed(wantedTimeScale, 2));
        // Both steps multiply, so they cannot leave 0, and up then down gives 0.99 of the start.
        if (Button(90, 30, "+")) wantedTimeScale *= 1.1f;
        if (Button(130, 30, "-")) wantedTimeScale *= 0.9f;
        if (Button(170, 30, "0")) wantedTimeScale = 0;
        if (Button(210, 30, "1")) wantedTimeScale = 1;
        if (Button(250, 30, "5")) wantedTimeScale = 5;
        if (Button(290, 30, ">>"))
        {
            frameStepCountdown = 2;
            wantedTimeScale = 1;
        }
        // Without a change here, a scale set elsewhere is taken over. A change made while Main is
        // missing is not applied, and the next pass reads Time.Scale back over it.
        if (before == wantedTimeScale) wantedTimeScale = Time.Scale;
        else if (Main.instance != null) Time.Scale = wantedTimeScale;
        advanceLayout(320, rowHeight);
    }

    private void customGUI_FrameRate(DebugButton button)
    {
        Label(0, 80, "FrameRate");
        // Writing only on a difference keeps an untouched field from switching VSync off. Zero and
        // negative input become 1.
        if (TryReadInt(Field(80, 30, ByteOrderUtil.IntToText(Time.TargetFps)), out int typed) && typed != Time.TargetFps)
            setFrameRate(Math.Max(typed, 1));
        if (Button(115, 40, "5")) setFrameRate(5);
        if (Button(160, 40, "20")) setFrameRate(20);
        if (Button(205, 40, "60")) setFrameRate(60);
        advanceLayout(250, rowHeight);
    }

    private static void setFrameRate(int rate)
    {
        Time.TargetFps = rate;
        Time.VSync = false;
    }

    private void customGUI_Lag(DebugButton button)
    {
        Label(0, 80, "Lag");
        if (Button(40, 80, "1s in 1s")) LagLater(nameof(lagOneSecond), 1);
        // This moment is enough for the window to go.
        if (Button(125, 80, "1s now")) LagLater(nameof(lagOneSecond), 0.01f);
        // The stalls are all scheduled at once, 0.2 seconds apart, from 0.2 to 10 seconds ahead.
        if (Button(210, 110, "50x 0.1s spikes"))
            for (int i = 1; i <= 50; i++) LagLater(nameof(lagShort), 0.2f * i);
        advanceLayout(325, rowHeight);
    }

    private void LagLater(string method, float seconds)
    {
        HideUnlessMinimized();
        Delay(method, seconds);
    }

    /// <summary>
    /// Can only hide: a minimized window keeps its state, and a hidden one is not shown again.
    /// </summary>
    private void HideUnlessMinimized() => showGUI &= Minimized;

    private static bool TryReadInt(string text, out int number) =>
        int.TryParse(text, NumberStyles.AllowLeadingSign, CultureInfo.InvariantCulture, out number);
}
