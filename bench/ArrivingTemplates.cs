using System.Diagnostics;
using Game;

namespace Bench;

/// <summary>What a template that was read in the background costs the frame in which it is made: a run loads its road like this.</summary>
internal sealed class ArrivingTemplates : IMeasurement
{
    private const int Rounds = 12;
    private const double MostMilliseconds = 2;

    public bool Run()
    {
        // The best round tells what the code costs; the first ones also compile it.
        Dictionary<string, double> best = [];
        for (int round = 0; round < Rounds; round++)
        {
            using EngineHost host = GameHost.Open();
            ContentStore store = ContentStore.Current;
            store.PrepareAll();
            foreach ((string path, _) in store.Names.All.OrderBy(file => file.Path.EndsWith(".prefab", StringComparison.Ordinal)))
            {
                long started = Stopwatch.GetTimestamp();
                store.Load(path, null);
                double took = Stopwatch.GetElapsedTime(started).TotalMilliseconds;
                if (path.EndsWith(".prefab", StringComparison.Ordinal)) best[path] = Math.Min(took, best.GetValueOrDefault(path, took));
            }
        }
        (string slowest, double most) = best.MaxBy(template => template.Value);
        return Measurements.Tell(most < MostMilliseconds,
            $"{most:0.00} ms for {slowest} (at most {MostMilliseconds})");
    }
}
