namespace Engine;

/// <summary>
/// Reads a line of notes, one to a step: "C4", "F#3", "Bb5", several joined by "+", "x" for a beat without pitch,
/// "." to hold the last one, "-" for silence. Bars "|" are for the eye.
/// </summary>
internal static class NoteReader
{
    public static IReadOnlyList<SoundNote> Read(Doc line, float start, float step, int repeat, float[] accents, out float end)
    {
        List<SoundNote> notes = [];
        string[] steps = [.. line.AsText().Split((char[]?)null, StringSplitOptions.RemoveEmptyEntries).Where(static text => text != "|")];
        // The notes that a dot makes longer.
        int held = 0;
        end = start + steps.Length * repeat * step;
        for (int i = 0; i < steps.Length * repeat; i++)
        {
            string text = steps[i % steps.Length];
            if (text == ".")
            {
                for (int k = notes.Count - held; k < notes.Count; k++) notes[k] = notes[k] with { Length = notes[k].Length + step };
                continue;
            }
            held = 0;
            if (text == "-") continue;
            foreach (string name in text.Split('+'))
            {
                float pitch = Pitch(name) ?? throw line.Fault(name + " is no note");
                notes.Add(new SoundNote(start + i * step, step, pitch, accents[i % accents.Length]));
                held++;
            }
        }
        return notes;
    }

    private static float? Pitch(string name)
    {
        if (name == "x") return 1;
        if (name.Length is < 2 or > 3 || !char.IsAsciiDigit(name[^1])) return null;
        int tone = "C D EF G A B".IndexOf(name[0], StringComparison.Ordinal);
        if (tone < 0 || name[0] == ' ') return null;
        if (name.Length == 3) tone += name[1] switch { '#' => 1, 'b' => -1, _ => 100 };
        return tone > 50 ? null : 440 * MathF.Pow(2, (tone - 9) / 12f + (name[^1] - '4'));
    }
}
