/*
 * Turns the template word "rect" into the values of a node's UiRect. Read first gathers the keys
 * into locals and works out size and place after the last one, because margins depend on both the
 * anchors and the pivot; so the keys may come in any order. The rectangle is touched only at the
 * end, so a list of the wrong length or an unknown anchor name throws before the node has changed.
 */
namespace Engine;

/// <summary>The word "rect" of templates: where a node's rectangle hangs on its parent's, and how large it is.</summary>
internal static class RectWord
{
    /// <summary>Lower left and upper right anchor.</summary>
    private static readonly Dictionary<string, (Vector2 Min, Vector2 Max)> Anchors = new()
    {
        ["topLeft"] = (new(0, 1), new(0, 1)), ["top"] = (new(0.5f, 1), new(0.5f, 1)), ["topRight"] = (new(1, 1), new(1, 1)),
        ["left"] = (new(0, 0.5f), new(0, 0.5f)), ["centre"] = (new(0.5f), new(0.5f)), ["right"] = (new(1, 0.5f), new(1, 0.5f)),
        ["bottomLeft"] = (new(0, 0), new(0, 0)), ["bottom"] = (new(0.5f, 0), new(0.5f, 0)), ["bottomRight"] = (new(1, 0), new(1, 0)),
        ["stretch"] = (new(0, 0), new(1, 1)), ["stretchX"] = (new(0, 0.5f), new(1, 0.5f)), ["stretchY"] = (new(0.5f, 0), new(0.5f, 1)),
    };

    public static void Read(Node node, Doc value, ContentFile file)
    {
        (Vector2 min, Vector2 max) = Anchors["centre"];
        Vector2 pivot = new(0.5f), place = default;
        Vector2? size = null;
        Vector4? margins = null;
        foreach ((string key, Doc part) in value.Fields)
            switch (key)
            {
                case "anchor": (min, max) = ReadAnchor(part); break;
                case "pivot": pivot = ReadPair(part); break;
                case "pos": place = ReadPair(part); break;
                case "size": size = ReadPair(part); break;
                case "margin": margins = ReadMargin(part); break;
                default: file.Report(part, ContentCodes.Name, "\"" + key + "\" is no part of a rectangle"); break;
            }

        // Along a stretched side the size is what the rectangle has beyond its parent, or the margins say it.
        Vector2 delta = size ?? new Vector2(min.X == max.X ? 100 : 0, min.Y == max.Y ? 100 : 0);
        // Margins count only along a side where the two anchors differ. There they replace the
        // size, but are added to "pos"; along the other side the size, or 100 without one, stands.
        if (margins is { } margin)
        {
            if (min.X != max.X) Stretch(out delta.X, ref place.X, margin.X, margin.Z, pivot.X);
            if (min.Y != max.Y) Stretch(out delta.Y, ref place.Y, margin.Y, margin.W, pivot.Y);
        }

        // A rectangle that the node already has is kept, yet all five values are written, so what
        // the word leaves out goes back to its default.
        UiRect rect = UiRect.Of(node).Live() ?? node.Add<UiRect>();
        (rect.AnchorMin, rect.AnchorMax, rect.Pivot, rect.SizeDelta, rect.AnchoredPosition) = (min, max, pivot, delta, place);
    }

    /// <summary>
    /// With near 10, far 20 and pivot 0.5 the length is -30 and the place moves by 5 - 10 = -5. The
    /// near edge then lies at -5 + 15 = 10 from its anchor and the far edge at -5 - 15 = -20.
    /// </summary>
    private static void Stretch(out float length, ref float place, float near, float far, float pivot)
    {
        length = -near - far;
        place += near * (1 - pivot) - far * pivot;
    }

    private static (Vector2, Vector2) ReadAnchor(Doc value)
    {
        if (value.Kind == DocKind.Text)
            return Anchors.TryGetValue(value.AsText(), out (Vector2, Vector2) known) ? known
                : throw value.Fault("\"" + value.AsText() + "\" is no anchor; there are " + string.Join(", ", Anchors.Keys));
        // The lower left pair comes first, so 0, 0, 1, 0.5 spans the lower half of the parent.
        Expect(value, 4);
        return (new(value.Items[0].AsFloat(), value.Items[1].AsFloat()), new(value.Items[2].AsFloat(), value.Items[3].AsFloat()));
    }

    private static Vector2 ReadPair(Doc value)
    {
        Expect(value, 2);
        return new Vector2(value.Items[0].AsFloat(), value.Items[1].AsFloat());
    }

    /// <summary>One number for all sides, or left, bottom, right, top.</summary>
    private static Vector4 ReadMargin(Doc value)
    {
        if (value.Kind == DocKind.Number) return new Vector4(value.AsFloat());
        Expect(value, 4);
        return new Vector4(value.Items[0].AsFloat(), value.Items[1].AsFloat(), value.Items[2].AsFloat(), value.Items[3].AsFloat());
    }

    /// <summary>
    /// Has to run before Items is indexed, as the readers rely on the exact count.
    /// </summary>
    private static void Expect(Doc value, int numbers)
    {
        if (value.Kind != DocKind.Array || value.Items.Count != numbers)
            throw value.Fault(string.Create(CultureInfo.InvariantCulture, $"{numbers} numbers are expected here"));
    }
}
