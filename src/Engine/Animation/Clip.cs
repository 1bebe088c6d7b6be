namespace Engine;

/// <summary>Values over time for nodes found by name, and calls at certain times.</summary>
public sealed class Clip : Asset
{
    /// <summary>A time that has passed no event yet, not even one at 0.</summary>
    internal const double BeforeStart = -1e-6;

    public float Length { get; internal init; }
    public bool Loops { get; internal init; }

    internal ClipTrack[] Tracks { get; init; } = [];
    /// <summary>In order of time.</summary>
    internal ClipEvent[] Events { get; init; } = [];

    /// <summary>The same movement under another name.</summary>
    internal Clip Named(string name) =>
        new() { Name = name, Length = Length, Loops = Loops, Tracks = Tracks, Events = Events };

    /// <summary>The place within the clip after so many seconds of playing.</summary>
    internal float Wrap(double time) =>
        Loops && Length > 0 ? (float)(time - Math.Floor(time / Length) * Length) : (float)Math.Clamp(time, 0, Length);

    /// <summary>
    /// Adds the events after one time and up to another. Times go on over the rounds of a loop;
    /// a frame that takes in several rounds has the events of the last two.
    /// </summary>
    internal void Passed(double after, double upTo, List<ClipEvent> into)
    {
        if (Events.Length == 0) return;
        double round = 0, last = 0;
        if (Loops && Length > 0)
        {
            last = Math.Floor(upTo / Length);
            round = Math.Max(Math.Floor(after / Length), Math.Max(last - 1, 0));
        }
        for (; round <= last; round++)
            foreach (ClipEvent e in Events)
                if (round * Length + e.Time is var time && time > after && time <= upTo) into.Add(e);
    }
}
