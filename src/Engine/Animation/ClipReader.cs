/*
 * Turns the parsed document of one clip file into a Clip. Poses and tracks are gathered as lists
 * of keys by target and events in a list of their own; mirroring, the length and the building of
 * ClipTracks come after that, because they need the complete set. Keys come in through Add, which
 * insists on rising times. The lists and the latest time are kept in fields, so one reader serves
 * for one call of Read.
 */
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>Reads ".clip" files.</summary>
internal sealed partial class ClipReader(ContentFile file)
{
    private static readonly (string Word, TrackKind Kind)[] PoseWords =
        [("at", TrackKind.Position), ("turn", TrackKind.Rotation), ("scale", TrackKind.Scale)];

    /// <summary>
    /// Poses fill position, rotation and scale, tracks fill active and fields, so the two sections
    /// never add to the same list.
    /// </summary>
    private readonly Dictionary<TrackTarget, List<(float Time, Vector4 Value)>> tracks = [];
    private readonly List<ClipEvent> events = [];
    /// <summary>
    /// The latest time of a key or event so far; it becomes the length of a clip that gives none.
    /// </summary>
    private float last;

    public Clip Read()
    {
        Doc doc = file.Doc;
        MotionContent.CheckKeys(file, doc, "length", "loop", "ease", "mirror", "poses", "tracks", "events");
        if (doc["poses"] is { } poses) ReadPoses(poses);
        foreach ((string name, Doc keys) in doc["tracks"]?.Fields ?? []) ReadTrack(name, keys);
        foreach (Doc e in doc["events"]?.Items ?? []) events.Add(ReadEvent(e));
        // Comes after poses, tracks and events, because it renames what has been gathered.
        if (doc["mirror"]?.AsBool() ?? false) Mirror();

        float length = doc["length"]?.AsFloat() ?? last;
        if (length < last) throw (doc["length"] ?? doc).Fault("the clip goes on after its length");
        bool loops = doc["loop"]?.AsBool() ?? false, smooth = (doc["ease"]?.AsText() ?? "linear") switch
        {
            "linear" => false,
            "smooth" => true,
            _ => throw doc["ease"]!.Fault("the ease of a clip is \"linear\" or \"smooth\""),
        };
        // OrderBy is stable, so events at the same time keep the order in which they are written.
        // Clip.Events has to be in order of time.
        return new Clip
        {
            Length = length, Loops = loops, Events = [.. events.OrderBy(e => e.Time)],
            Tracks = [.. tracks.Select(track => new ClipTrack(track.Key, track.Value, loops ? length : 0, smooth))],
        };
    }

    /// <summary>A pose lists what is set at its time, or names the time of another pose to repeat.</summary>
    private void ReadPoses(Doc poses)
    {
        // Sorted first, since Add refuses a time that does not rise; the file may list its poses
        // in any order.
        foreach ((float time, Doc pose) in poses.Fields.Select(field => (Time(field.Key, field.Value), field.Value)).OrderBy(p => p.Item1))
        {
            Doc meant = pose;
            // Follows names from pose to pose until one has content. The depth limit ends a ring:
            // of two poses that name each other, the third step finds depth 2 equal to the count
            // and throws.
            for (int depth = 0; meant.Kind == DocKind.Text; depth++)
                meant = depth < poses.Fields.Count && poses[meant.AsText()] is { } other
                    ? other : throw pose.Fault("there is no pose at " + pose.AsText());
            foreach ((string node, Doc parts) in meant.Fields)
            {
                MotionContent.CheckKeys(file, parts, "at", "turn", "scale");
                foreach ((string word, TrackKind kind) in PoseWords)
                    if (parts[word] is { } value)
                        Add(new TrackTarget(node, kind), time, new Vector4((Vector3)file.Value(value, typeof(Vector3))!, 0), pose);
            }
        }
    }

    /// <summary>"Node:active" or "Node:Component.Field" with a list of [time, value].</summary>
    private void ReadTrack(string name, Doc keys)
    {
        // The last colon parts node from value, and the dot is searched only behind it, so a
        // node's name may hold both signs: "Arm.1:Lamp.Color" gives node "Arm.1", component "Lamp"
        // and field "Color".
        int colon = name.LastIndexOf(':'), dot = name.IndexOf('.', colon + 1);
        string node = name[..Math.Max(colon, 0)], rest = name[(colon + 1)..];
        if (colon < 1 || dot < 0 && rest != "active") throw keys.Fault("a track is called \"Node:active\" or \"Node:Component.Field\"");
        TrackTarget target = dot < 0 ? new TrackTarget(node, TrackKind.Active)
            : new TrackTarget(node, TrackKind.Field, name[(colon + 1)..dot], name[(dot + 1)..]);
        // Without this an empty track would never reach Add and would vanish without a word.
        if (keys.Items.Count == 0) throw keys.Fault("a track is a list of [time, value]");
        foreach (Doc key in keys.Items)
        {
            if (key.Items.Count != 2) throw key.Fault("a point of a track is [time, value]");
            Add(target, key.Items[0].AsFloat(), Numbers(key.Items[1]), key);
        }
    }

