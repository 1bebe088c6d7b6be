/*
 * Turns the tree of a written sound into a SoundRecipe for Synthesizer to play. Read goes through
 * the top fields and copies the recipe with one value changed at a time, handing layers, tracks
 * and echoes to their own methods. A track looks up its voice and the tempo in the root document,
 * so the order of the keys does not matter. Numbers out of range, unknown keys and anything but an
 * array where a list belongs end the reading with a fault on the value concerned.
 */
namespace Engine;

/// <summary>Reads a sound's recipe. Throws a <see cref="DocException"/> for what makes no sense.</summary>
internal sealed class RecipeReader(Doc doc)
{
    private const float LongestLength = 600, HighestEcho = 0.95f;

    public SoundRecipe Read()
    {
        SoundRecipe recipe = new();
        foreach ((string key, Doc value) in doc.Fields)
            recipe = key switch
            {
                "length" => recipe with { Length = Number(value, 0.001f, LongestLength) },
                "layers" => recipe with { Layers = ReadLayers(value) },
                "tracks" => recipe with { Tracks = [.. List(value).Select(ReadTrack)] },
                "echo" => recipe with { Echoes = [.. List(value).Select(ReadEcho)] },
                "loudness" => recipe with { Loudness = Number(value, -60, -6) },
                "loop" => recipe with { Loop = value.AsBool() },
                "tempo" or "voices" or "from" => recipe,
                _ => throw Unknown(value, key),
            };
        // Number lets no written length be below 0.001, so 0 means that none was given. The
        // longest track then decides; layers do not count, and without tracks the length stays 0
        // and is refused below.
        if (recipe.Length == 0) recipe = recipe with { Length = recipe.Tracks.Select(static track => track.End).DefaultIfEmpty().Max() };
        // A length taken from the tracks has not gone through Number, so the upper limit is
        // checked here too.
        return recipe.Length is > 0 and <= LongestLength ? recipe : throw doc.Fault("a sound needs a length");
    }

    private static IReadOnlyList<SoundLayer> ReadLayers(Doc list) => [.. List(list).Select(ReadLayer)];

    private static SoundLayer ReadLayer(Doc item)
    {
        // Wave is a required member, so it is looked up before the layer can be made; the loop
        // then passes over its key.
        if (item["wave"] is not { } wave) throw item.Fault("a layer needs a wave");
        SoundLayer layer = new() { Wave = ReadWave(wave) };
        foreach ((string key, Doc value) in item.Fields)
            layer = key switch
            {
                "wave" => layer,
                "at" => layer with { At = Number(value, 0, LongestLength) },
                "pitch" => layer with { Pitch = ReadCurve(value) },
                "gain" => layer with { Gain = ReadCurve(value) },
                "band" => layer with { Band = ReadCurve(value) },
                "cut" => layer with { Cut = ReadCurve(value) },
                "q" => layer with { Q = Number(value, 0.1f, 100) },
                "release" => layer with { Release = Number(value, 0.002f, 20) },
                _ => throw Unknown(value, key),
            };
        return layer;
    }

    private static SoundWave ReadWave(Doc value)
    {
        string name = value.AsText();
        foreach (SoundWave wave in Enum.GetValues<SoundWave>())
            if (name == wave.ToString().ToLowerInvariant()) return wave;
        throw value.Fault("a wave is one of " + string.Join(", ", Enum.GetNames<SoundWave>()).ToLowerInvariant());
    }

    private SoundTrack ReadTrack(Doc item)
    {
        if (item["voice"] is not { } voice) throw item.Fault("a track needs a voice");
        if (item["notes"] is not { } notes) throw item.Fault("a track needs notes");
        if (doc["voices"]?[voice.AsText()] is not { } layers) throw voice.Fault("there is no voice " + voice.AsText());
        if (doc["tempo"] is not { } tempo) throw doc.Fault("tracks need a tempo");
        // Starts and steps are written in beats: at tempo 120 a beat lasts 0.5 seconds, so a step
        // of 0.5 becomes 0.25 seconds.
        float beat = 60 / Number(tempo, 10, 1000), step = 1, start = 0, gain = 1, pan = 0;
        int repeat = 1;
        float[] accents = [1];
        foreach ((string key, Doc value) in item.Fields)
            switch (key)
            {
                case "voice" or "notes": break;
                case "step": step = Number(value, 0.01f, 100); break;
                case "at": start = Number(value, 0, 10000); break;
                // The fraction is cut off, so 2.9 gives 2.
                case "repeat": repeat = (int)Number(value, 1, 1000); break;
                case "gain": gain = Number(value, 0, 10); break;
                case "pan": pan = Number(value, -1, 1); break;
                case "accents": accents = [.. List(value).Select(accent => Number(accent, 0, 10))]; break;
                default: throw Unknown(value, key);
            }
        // An empty list counts as no accents, so NoteReader gets at least one.
        if (accents.Length == 0) accents = [1];
        IReadOnlyList<SoundNote> played = NoteReader.Read(notes, start * beat, step * beat, repeat, accents, out float end);
        return new SoundTrack(ReadLayers(layers), played) { End = end, Gain = gain, Pan = pan };
    }

    /// <summary>
    /// The limit below 1 also bounds the tail of a loop: Synthesizer.Tail divides by the logarithm
    /// of the strength, which is 0 at 1.
    /// </summary>
    private static SoundEcho ReadEcho(Doc item) =>
        item.Items is [var delay, var gain] ? new SoundEcho(Number(delay, 0.005f, 5), Number(gain, 0, HighestEcho))
            : throw item.Fault("an echo is [seconds, strength]");

    private static Curve ReadCurve(Doc value) =>
        value.Kind == DocKind.Number ? SoundLayer.Constant(value.AsFloat()) : CurveReader.Read(value);

    private static IReadOnlyList<Doc> List(Doc value) =>
        value.Kind == DocKind.Array ? value.Items : throw value.Fault("a list is expected here");

    /// <summary>
    /// Both limits are allowed. NaN fails the comparisons and is refused like a number out of
    /// range.
    /// </summary>
    private static float Number(Doc value, float least, float most) =>
        value.AsFloat() is var number && number >= least && number <= most ? number
        : throw value.Fault(string.Create(CultureInfo.InvariantCulture, $"a number from {least} to {most} is expected here"));

    private static DocException Unknown(Doc value, string key) => value.Fault("\"" + key + "\" means nothing here", ContentCodes.Name);
}
