namespace Game;

/// <summary>Measures how often and for how long the camera beside it draws. A run reports the frame rates.</summary>
public sealed partial class RenderTimeCollector : Component
{
    private const int SnapshotsToCapture = 60, FramesOfWindow = 60;
    private const float WindowSeconds = 1, StartLowest = 200, ShortestTime = 1;

    /// <summary>Beyond this the text of a run's frame rates grows no more.</summary>
    private const int LongestReport = 949;

    private readonly List<float> listFps = new(SnapshotsToCapture), listRenderTime = new(SnapshotsToCapture);
    private int fpsFrameCount, framesRenderTime;
    private float fpsTimeAccumulator, totalRenderTime;
    private double? frameStartTime;

    public static RenderTimeCollector? instance { get; private set; }

    /// <summary>Game seconds until the measurement begins, or infinity to wait.</summary>
    public float startDelay = 1;
    /// <summary>Whether each window begins a new measurement; otherwise one goes on until <see cref="reset"/>.</summary>
    public bool autoReset = true;

    /// <summary>Whether frames of less than a millisecond, in which nothing was drawn, are left out.</summary>
    public bool tryFilterBadResults { get; set; } = true;

    /// <summary>Pictures a second, over the last second.</summary>
    public float fps { get; private set; }

    // In milliseconds, since the present window of render times began.
    public float avgRenderTime { get; private set; }
    public float renderTimeLowest { get; private set; } = StartLowest;
    public float renderTimeHigh { get; private set; }

    public void resetFPS()
    {
        fpsFrameCount = 0;
        fpsTimeAccumulator = 0;
    }

    public void reset(bool resetMinMax, bool clearLists)
    {
        framesRenderTime = 0;
        totalRenderTime = 0;
        if (resetMinMax) (renderTimeLowest, renderTimeHigh) = (StartLowest, 0);
        if (!clearLists) return;
        listFps.Clear();
        listRenderTime.Clear();
    }

    protected override void OnCreate() => instance = this;

    protected override void OnFrame()
    {
        startDelay -= Time.Delta;
        if (startDelay > 0) return;
        fpsFrameCount++;
        fpsTimeAccumulator += Time.UnscaledDelta;
        if (fpsTimeAccumulator < WindowSeconds || !autoReset) return;
        fps = fpsFrameCount / fpsTimeAccumulator;
        if (listFps.Count < SnapshotsToCapture) Report();
        resetFPS();
    }

    protected override void BeforeCull() => frameStartTime = Time.Precise;

    protected override void AfterRender()
    {
        if (frameStartTime is not { } start) return;
        frameStartTime = null;
        if (startDelay <= 0) Add((float)(Time.Precise - start) * 1000);
    }

    /// <summary>Adds to the run's report, which has one number for two seconds.</summary>
    private void Report()
    {
        listFps.Add(fps);
        if (listFps.Count < 2) return;
        float value = MathF.Round((listFps[0] + listFps[1]) * 0.5f);
        listFps.Clear();
        if (LevelController.instance.Live() is not { InitializeDone: true, averageFpsString: { Length: <= LongestReport } report }) return;
        if (report.Length > 0) report.Append(',');
        report.Append(ByteOrderUtil.IntToText((int)MathF.Max(value, 1)));
    }

    private void Add(float milliseconds)
    {
        if (tryFilterBadResults && milliseconds < ShortestTime) return;
        renderTimeLowest = MathF.Min(renderTimeLowest, milliseconds);
        renderTimeHigh = MathF.Max(renderTimeHigh, milliseconds);
        totalRenderTime += milliseconds;
        avgRenderTime = totalRenderTime / ++framesRenderTime;
        if (framesRenderTime < FramesOfWindow || !autoReset) return;
        if (listRenderTime.Count < SnapshotsToCapture) listRenderTime.Add(avgRenderTime);
        reset(resetMinMax: true, clearLists: false);
    }

    private static float GetListAverage(List<float> list)
    {
        float sum = 0;
        foreach (float value in list) sum += value;
        return list.Count == 0 ? -1 : sum / list.Count;
    }
}
