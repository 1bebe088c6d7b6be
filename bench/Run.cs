/*
 * Opens the game and hands Draw to PlayedRun, which steps and times the frames up to a runner who
 * obeys. The same Draw then fills one array with the milliseconds of every frame of the long run.
 * The verdict joins the start, the average frame and what PowerUpFrames finds on the same host.
 */
using System.Diagnostics;
using Game;

namespace Bench;

/// <summary>How long a player waits for his run, and what the game costs a frame while somebody runs for five minutes.</summary>
internal sealed class Run : IMeasurement
{
    private const double MostSeconds = 3, MostMilliseconds = 3;

    bool IMeasurement.Run()
    {
        using EngineHost host = GameHost.Open();
        (double work, double game) = PlayedRun.Start(Draw);
        PlayedRun.LetRun();
        double[] frames = new double[(int)(PlayedRun.Minutes * 60 / PlayedRun.Frame)];
        long bytes = GC.GetAllocatedBytesForCurrentThread();
        for (int i = 0; i < frames.Length; i++) frames[i] = Draw() * 1000;
        bytes = (GC.GetAllocatedBytesForCurrentThread() - bytes) / frames.Length;
        // In rising order the last element is the longest frame, and the index at 999/1000 of the
        // length gives the bound told below.
        Array.Sort(frames);
        double average = frames.Average();
        float way = LevelController.instance!.MainCharacterController.MyTransform.Position.Z;
        return Measurements.Tell(Math.Max(work, game) <= MostSeconds && average <= MostMilliseconds, $"""
            {game:0.0} s from the click to a runner who obeys (at most {MostSeconds}), {work:0.0} of them work
            {average:0.00} ms a frame (at most {MostMilliseconds}), 999 of 1000 below {frames[frames.Length * 999 / 1000]:0.0}, the longest {frames[^1]:0.0}; {bytes} bytes allocated a frame, {way:0} units
            """) & PowerUpFrames.Measure(host, MostMilliseconds);

        double Draw()
        {
            long started = Stopwatch.GetTimestamp();
            host.Frame(PlayedRun.Frame);
            return Stopwatch.GetElapsedTime(started).TotalSeconds;
        }
    }
}
