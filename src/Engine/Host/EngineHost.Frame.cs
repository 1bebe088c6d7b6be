namespace Engine;

public sealed partial class EngineHost
{
    /// <summary>One frame that took this long. The order of its turns is what the whole game relies on.</summary>
    public void Frame(float seconds)
    {
        // The world outside: input, finished loads, messages and log lines of other threads.
        input.Run();
        content.Run();
        log.Deliver();

        Time.Clock.Advance(seconds);
        world.RunStarts();
        world.RunFrames();
        world.RunDelays();
        routines.Run(Segment.Frame);
        motion.Run();
        world.RunStarts();
        world.RunLates();
        routines.Run(Segment.Late);
        world.RunRemovals();
        particles.Run();
        if (!hasSoundCard) sound.Advance(Time.UnscaledDelta);
        picture.Draw();
    }

    /// <summary>The window was minimised or hidden, or has come back. While it is away no frames run.</summary>
    public void Pause(bool paused)
    {
        if (paused) world.CallAll(static component => component.CallPause(true), "OnPause");
        else world.CallAll(static component => component.CallPause(false), "OnPause");
    }

    public void Focus(bool focused)
    {
        if (!focused) input.ReleaseAll();
        if (focused) world.CallAll(static component => component.CallFocus(true), "OnFocus");
        else world.CallAll(static component => component.CallFocus(false), "OnFocus");
    }
}
