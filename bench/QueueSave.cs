using System.Diagnostics;
using Game;
using Varnel.Base;
using Varnel.Database;

namespace Bench;

/// <summary>What a save of everything costs the main thread, which only hands it over.</summary>
internal sealed class QueueSave : IMeasurement
{
    private const int Saves = 200;
    private const double MostMilliseconds = 2;

    public bool Run()
    {
        using EngineHost host = new(new HostOptions { Content = new MemorySource() });
        Database database = new Node("db").Add<Database>();
        MainBase.account = new AccountRow(0, "player", "", 1);
        UserData data = new();
        for (SaveItemId key = SaveItemId.None + 1; key < SaveItemId.MAX; key++) data.setInt(key, int.MinValue);
        for (SaveStringId key = SaveStringId.None + 1; key < SaveStringId.MAX; key++) data.setLong(key, long.MinValue);
        for (StatId key = StatId.None + 1; key < StatId.MAX; key++) data.setStat(key, long.MinValue);

        double[] milliseconds = new double[Saves];
        for (int i = 0; i < Saves; i++)
        {
            long started = Stopwatch.GetTimestamp();
            data.createSaveDataJob(0, 0, null, execute: true);
            milliseconds[i] = Stopwatch.GetElapsedTime(started).TotalMilliseconds;
            while (!database.allJobsDone) host.Frame(1 / 60f);
        }
        // The first saves also compile the code, and a few wait for whatever else the machine does.
        Array.Sort(milliseconds);
        double most = milliseconds[Saves * 95 / 100];
        return Measurements.Tell(most < MostMilliseconds,
            $"{milliseconds[Saves / 2]:0.000} ms, 19 of 20 below {most:0.000} ms (at most {MostMilliseconds})");
    }
}
