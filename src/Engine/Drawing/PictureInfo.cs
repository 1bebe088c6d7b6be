/*
 * Finds a picture's size, borders and density from its bytes without decoding pixels. Of tries
 * three sources in turn: the root attributes of an SVG, the text stored in a PNG under Key, and
 * last the plain PNG header. ToString writes the seven numbers that Parse reads back, so both must
 * change together. Density is not among them; Parse puts DrawingDensity in its place.
 */
using System.Buffers.Binary;
using System.Xml;

namespace Engine;

/// <summary>What a picture's file says of itself: its size in interface units and the borders that do not stretch.</summary>
internal readonly record struct PictureInfo(Vector2 Size, Vector4 Border, bool Repeats, int Density)
{
    /// <summary>Drawings become this many pixels for each unit, so that they stay sharp on large screens.</summary>
    private const int DrawingDensity = 2;

    /// <summary>The text under which packed pictures keep what their drawing said.</summary>
    public const string Key = "picture";

    /// <summary>
    /// Rounds up so that a part of a pixel still gets a whole one: 10.25 units at density 2 are
    /// 20.5, hence 21 pixels.
    /// </summary>
    public int PixelWidth => (int)MathF.Ceiling(Size.X * Density);
    public int PixelHeight => (int)MathF.Ceiling(Size.Y * Density);

    /// <summary>Throws a <see cref="FormatException"/> for files that do not say their size.</summary>
    public static PictureInfo Of(string path, byte[] bytes)
    {
        if (path.EndsWith(".svg", StringComparison.OrdinalIgnoreCase)) return OfDrawing(bytes);
        // Asked before the header, which would take pixels for units and knows no borders.
        if (PngWriter.FindText(bytes, Key) is { } text) return Parse(text);
        // The chunk name fills bytes 12 to 15, the width 16 to 19 and the height 20 to 23, so 24
        // bytes are the least.
        if (bytes.Length < 24 || !bytes.AsSpan(12, 4).SequenceEqual("IHDR"u8)) throw new FormatException("this is no PNG file");
        Vector2 size = new(BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(16)), BinaryPrimitives.ReadInt32BigEndian(bytes.AsSpan(20)));
        return new PictureInfo(size, default, Repeats: false, Density: 1);
    }

    public override string ToString() => string.Create(CultureInfo.InvariantCulture,
        $"{Size.X} {Size.Y} {Border.X} {Border.Y} {Border.Z} {Border.W} {(Repeats ? 1 : 0)}");

    private static PictureInfo Parse(string text)
    {
        float[] n = Numbers(text);
        if (n.Length != 7) throw new FormatException("\"" + text + "\" does not describe a picture");
        return new PictureInfo(new Vector2(n[0], n[1]), new Vector4(n[2], n[3], n[4], n[5]), n[6] != 0, DrawingDensity);
    }

    private static PictureInfo OfDrawing(byte[] bytes)
    {
        // By default the reader throws on a DOCTYPE; here it is skipped, and without a resolver
        // nothing outside the bytes is loaded.
        XmlReaderSettings settings = new() { DtdProcessing = DtdProcessing.Ignore, XmlResolver = null };
        using XmlReader reader = XmlReader.Create(new MemoryStream(bytes), settings);
        reader.MoveToContent();
        Vector2 size = new(Length(reader["width"]), Length(reader["height"]));
        // Length gives 0 for a missing or unreadable value such as "100%", so those end here too.
        if (size.X <= 0 || size.Y <= 0) throw new FormatException("the drawing needs a width and a height in units");
        float[] slice = Numbers(reader["data-slice"] ?? "0");
        Vector4 border = slice.Length switch
        {
            1 => new Vector4(slice[0]),
            4 => new Vector4(slice[0], slice[1], slice[2], slice[3]),
            _ => throw new FormatException("data-slice has one number, or four for left, bottom, right and top"),
        };
        return new PictureInfo(size, border, reader["data-repeat"] == "true", DrawingDensity);
    }

    private static float Length(string? text)
    {
        text = text?.Replace("px", "", StringComparison.Ordinal);
        return float.TryParse(text, NumberStyles.Float, CultureInfo.InvariantCulture, out float length) ? length : 0;
    }

    private static float[] Numbers(string text) =>
        [.. text.Split(' ', StringSplitOptions.RemoveEmptyEntries)
            .Select(static part => float.Parse(part, NumberStyles.Float, CultureInfo.InvariantCulture))];
}
