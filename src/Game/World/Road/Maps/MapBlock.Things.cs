/*
 * Turns the lines about rows, coins and single things into records in objects, and the holes of a
 * row into entries of holes. Row reads three cells across the road, Things reads items with a
 * place, a distance and perhaps a group; both end in Thing, which draws the look and builds the
 * record. Thing also sets flags for what moves, so Finish can write them only when the lines are
 * read. The ground code uses holes for lane parts and triggers.
 */
namespace Game;

internal sealed partial class MapBlock
{
    /// <summary>How many things stand on each curve.</summary>
    private static readonly Dictionary<GroupCurveType, int> Curves = new()
    {
        [GroupCurveType.LeftOneLane] = 4, [GroupCurveType.LeftTwoLanes] = 7, [GroupCurveType.RightOneLane] = 4,
        [GroupCurveType.RightTwoLanes] = 7, [GroupCurveType.FullJump] = 7, [GroupCurveType.JumpFirstHalf] = 4,
        [GroupCurveType.JumpLastHalf] = 4, [GroupCurveType.JumpDownFromH2] = 4,
    };

    /// <summary>
    /// One generator for the whole block, made at first use. Thing draws from it once for each
    /// thing, so a thing put in between changes the looks of those read after it.
    /// </summary>
    private MTRandom Looks => field ??= Chance(0);

    /// <summary>A cell of a row: a thing, or a mark without one.</summary>
    private readonly record struct Cell(Doc At, MapThing? Thing)
    {
        public string Text => At.AsText();
    }

    private void Row(MapWords words)
    {
        Doc start = words.Take("");
        float z = Place(start);
        if (z <= lastRow) throw start.Fault(string.Create(CultureInfo.InvariantCulture, $"rows go up: {z} comes after {lastRow}"));
        // Kept before the cells are read, so a row with a faulty cell still counts for the order
        // of the next.
        lastRow = z;
        List<Cell> cells = [];
        while (words.Peek is not null)
        {
            // Next is looked up before Skip moves on, so that a cell knows its word even when it
            // is a mark.
            Doc at = words.Next;
            bool isMark = words.Skip(".") || words.Skip("=") || words.Skip("hole");
            cells.Add(new Cell(at, isMark ? null : head.TakeThing(words, file)));
        }
        if (cells.Count != 3)
            throw start.Fault("a row has three cells, here are " + cells.Count.ToString(CultureInfo.InvariantCulture));
        for (int i = 0; i < cells.Count; i++)
        {
            Cell cell = cells[i];
            // The hole is stored by piece, not by z, so the row must stand exactly where a piece
            // begins.
            if (cell.Text == "hole") holes.Add((Piece(start, "a hole takes a whole piece"), i));
            else if (cell.Text == "=") throw cell.At.Fault("= continues nothing");
            if (cell.Thing is not { } thing) continue;
            if (i + thing.Width > cells.Count) throw cell.At.Fault(cell.Text + " reaches beyond the road");
            // The lane is that of the leftmost cell; cells 0, 1, 2 become the lane values -1, 0,
            // 1.
            objects.Add(Single(cell.At, thing, z, (Lane)(i - 1)));
            // Moves i along with the check: a thing two wide in cell 0 wants = in cell 1, and the
            // outer loop goes on with cell 2.
            for (int covered = thing.Width; covered > 1; covered--)
                if (cells[++i].Text != "=")
                    throw cells[i].At.Fault(cell.Text + " covers " + (thing.Width == 2 ? "two" : "three") + " lanes: write = in the next");
        }
    }

    private void Things(MapWords words, bool areCoins)
    {
        foreach (MapWords item in words.Items())
        {
            Doc place = item.Take("where?"), start = item.Take("how far from the block's start?");
            float z = Place(start);
            int count = 0;
            GroupCurveType curve = GroupCurveType.None;
            // "x4" sets count to 4 and leaves the curve at None; a curve brings its own count from
            // Curves. For "put" neither is needed: count stays 0, no group is written, and the
            // word is read as the thing.
            if (item.Peek is ['x', .. var digits] && int.TryParse(digits, NumberStyles.None, CultureInfo.InvariantCulture, out count)
                && count > 0)
                item.Take("");
            else if (MapWords.IsName(item.Peek, out curve) && Curves.TryGetValue(curve, out count)) item.Take("");
            else if (areCoins) throw (item.Peek is null ? item.At : item.Take("")).Fault("how many? x4 or a curve");
            // The map gives the top of the jump, the record its beginning. With steps 1-2 a top at
            // 20 begins at 15.3, and a top at 4 is a fault, since -0.7 lies before the block.
            if (curve == GroupCurveType.FullJump) z = Inside(start, z - JumpStart);
            MapThing thing = areCoins && item.Peek is null
                ? new MapThing(LaneObjectType.Collectable_Coin, (1, 1), Own: false, Fields: null) : head.TakeThing(item, file, "put what?");
            item.End();
            objects.Add(Thing(start, thing, z, [.. At(place, z), .. count > 0 ? Group(start, thing, count, curve) : []]));
        }
    }

