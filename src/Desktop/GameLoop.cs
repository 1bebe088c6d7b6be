using System.Diagnostics;
using Raylib_cs;

namespace Desktop;

/// <summary>Leads the host through its frames in real time and tells it what happens to the window.</summary>
internal sealed class GameLoop(EngineHost host, GlGraphics graphics, StartOptions options, EndSignals signals)
{
    private bool shown;
    private bool paused;
    private bool focused = true;
    private int fps = -1;
    private double begun;
    private bool vSync;

    public void Run()
    {
        long last = Stopwatch.GetTimestamp();
        while (true)
        {
            ReadWindow();
            if (host.QuitRequested) return;
            if (paused)
            {
                // Nobody sees a frame now. The time until the window comes back belongs to none.
                Thread.Sleep(50);
                Raylib.PollInputEvents();
                last = Stopwatch.GetTimestamp();
                continue;
            }
            ApplyRate();
            long now = Stopwatch.GetTimestamp();
            Raylib.BeginDrawing();
            host.Frame((float)Stopwatch.GetElapsedTime(last, now).TotalSeconds);
            if (options.Screenshot is { } file && IsTimeForPicture())
                App.Quit(Screenshot.Save(graphics, file, options.Expected) ? 0 : 1);
            // Shows the picture, waits for the frame's end and reads the window's events.
            Raylib.EndDrawing();
            if (!shown) TellStart();
            last = now;
        }
    }

    /// <summary>The seconds begin with the run if the program goes straight into one: the way there takes some machines longer.</summary>
    private bool IsTimeForPicture()
    {
        if (options.RunSeed is not null && global::Game.LevelController.instance.Live()?.InitializeDone != true) begun = Time.RealNow;
        return Time.RealNow - begun >= options.ScreenshotSeconds;
    }

    /// <summary>Writes the first of the start's times; the game writes the others.</summary>
    private void TellStart()
    {
        shown = true;
        using Process program = Process.GetCurrentProcess();
        Log.Info(string.Create(CultureInfo.InvariantCulture, $"First picture {(DateTime.Now - program.StartTime).TotalMilliseconds:0}"));
        EarlyCompiler.Start();
    }

    private void ReadWindow()
    {
        if (signals.Received || Raylib.WindowShouldClose()) App.Quit();
        bool away = Raylib.IsWindowMinimized() || Raylib.IsWindowHidden();
        if (away != paused) host.Pause(paused = away);
        if (Raylib.IsWindowFocused() != focused) host.Focus(focused = !focused);
    }

    private void ApplyRate()
    {
        if (fps != Time.TargetFps) Raylib.SetTargetFPS(fps = Time.TargetFps);
        if (vSync == Time.VSync) return;
        vSync = Time.VSync;
        if (vSync) Raylib.SetWindowState(ConfigFlags.VSyncHint);
        else Raylib.ClearWindowState(ConfigFlags.VSyncHint);
    }
}
