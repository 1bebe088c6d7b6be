namespace Engine;

/// <summary>Turns PNG and SVG files into pixels. Called from any thread.</summary>
public interface IPictureDecoder
{
    /// <summary>Rows from the bottom up, colours multiplied by their alpha; null, or any exception that says why, for a file that cannot be read.</summary>
    Color32[]? Decode(PictureFile file);
}
