using System.Text;

namespace Engine;

/// <summary>Faces in the order in which a character is looked for.</summary>
public sealed class Font : Asset
{
    private readonly Dictionary<int, Glyph> glyphs = [];

    public IReadOnlyList<FontFace> Faces { get; internal set; } = [];
    public List<Font> Fallbacks { get; } = [];

    /// <summary>The height of an H, in parts of the font size; lines are centred by it.</summary>
    internal float CapHeight => field > 0 ? field : field = Find(new Rune('H')).Top;

    /// <summary>The font of every text that names none.</summary>
    public static Font Main => InterfaceTurns.Current.MainFont;

    /// <summary>
    /// Draws characters before a text shows them first, which would cost that frame a tenth of a millisecond for each. A step of
    /// loading calls this for the digits and texts of what follows, with the size and the edge that they will have.
    /// </summary>
    public void Warm(string characters, float size, float edge = 0)
    {
        float density = Canvas.PictureScale * InterfaceTurns.Current.Sharpness;
        foreach (Rune character in characters.EnumerateRunes())
        {
            if (Rune.IsControl(character)) continue;
            Glyph glyph = Find(character);
            glyph.Image(size * density, 0);
            if (edge > 0) glyph.Image(size * density, edge * density);
        }
        InterfaceTurns.Current.Atlas.Upload();
    }

    public bool Has(Rune character, bool searchFallbacks = false) => FaceOf(character, searchFallbacks) is not null;

    /// <summary>The character in the first face that has it; what nobody has shows the first face's sign for it.</summary>
    internal Glyph Find(Rune character)
    {
        if (glyphs.TryGetValue(character.Value, out Glyph? known)) return known;
        FontFace face = FaceOf(character, true) ?? (Faces.Count > 0 ? Faces[0] : FontFace.None);
        return glyphs[character.Value] = new Glyph(face, character);
    }

    private FontFace? FaceOf(Rune character, bool searchFallbacks)
    {
        foreach (FontFace face in Faces)
            if (InterfaceTurns.Current.Glyphs.Has(face, character)) return face;
        if (searchFallbacks)
            foreach (Font fallback in Fallbacks)
                if (fallback != null && !ReferenceEquals(fallback, this) && fallback.FaceOf(character, false) is { } face) return face;
        return null;
    }
}
