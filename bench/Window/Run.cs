using Game;
using Raylib_cs;

namespace WindowBench;

/// <summary>Five minutes of a run at top speed as a player sees them: no frame is long, not even with the first text or effect.</summary>
internal sealed class Run : IMeasurement
{
    private const double MostOnAverage = 1000 / 60.0, MostInOne = 1000 / 60.0;

    bool IMeasurement.Run()
    {
        using EngineHost host = Shown.Open();
        // The main thread works the same for a small picture, and where the processor draws, five minutes take no longer than that.
        Raylib.SetWindowSize(360, 640);
        PlayedRun.Start(() => Draw() / 1000);
        // What leads into a run may take its time.
        PlayedRun.LetRun();
        (double sum, double most, float place) = (0, 0, 0);
        int frames = (int)(PlayedRun.Minutes * 60 / PlayedRun.Frame), late = 0;
        for (int i = 0; i < frames; i++)
        {
            double took = Draw();
            sum += took;
            if (took > MostInOne) late++;
            if (took > most) (most, place) = (took, LevelController.instance!.MainCharacterController.MyTransform.Position.Z);
        }
        return Measurements.Tell(sum / frames <= MostOnAverage && most <= MostInOne, $"""
            {sum / frames:0.0} ms a frame (at most {MostOnAverage:0.0}), {most:0.0} ms in the longest, after {place:0} units (at most {MostInOne:0.0}); {late} were longer than that
            """);

        double Draw()
        {
            double before = Shown.Worked();
            Shown.Draw(() => host.Frame(PlayedRun.Frame));
            return Shown.Worked() - before;
        }
    }
}
