using System.Text;

namespace Engine;

public static class Json
{
    private const int SizeLimit = 8 * 1024 * 1024;
    private const int DepthLimit = 32;

    /// <summary>
    /// Writes the values of a text over the fields of an object: missing keys keep their value, unknown ones are
    /// ignored. Throws for malformed text. The text may come from a server, so it can name no types.
    /// </summary>
    public static void Overwrite(object target, string text)
    {
        if (text.Length > SizeLimit || Encoding.UTF8.GetByteCount(text) > SizeLimit)
            throw new DocException("JSON", 1, 1, "the text is too long");
        new JsonValues().Fill(target, Doc.Parse("JSON", Encoding.UTF8.GetBytes(text), DepthLimit));
    }
}
