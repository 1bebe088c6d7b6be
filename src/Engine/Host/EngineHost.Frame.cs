namespace Engine;

public sealed partial class EngineHost
{
    private bool paused;
    private bool focused = true;

    /// <summary>One frame that took this long. The order of its turns is what the whole game relies on.</summary>
    public void Frame(float seconds)
    {
        // The world outside: input, finished loads, messages and log lines of other threads.
        input.Run();
        content.Run();
        world.DeliverMessages();
        log.Deliver();

        Time.Clock.Advance(seconds);
        Overlay.Clear();
        world.RunStarts();
        world.RunFrames();
        world.RunDelays();
        routines.Run(Segment.Frame);
        motion.Run();
        world.RunStarts();
        world.RunLates();
        routines.Run(Segment.Late);
        motion.RunLatecomers();
        world.RunRemovals();
        particles.Run();
        if (!sound.IsHeard) sound.Advance(Time.UnscaledDelta);
        world.RunOverlays();
        drawn.Draw();
        if (options.TestClock) content.FinishAll();
    }

    /// <summary>The window was minimised or hidden, or has come back. While it is away no frames run.</summary>
    public void Pause(bool pause)
    {
        if (paused == pause) return;
        sound.Paused = paused = pause;
        world.CallAll(component => component.CallPause(pause), "OnPause");
    }

    public void Focus(bool focus)
    {
        if (focused == focus) return;
        focused = focus;
        if (!focus) input.ReleaseAll();
        world.CallAll(component => component.CallFocus(focus), "OnFocus");
    }
}