    private ClipEvent ReadEvent(Doc e)
    {
        MotionContent.CheckKeys(file, e, "t", "on", "call", "value", "sound");
        float time = e["t"]?.AsFloat() ?? 0;
        // Events lengthen a clip as keys do: with the last key at 1.5 and an event at 2, the
        // length is 2 unless the file gives one.
        last = Math.Max(last, time);
        // A whole number that fits becomes an int and any other a float: 3.0 is passed to the
        // method as int 3, 2.5 as a float.
        object? value = e["value"] is not { } given ? null : given.Kind switch
        {
            DocKind.Number => given.AsNumber() is var number && number == (int)number ? (int)number : given.AsFloat(),
            DocKind.Bool => given.AsBool(),
            _ => given.AsText(),
        };
        return new ClipEvent(time, e["on"]?.AsText() ?? TrackTarget.Self, e["call"]?.AsText() ?? "", value,
            e["sound"] is { } sound ? file.Asset<AudioClip>(sound) : null);
    }

    private void Add(TrackTarget target, float time, Vector4 value, Doc at)
    {
        if (!tracks.TryGetValue(target, out List<(float Time, Vector4 Value)>? keys)) tracks[target] = keys = [];
        // Equal times are refused too, because ClipTrack.At divides by the span between
        // neighbouring keys.
        if (time < 0 || keys.Count > 0 && keys[^1].Time >= time) throw at.Fault("the times of a track rise from 0 on");
        keys.Add((time, value));
        last = Math.Max(last, time);
    }

    private Vector4 Numbers(Doc value)
    {
        switch (value.Kind)
        {
            case DocKind.Bool: return new Vector4(value.AsBool() ? 1 : 0);
            case DocKind.Text: return file.Color(value).ToVector();
            // Components that are not given stay 0: [1, 2] becomes (1, 2, 0, 0).
            case DocKind.Array when value.Items.Count is >= 2 and <= 4:
                Vector4 numbers = default;
                for (int i = 0; i < value.Items.Count; i++) numbers[i] = value.Items[i].AsFloat();
                return numbers;
            default: return new Vector4(value.AsFloat(), 0, 0, 0);
        }
    }

    /// <summary>
    /// Only digits and a decimal point are accepted, so "-1", "1e3" and " 1" are faults.
    /// </summary>
    private static float Time(string text, Doc at) =>
        float.TryParse(text, NumberStyles.AllowDecimalPoint, CultureInfo.InvariantCulture, out float time)
            ? time : throw at.Fault("a pose stands under its time, not under " + text);

    /// <summary>Left becomes right: in the names of nodes, and in their places and turns.</summary>
    private void Mirror()
    {
        // Works from a copy with the dictionary emptied: if a clip moves both Arm_L and Arm_R,
        // renaming one in place would overwrite the other before it was read.
        List<KeyValuePair<TrackTarget, List<(float, Vector4)>>> all = [.. tracks];
        tracks.Clear();
        foreach ((TrackTarget target, List<(float Time, Vector4 Value)> keys) in all)
        {
            // Reflects across the plane x = 0: a position changes the sign of X, a turn keeps its
            // angle about X and changes those about Y and Z. Other values stay as they are.
            Vector4 sides = target.Kind switch
            {
                TrackKind.Position => new Vector4(-1, 1, 1, 1),
                TrackKind.Rotation => new Vector4(1, -1, -1, 1),
                _ => Vector4.One,
            };
            tracks[target with { Node = OtherSide(target.Node) }] = [.. keys.Select(key => (key.Time, key.Value * sides))];
        }
        for (int i = 0; i < events.Count; i++) events[i] = events[i] with { On = OtherSide(events[i].On) };
    }

    /// <summary>
    /// Both sides are swapped in a single pass; two replacements in a row would turn the first
    /// result back.
    /// </summary>
    private static string OtherSide(string name) => Side().Replace(name, side => side.Value == "_L" ? "_R" : "_L");

    /// <summary>
    /// The mark may not run on into a word: "Arm_L" and "Arm_L2" match, "Arm_Long" does not.
    /// </summary>
    [GeneratedRegex("_[LR](?![A-Za-z])")]
    private static partial Regex Side();
}
