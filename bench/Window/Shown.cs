using System.Diagnostics;
using System.Runtime.InteropServices;
using Desktop;
using Raylib_cs;

namespace WindowBench;

/// <summary>A window, and the game's content on a host that draws into it.</summary>
internal static class Shown
{
    public static EngineHost Open()
    {
        Raylib.SetConfigFlags(ConfigFlags.Msaa4xHint);
        Display.OpenWindow(720, 1280, "Fenwold");
        EarlyCompiler.Start();
        return new EngineHost(new HostOptions
        {
            Content = new FolderSource("content"), Types = [typeof(global::Game.GameInfo).Assembly], TestClock = false, Log = Console.Out,
            Graphics = new GlGraphics(samples: 4), Pictures = new SkiaPictures(), Glyphs = new SkiaGlyphs(),
        });
    }

    /// <summary>Shows what is drawn; gives the milliseconds that it took.</summary>
    public static double Draw(Action draw)
    {
        long start = Stopwatch.GetTimestamp();
        Raylib.BeginDrawing();
        draw();
        Raylib.EndDrawing();
        return Stopwatch.GetElapsedTime(start).TotalMilliseconds;
    }

    /// <summary>What the main thread itself has worked, in milliseconds: other programs on the machine don't change it.</summary>
    public static double Worked()
    {
        const int ownThread = 3;
        Span<long> time = stackalloc long[2];
        _ = clock_gettime(ownThread, ref time[0]);
        return time[0] * 1e3 + time[1] * 1e-6;

        [DllImport("libc")]
        static extern int clock_gettime(int clock, ref long secondsAndNanoseconds);
    }

    /// <summary>
    /// What a frame takes in each of several states, measured by turns. Quick frames tell what the program costs; the others
    /// also what the machine did meanwhile.
    /// </summary>
    public static double[] Frames(int rounds, int framesPerRound, params ReadOnlySpan<Action> states)
    {
        List<double>[] times = new List<double>[states.Length];
        for (int i = 0; i < times.Length; i++) times[i] = [];
        for (int round = 0; round < rounds; round++)
            for (int state = 0; state < states.Length; state++)
                for (int frame = 0; frame < framesPerRound; frame++)
                {
                    double before = Worked();
                    Draw(states[state]);
                    double took = Worked() - before;
                    // The first frames still wait for the work of the state before.
                    if (frame >= framesPerRound / 8) times[state].Add(took);
                }
        return Array.ConvertAll(times, static all =>
        {
            all.Sort();
            return all[all.Count / 5];
        });
    }
}
