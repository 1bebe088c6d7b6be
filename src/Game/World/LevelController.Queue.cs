namespace Game;

// How much of a frame goes into building the road.
public sealed partial class LevelController
{
    private const float ShareOfFrame = 0.2f, LeastBudget = 0.003f, LeastLeft = 0.001f, SlowBudget = 0.0001f;

    /// <summary>Lets the queue work; the caller has used up so much of its time already.</summary>
    internal void RunJobQueue(float usedSeconds)
    {
        float share = ShareOfFrame * Time.UnscaledDelta;
        if (share <= float.Epsilon) return;
        JobQueueMode mode = (JobQueueMode)(DebugWindow.instance.Live()?.DebugButton_JobQueueControl?.customInt ?? 0);
        MyJobQueue.IterCount = 0;
        switch (mode)
        {
            case JobQueueMode.Pause: return;
            case JobQueueMode.OnOff when IsOff(): return;
            case JobQueueMode.Slow when GameLog.FrameCount % 5 != 0 && !RotatingWithJunction: return;
            case JobQueueMode.OnOff or JobQueueMode.Slow:
                MyJobQueue.Run(SlowBudget);
                return;
        }
        float left = MathF.Max(share, LeastBudget) - usedSeconds;
        MyJobQueue.Run(left > 0 ? left : LeastLeft);
    }

    /// <summary>For tests of a road that comes too late: by turns it is built for a quarter of a minute, and then not at all.</summary>
    private static bool IsOff()
    {
        int frames = (Time.TargetFps < 1 ? 60 : Time.TargetFps) * 15;
        if (Time.Scale > 1) frames = (int)MathF.Ceiling(frames / Time.Scale);
        return GameLog.FrameCount / frames % 2 != 0;
    }
}
