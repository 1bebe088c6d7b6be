/*
 * Turns a document's list into shapes, choosing each one's kind by its keys and then offering
 * every key to the shape, the placement and the look in turn. A DocException thrown on the way
 * drops that one shape, while a fault that is only reported leaves it in the list. Groups get Read
 * itself, so nested lists follow the same rules and the same simpler setting.
 */
namespace Engine;

/// <summary>
/// Reads the list of a node's shapes. What is wrong is reported and left out. The simpler ones, for things seen small, have half
/// the sides.
/// </summary>
internal sealed class ShapeReader(Func<Doc, Color> color, Action<DocException> report, bool simpler = false)
{
    /// <summary>A slip of the finger could ask for more than there is memory for.</summary>
    private const int MostCopies = 1000;

    /// <summary>
    /// Neighbouring sides of a five-sided round turn by 360 / 5 = 72 degrees, so a smoothing angle
    /// of 73 takes in the edges between them.
    /// </summary>
    private const int FewestSides = 5;

    public List<Shape> Read(Doc list)
    {
        List<Shape> shapes = [];
        if (list.Kind != DocKind.Array) report(list.Fault("a list of shapes is expected here"));
        foreach (Doc item in list.Items)
        {
            try { shapes.Add(ReadShape(item)); }
            catch (DocException e) { report(e); }
        }
        return shapes;
    }

    private Shape ReadShape(Doc item)
    {
        Shape? shape = null;
        // The first key that names a kind decides, wherever it stands among the others.
        foreach ((string key, _) in item.Fields) shape ??= New(key);
        if (shape is null) throw item.Fault("a shape is one of box, cylinder, ball, lathe, plate, tube, sheet, group", ContentCodes.Name);
        // A second pass is needed because placement and look may be written before the kind. The
        // shape's own meaning of a key goes first; a group takes no look, so a colour on it is
        // reported.
        foreach ((string key, Doc value) in item.Fields)
            if (!shape.Read(key, value) && !ReadPlace(shape, key, value) && (shape is GroupShape || !ReadLook(shape, key, value)))
                report(value.Fault("this shape knows no " + key, ContentCodes.Name));
        if (simpler)
        {
            // 12 sides become 6 and 8 become 5, while 4 stay 4, since the outer Min never adds
            // sides.
            shape.Sides = Math.Min(shape.Sides, Math.Max(FewestSides, shape.Sides / 2));
            // So few sides look round only when light passes softly over all edges between them.
            shape.Smooth = MathF.Max(shape.Smooth, 360f / FewestSides + 1);
        }
        // The surface is built even for flat shapes, so impossible numbers are found there too. A
        // scale factor of 0 is reported here, but the shape is still returned.
        if (VolumeOf(shape, item) * MathF.Abs(shape.Scale.X * shape.Scale.Y * shape.Scale.Z) < 1e-9f && !shape.IsFlat)
            report(item.Fault("this shape has no volume"));
        return shape;
    }

    /// <summary>Builds the shape's surface, which some numbers make impossible.</summary>
    private static float VolumeOf(Shape shape, Doc item)
    {
        // Whatever goes wrong becomes a DocException, the only kind Read catches, so one bad shape
        // does not end the list.
        try { return shape.Skin.Volume(); }
        catch (Exception e) { throw item.Fault("no shape can be made of these numbers: " + e.Message); }
    }

    private Shape? New(string key) => key switch
    {
        "box" => new BoxShape(),
        "cylinder" => new CylinderShape(),
        "ball" => new BallShape(),
        "lathe" => new LatheShape(),
        "plate" => new PlateShape(),
        "tube" => new TubeShape(),
        "sheet" => new SheetShape(),
        "group" => new GroupShape(Read),
        _ => null,
    };

    /// <summary>
    /// False means the key is unknown here and lets the caller try the next reader; a bad value
    /// throws instead.
    /// </summary>
    private bool ReadPlace(Shape shape, string key, Doc value)
    {
        switch (key)
        {
            case "at": shape.At = ShapeValues.Vector3(value); break;
            case "turn": shape.Turn = ShapeValues.Vector3(value); break;
            case "scale": shape.Scale = ShapeValues.Factors(value); break;
            case "mirror":
                shape.Mirror = value.AsText() switch
                {
                    "x" => 0,
                    "y" => 1,
                    "z" => 2,
                    _ => throw value.Fault("\"x\", \"y\" or \"z\" is expected here"),
                }; break;
            case "copies": ReadCopies(shape, value); break;
            default: return false;
        }
        return true;
    }

    private bool ReadLook(Shape shape, string key, Doc value)
    {
        switch (key)
        {
            case "color": shape.Color = color(value); break;
            case "to": shape.To = color(value); break;
            case "foot": shape.Foot = value.AsFloat(); break;
            case "smooth": shape.Smooth = value.AsFloat(); break;
            // Out of range is corrected silently: 2 becomes 3 and 100 becomes 64.
            case "sides": shape.Sides = Math.Clamp(value.AsInt(), 3, 64); break;
            default: return false;
        }
        return true;
    }

    private void ReadCopies(Shape shape, Doc value)
    {
        foreach ((string key, Doc part) in value.Fields)
            switch (key)
            {
                case "count":
                    // The count includes the shape itself, so 1 means no further copies. A count
                    // outside the range throws and drops the whole shape, unlike an unknown key
                    // below.
                    shape.Copies = part.AsInt() is var count and >= 1 and <= MostCopies
                        ? count : throw part.Fault("there can be 1 to 1000 copies"); break;
                case "step": shape.CopyStep = ShapeValues.Vector3(part); break;
                case "turn": shape.CopyTurn = ShapeValues.Vector3(part); break;
                default: report(part.Fault("copies know no " + key, ContentCodes.Name)); break;
            }
    }
}
