/*
 * Lays the ground of a block: lane parts, land, props beside the road and the boxes that holes
 * trigger. Road, Land and Props store what lines say while the file is read; Finish later runs the
 * iterators, which put the written value first and fill the rest by chance. Each iterator seeds
 * its own generator from the block's identifier, so a block gets the same draws at each reading.
 * Numbers in a map count from 1 and those in the result from 0.
 */
namespace Game;

internal sealed partial class MapBlock
{
    /// <summary>Numbers of lane parts: whole and worn ones for each lane, those with an edge broken off by a hole, and the ramp.</summary>
    private const int Whole = 1, Worn = 4, BrokenLeft = 7, BrokenRight = 8, Ramp = 9;
    /// <summary>
    /// Written as "-". Less one, as with the other numbers, it becomes the index -1.
    /// </summary>
    private const int None = 0;

    private void Road(MapWords words)
    {
        foreach (MapWords item in words.Items())
        {
            int piece = Piece(item.Take("from where?"), "road is laid by whole pieces");
            for (int lane = 0; lane < 3; lane++)
            {
                Doc part = item.Take("a row of the road has three parts");
                string[] number = part.AsText().Split('^');
                // A dot stores nothing, so a hole or chance decides this part later in LanePieces.
                if (number[0] == ".") continue;
                // "9^1" gives part 9 and layer 1, "9" alone layer 0. A second entry for the same
                // piece and lane replaces the first.
                road[(piece, lane)] = (part, FileNumber(part, number[0]), number.Length > 1 ? LayerNumber(part, number[1]) : 0);
            }
            item.End();
        }
    }

    private void Land(MapWords words)
    {
        foreach (MapWords item in words.Items())
        {
            int piece = Piece(item.Take("from where?"), "land is laid by whole pieces");
            Doc slice = item.Take("which slice?");
            land[piece] = (slice, FileNumber(slice, slice.AsText()));
            item.End();
        }
    }

    private void Props(MapWords words)
    {
        foreach (MapWords item in words.Items())
        {
            Doc prop = item.Take("");
            float x = item.TakeNumber("where? X Y Z"), y = item.TakeNumber("where? X Y Z");
            float z = Place(item.Take("where? X Y Z"));
            // The turn is the one word that may be missing, and is 0 then.
            props.Add(Prop(prop, x, y, z, item.Peek is null ? 0 : item.TakeNumber("")));
            item.End();
        }
    }

    /// <summary>
    /// Accepts digits alone: "3" gives 3 and "-" gives 0, while "0", "+3" and "-3" are faults. The
    /// head's "sky" line is read by it too.
    /// </summary>
    public static int FileNumber(Doc at, string text) => text == "-" ? None
        : int.TryParse(text, NumberStyles.None, CultureInfo.InvariantCulture, out int number) && number > 0 ? number
        : throw at.Fault(text + " is neither a number nor - for nothing");

