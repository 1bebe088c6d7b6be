/*
 * Changes a text on a canvas and measures how much longer the next frame takes than one without a
 * change. Measure does this for two kinds of change, new characters and a new size, and judges the
 * median.
 */
namespace WindowBench;

/// <summary>What a text costs the frame in which its characters are shown for the first time.</summary>
internal sealed class NewTexts : IMeasurement
{
    private const int Count = 20, Times = 12;
    private const double MostMilliseconds = 4;

    public bool Run()
    {
        using EngineHost host = Shown.Open();
        Node canvas = new("Canvas");
        canvas.Add<Canvas>();
        UiText text = new Node("Text", canvas).Add<UiText>();
        (text.FontSize, text.EdgeWidth) = (40, 3);
        int next = 0x4E00;      // here the Chinese characters begin, and each is shown once
        // The += comes before the range is made, so the first text starts at 0x4E14 and the twelve
        // texts share no character.
        bool good = Measure(Count + " new Chinese characters with an edge",
            () => text.Text = string.Concat(Enumerable.Range(next += Count, Count).Select(code => (char)code)));
        float size = 41;
        text.Text = "0123456789";
        // The idle frames first draw the digits at the old size. The timed sizes are 45, 49 and so
        // on up to 89.
        good &= Measure("ten digits at a new size", () => text.FontSize = size += 4);
        return good;

        bool Measure(string what, Action change)
        {
            List<double> times = [];
            for (int i = 0; i < Times; i++)
            {
                // These frames let the work of the last change run out before the quiet frame is
                // timed.
                for (int idle = 0; idle < 3; idle++) Shown.Draw(() => host.Frame(1 / 60f));
                double quiet = Shown.Worked();
                Shown.Draw(() => host.Frame(1 / 60f));
                double before = Shown.Worked();
                change();
                Shown.Draw(() => host.Frame(1 / 60f));
                times.Add(Shown.Worked() - before - (before - quiet));
            }
            times.Sort();
            return Measurements.Tell(times[Times / 2] <= MostMilliseconds,
                $"{what}: {times[Times / 2]:0.0} ms (at most {MostMilliseconds})");
        }
    }
}
