namespace Varnel.Base;

public sealed partial class BundleLoadQueue
{
    private const byte Waiting = 0, Loading = 1, Done = 2;

    /// <summary>Milliseconds after which a load is begun anew, twice at most.</summary>
    private const int Timeout = 5000;

    /// <summary>Takes what has been loaded. An asset that is there waits for all that were asked for before it.</summary>
    public void PollCompletions()
    {
        int count = listLoads.Count;
        if (count == 0) return;
        if (GameLog.IsLevelOn(GameLogLevel.DLevel4)) Write("Update " + ByteOrderUtil.IntToText(count), GameLogLevel.DLevel4);
        if (disableUpdate) return;
        for (int i = 0; i < count; i++)
        {
            BundleLoadRequest load = listLoads[i];
            if (load.IsDone) continue;
            if (load.request is not { IsDone: true } finished || load.simulateStuck) return;
            if (randomSlowLoad > 0 && load.frameDone < 0)
            {
                Write("slow disk simulation ", i, load, GameLogLevel.DLevel4);
                return;
            }
            if (load.reportedStuck) ShowStuckEnded(load);
            countOngoing -= load.LoadCost;
            Finish(load);
            load.asset = finished.Asset;
            Write("asset load done ", i, load, GameLogLevel.DLevel3);
        }
        Write("Update all done", GameLogLevel.DLevel4);
        listLoads.Clear();
        countOngoing = 0;
    }

    /// <summary>Begins waiting loads as far as the bounds allow, and looks after those that take too long.</summary>
    public void StartPendingLoads()
    {
        int count = listLoads.Count;
        if (count == 0 || myBundle is null) return;
        if (GameLog.IsLevelOn(GameLogLevel.DLevel4))
            Write("LateUpdate listLoads.Count " + ByteOrderUtil.IntToText(count) + Ongoing, GameLogLevel.DLevel4);
        bool full = countOngoing >= count || countOngoing >= maxSimultaneous;
        int begun = 0;
        for (int i = 0; i < count; i++)
        {
            BundleLoadRequest load = listLoads[i];
            if (load.started == Loading) countOngoing -= CheckTimeout(load, Timeout);
            if (load.started != Waiting || full) continue;
            if (randomSlowLoad > 0) load.frameDone = -(int)(Rng.Shared.Range(0, randomSlowLoad) * 1000);
            load.started = Loading;
            load.StartLoad(myBundle);
            countOngoing += load.LoadCost;
            begun += load.LoadCost;
            if (countOngoing >= maxSimultaneous || begun >= maxPerFrame) return;
        }
    }

    /// <summary>Counts the frame's time on a load. Answers what the load costs when it was given up.</summary>
    public byte CheckTimeout(BundleLoadRequest load, int timeout)
    {
        if (load.frameDone == BundleLoadRequest.Untimed) return 0;
        load.frameDone += MainBase.unscaledDeltaTimeMillis;
        if (load.frameDone < timeout) return 0;
        if (load.canTimeout)
        {
            Finish(load);
            return load.LoadCost;
        }
        if (load.retryCount == 0) ReportStuck(load);
        if (load.retryCount > 1 || load.request is null)
        {
            load.frameDone = BundleLoadRequest.Untimed;
            return 0;
        }
        load.StartLoad(load.assetBundle!);
        load.frameDone = 0;
        load.simulateStuck = false;
        load.retryCount++;
        return 0;
    }

    private static void Finish(BundleLoadRequest load)
    {
        load.started = Done;
        load.request = null;
        load.frameDone = GameLog.FrameCount;
    }

    // The loading screen counts loads that take too long, so it has to hear of the end of each.
    private static partial void ReportStuck(BundleLoadRequest load);
    private static partial void ShowStuckEnded(BundleLoadRequest load);

    private string Ongoing => " countOngoing " + ByteOrderUtil.IntToText(countOngoing);

    private void Write(string what, int index, BundleLoadRequest load, GameLogLevel level)
    {
        if (GameLog.IsLevelOn(level)) Write(what + ByteOrderUtil.IntToText(index) + " path " + load.path + Ongoing, level);
    }

    private void Write(string text, GameLogLevel level) => GameLog.Write(this, level, text);
}