    private static float LayerNumber(Doc at, string text) =>
        float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float layers) ? layers
            : throw at.Fault("how many layers up? 9^1 for one");

    private Doc Prop(Doc type, float x, float y, float z, float turn) => values.Record(type,
        ("PropType", values.Text(type, "Prop_" + type.AsText())), ("LocalPosition", values.Vector(type, x, y, z)),
        ("LocalRotation", values.Vector(type, 0, turn, 0)), ("LocalScale", values.Vector(type, 1, 1, 1)));

    private IEnumerable<Doc> LanePieces()
    {
        MTRandom random = Chance(1);
        for (int piece = 0; piece < pieces; piece++)
        {
            List<Doc> parts = [];
            for (int lane = 0; lane < 3; lane++)
            {
                // Drawn even where the part is written or a hole, so that writing one part leaves
                // the wear of the others as it was. One in five is worn: in lane 2 that is part 4
                // + 2 = 6, index 5.
                bool isWorn = random.RangeInclusive(0, 4) == 0;
                (Doc at, int part, float layer) = road.TryGetValue((piece, lane), out var written) ? written
                    : (Name, Part(piece, lane) ?? (isWorn ? Worn : Whole) + lane, 0);
                parts.Add(values.Record(at, ("AssetIndex", values.Number(at, part - 1)), ("LayerMultiplier", values.Number(at, layer))));
            }
            yield return values.Record(Name, ("LaneParts", values.List(Name, parts)));
        }
    }

    /// <summary>The part that a hole here or beside asks for; null for a part like any other.</summary>
    private int? Part(int piece, int lane)
    {
        // None is 0 and not null, so the caller's ?? keeps the hole and puts no whole part there.
        if (holes.Contains((piece, lane))) return None;
        bool left = holes.Contains((piece, lane - 1)), right = holes.Contains((piece, lane + 1));
        // Only the middle lane can have holes on both sides; it then gets its whole part, 2.
        return left && right ? Whole + lane : left ? BrokenLeft : right ? BrokenRight : null;
    }

    private IEnumerable<Doc> Terrain()
    {
        const int Flags = 6;
        // Only a ramp written in a road line counts. The sky needs two slices, as the draw below
        // leaves out the one before.
        bool isFlownOver = head.OpenLand.Count > 1 && road.Values.Any(static written => written.Part == Ramp);
        List<int> slices = isFlownOver ? head.OpenLand : type == BlockType.Corridor ? [7, 8] : [1, 2, 3, 4, 5, Flags];
        MTRandom random = Chance(2);
        int before = -1;
        for (int piece = 0; piece < pieces; piece++)
        {
            // What hangs across the street comes a third as often as the rest, or it hides what is behind it.
            int count = slices[^1] == Flags && random.RangeInclusive(0, 2) > 0 ? slices.Count - 1 : slices.Count;
            // Two equal ones never follow one another.
            bool skips = before >= 0 && before < count;
            // Draws from one number fewer and shifts those from the last one upward: with five
            // slices and 2 before, 0 to 3 is drawn and 2, 3 become 3, 4. If the last one lies
            // outside count, there is nothing to leave out.
            int drawn = random.RangeInclusive(0, count - (skips ? 2 : 1));
            if (skips && drawn >= before) drawn++;
            // Keeps the drawn index even where land is written, so that a written slice does not
            // change the pieces behind it.
            before = drawn;
            yield return land.TryGetValue(piece, out (Doc At, int Slice) written)
                ? values.Number(written.At, written.Slice - 1) : values.Number(Name, slices[drawn] - 1);
        }
    }

    private IEnumerable<Doc> Dressing()
    {
        MTRandom random = Chance(3);
        for (int piece = 0; piece < pieces && dressing.Props.Count > 0; piece++)
        {
            for (int side = -1; side <= 1; side += 2)
            {
                // All three numbers are drawn before isThere is looked at. A changed chance thus
                // adds or removes props but does not move those that stay.
                bool isThere = random.RangeInclusive(0, 999) < dressing.Chance * 1000;
                (Doc prop, float x) = dressing.Props[random.RangeInclusive(0, dressing.Props.Count - 1)];
                // Between 1 and 5 units behind the piece's beginning, in steps of a tenth.
                float z = piece * PieceLength + 1 + random.RangeInclusive(0, 40) / 10f;
                if (isThere) yield return Prop(prop, side * x, 0, z, side * 90);
            }
        }
    }

    /// <summary>One box for the holes that follow one another in a lane. It leaves the edges free and is lower than a jump.</summary>
    private IEnumerable<Doc> HoleTriggers()
    {
        const float edge = 0.75f, laneWidth = 2.5f;
        foreach ((int piece, int lane) in holes.Order())
        {
            // The box was already made at the first hole of this run.
            if (holes.Contains((piece - 1, lane))) continue;
            int end = piece + 1;
            while (holes.Contains((end, lane))) end++;
            // Holes in pieces 2 and 3 of lane 0 give end = 4: the centre lies at x -2.5 and z 3
            // pieces, the length is two pieces less 1.5. The top is at -0.225 + 1.55 / 2 = 0.55.
            yield return values.Record(Name,
                ("center", values.Vector(Name, (lane - 1) * laneWidth, -0.225f, (piece + end) * PieceLength / 2)),
                ("size", values.Vector(Name, 2.2f, 1.55f, (end - piece) * PieceLength - 2 * edge)));
        }
    }

    /// <summary>What is left to chance is drawn apart for each concern: a new coin leaves the houses alone.</summary>
    private MTRandom Chance(uint concern) => new(4 * (uint)identifier + concern);
}
