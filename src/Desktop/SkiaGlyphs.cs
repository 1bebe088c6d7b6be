/*
 * Supplies glyph sizes and glyph pictures to the engine by way of Skia. Has, Measure and Draw all
 * get their font from FontOf, which opens it on first use and keeps it in one of two dictionaries.
 * A font that can't be found is kept as null, so the search isn't repeated; Has then says false,
 * Measure gives an empty size and Draw leaves the pixels alone.
 */
using System.Text;
using SkiaSharp;

namespace Desktop;

/// <summary>Measures and draws glyphs from the outlines of font files and of the system's fonts.</summary>
internal sealed class SkiaGlyphs : IGlyphs
{
    private readonly Dictionary<FontFace, SKFont?> faces = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<Rune, SKFont?> systemFonts = [];

    /// <summary>
    /// Glyph 0 stands for a missing character, and a null font compares as false too.
    /// </summary>
    public bool Has(FontFace face, Rune rune) => FontOf(face, rune)?.GetGlyph(rune.Value) > 0;

    public GlyphSize Measure(FontFace face, Rune rune, float size)
    {
        if (FontOf(face, rune) is not { } font) return default;
        font.Size = size;
        ushort glyph = font.GetGlyph(rune.Value);
        float advance = font.MeasureText([glyph]);
        using SKPath? outline = font.GetGlyphPath(glyph);
        SKRect box = outline?.TightBounds ?? default;
        // Skia's y points down, so the sign turns: an outline from -10 to 2 has its lower edge at
        // -2 and a height of 12. A glyph without an outline, such as a space, keeps just its
        // advance.
        return new GlyphSize(box.Left, -box.Bottom, box.Width, box.Height, advance);
    }

    public unsafe void Draw(FontFace face, Rune rune, float size, float edge, Span<byte> pixels, int stride)
    {
        if (FontOf(face, rune) is not { } font) return;
        // Measure also sets the size of the shared font, which the outline below depends on. The
        // stroke is twice the edge wide because half of it falls inside the outline.
        Rect box = Measure(face, rune, size).Box(edge);
        using SKPath? outline = font.GetGlyphPath(font.GetGlyph(rune.Value));
        if (outline is null) return;
        using SKPaint paint = new()
        {
            IsAntialias = true, Color = SKColors.White, StrokeWidth = edge * 2, StrokeJoin = SKStrokeJoin.Round,
            Style = edge > 0 ? SKPaintStyle.StrokeAndFill : SKPaintStyle.Fill,
        };
        fixed (byte* start = pixels)
        {
            // The surface draws straight into the caller's pixels, which must have room for the
            // box's height in rows of stride bytes.
            SKImageInfo room = new((int)box.Width, (int)box.Height, SKColorType.Alpha8);
            using SKSurface surface = SKSurface.Create(room, (nint)start, stride);
            // Moves the box's upper left corner to 0, 0. With a Y of -2 and a height of 12, the
            // baseline lies 10 below the top.
            surface.Canvas.Translate(-box.X, box.Y + box.Height);
            surface.Canvas.DrawPath(outline, paint);
        }
    }

    private SKFont? FontOf(FontFace face, Rune rune)
    {
        // The system face has no single font: one is looked up for each character.
        if (face is { File: null, Name: FontFace.System })
        {
            if (!systemFonts.TryGetValue(rune, out SKFont? found))
                systemFonts[rune] = found = Open(SKFontManager.Default.MatchCharacter(rune.Value));
            return found;
        }
        if (!faces.TryGetValue(face, out SKFont? font)) faces[face] = font = Open(face.File is { } file ? Read(file) : Family(face.Name));
        return font;
    }

    private static SKTypeface? Read(byte[] file)
    {
        using SKData data = SKData.CreateCopy(file);
        return SKTypeface.FromData(data);
    }

    /// <summary>The system gives another family in place of one that it lacks, with other widths.</summary>
    private static SKTypeface? Family(string name)
    {
        SKTypeface? found = SKTypeface.FromFamilyName(name, SKFontStyle.Bold);
        return string.Equals(found?.FamilyName, name, StringComparison.OrdinalIgnoreCase) ? found : null;
    }

    private static SKFont? Open(SKTypeface? typeface) => typeface is null ? null
        : new SKFont(typeface) { Hinting = SKFontHinting.None, Subpixel = true, LinearMetrics = true, Edging = SKFontEdging.Antialias };
}