    /// <summary>How far before its top a jump begins, at the speed that the block is met with.</summary>
    private float JumpStart => steps switch { { Last: 1 or 2 } => 4.7f, { First: >= 3 } => 6.3f, _ => 5.7f };

    private Doc Single(Doc at, MapThing thing, float z, Lane lane) =>
        Thing(at, thing, z, [new("Lane", values.Text(at, lane.ToString())), new("Position", values.Vector(at, 0, 0, z))]);

    private Doc Thing(Doc at, MapThing thing, float z, IEnumerable<KeyValuePair<string, Doc>> more)
    {
        // Drawn even if there is just one variant. "H1:1-3" draws 1 to 3 and so gives an index
        // from 0 to 2.
        int variant = Looks.RangeInclusive(thing.Variants.First, thing.Variants.Last) - 1;
        if (thing.Fields?["MovementDirection"] is { Kind: DocKind.Text } direction)
        {
            flags |= BlockFlags.ContainsMoving;
            if (direction.AsText() is nameof(MovementDirection.Left) or nameof(MovementDirection.Right))
                flags |= BlockFlags.ContainsSidewaysMoving;
        }
        // Record keeps the later of two equal names, so the order counts: place and group come
        // after the basics, and the thing's own fields override both.
        return values.Record(at,
        [
            new("ObjectType", values.Text(at, thing.Type.ToString())), new("ObjectAssetIndex", values.Number(at, variant)),
            new("UsesSharedAsset", values.Flag(at, !thing.Own)), new("Width", values.Number(at, thing.Width)),
            new("ReactToPlayedDist", values.Number(at, 25)), new("ChildrenZBounds", values.Number(at, 0.8f)),
            new("ChildObjectExtraOffset", values.Number(at, 0.7f)), .. more, .. thing.Fields?.Fields ?? [],
        ]);
    }

    /// <summary>
    /// The children take the first variant and not the drawn one: for "H1:2-4" their index is 1.
    /// </summary>
    private IEnumerable<KeyValuePair<string, Doc>> Group(Doc at, MapThing thing, int count, GroupCurveType curve) =>
    [
        new("GroupType", values.Text(at, nameof(LaneObjectGroupType.Group))), new("ChildObjectCount", values.Number(at, count)),
        new("GroupCurve", values.Text(at, curve.ToString())), new("ChildObjectType", values.Text(at, thing.Type.ToString())),
        new("ChildObjectAssetIndex", values.Number(at, thing.Variants.First - 1)), new("ChildUsesSharedAsset", values.Flag(at, !thing.Own)),
    ];

    /// <summary>Reads where a thing stands: a lane or a free place, and a height.</summary>
    private IEnumerable<KeyValuePair<string, Doc>> At(Doc place, float z)
    {
        string[] parts = place.AsText().Split('^');
        // The pattern wants a single part, so a free place takes no ^ height: its y is the height
        // already. Split keeps "(x y)" together as one word.
        if (parts is [['(', .. var free, ')']] && free.Split(' ', StringSplitOptions.RemoveEmptyEntries) is [var x, var y]
            && MapWords.IsNumber(x) && MapWords.IsNumber(y))
            return
            [
                new("CustomPosition", values.Flag(place, flag: true)), new("Scale", values.Vector(place, 1, 1, 1)),
                new("Position", values.Vector(place, float.Parse(x, CultureInfo.InvariantCulture),
                    float.Parse(y, CultureInfo.InvariantCulture), z)),
            ];
        // "?" still needs a lane in the record; RandomizeLane below marks it as open.
        Lane lane = parts[0] switch
        {
            "L" => Lane.Left,
            "M" or "?" => Lane.Middle,
            "R" => Lane.Right,
            _ => throw place.Fault(place.AsText() + " is no lane: L, M, R, ? or (x y)"),
        };
        // "L" lies at the bottom and "L^1" in the middle layer; a text other than 1 or 2 is passed
        // on as the layer's name.
        string layer = parts.ElementAtOrDefault(1) switch
        {
            null => nameof(LaneLayer.Bottom),
            "1" => nameof(LaneLayer.Middle),
            "2" => nameof(LaneLayer.Top),
            var text => text,
        };
        return
        [
            new("Lane", values.Text(place, lane.ToString())), new("Layer", values.Text(place, layer)),
            new("RandomizeLane", values.Flag(place, parts[0] == "?")), new("Position", values.Vector(place, 0, 0, z)),
        ];
    }
}
