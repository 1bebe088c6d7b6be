using System.Text;

namespace Engine;

/// <summary>Faces in the order in which a character is looked for.</summary>
public sealed class Font : Asset
{
    public IReadOnlyList<FontFace> Faces { get; internal set; } = [];
    public List<Font> Fallbacks { get; } = [];

    public bool Has(Rune character, bool searchFallbacks = false) => throw new NotImplementedException();
}
