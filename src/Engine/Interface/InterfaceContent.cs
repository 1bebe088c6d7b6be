/*
 * Teaches the content system to read fonts and one word of its documents. Register hands over the
 * readers; ReadFont later turns a font document into a Font, with ReadFace making each face and
 * fallbacks being fonts loaded as assets.
 */
namespace Engine;

/// <summary>The readers of fonts and the word "rect".</summary>
internal static class InterfaceContent
{
    public static void Register()
    {
        ContentReaders.AddWord("rect", RectWord.Read);
        ContentReaders.Add(".font", ReadFont);
        ContentReaders.Add(".ttf", static file => new FontFile { Bytes = file.Bytes });
        ContentReaders.Add(".otf", static file => new FontFile { Bytes = file.Bytes });
    }

    private static Font ReadFont(ContentFile file)
    {
        Font font = new();
        List<FontFace> faces = [];
        foreach ((string key, Doc value) in file.Doc.Fields)
            switch (key)
            {
                case "faces":
                    // A face whose file is not found is left out, and the rest keep their order.
                    foreach (Doc face in value.Items)
                        if (ReadFace(file, face) is { } read) faces.Add(read);
                    break;
                case "fallbacks":
                    foreach (Doc fallback in value.Items)
                        if (file.Asset<Font>(fallback).Live() is { } found) font.Fallbacks.Add(found);
                    break;
                // An unknown field is reported, and reading goes on with the next one.
                default: file.Report(value, ContentCodes.Name, "fonts know no " + key); break;
            }
        font.Faces = faces;
        return font;
    }

    /// <summary>A file of the content by its path, or a family of the system by its name.</summary>
    private static FontFace? ReadFace(ContentFile file, Doc value)
    {
        string name = value.AsText();
        // The ending decides, in capitals or not: "a.TTF" is looked up as a file, while a name
        // without such an ending becomes a face with no bytes.
        if (!name.EndsWith(".ttf", StringComparison.OrdinalIgnoreCase) && !name.EndsWith(".otf", StringComparison.OrdinalIgnoreCase))
            return new FontFace(name, null);
        return file.Asset<FontFile>(value).Live() is { } found ? new FontFace(found.Name, found.Bytes) : null;
    }
}
