namespace Engine;

/// <summary>A picture for materials. Its pixels may be decoded as late as its first drawing.</summary>
public class Texture : DeviceResource
{
    public int Width { get; internal set; }
    public int Height { get; internal set; }

    /// <summary>Rows from the bottom up, colours multiplied by their alpha; null when only the device or a file has them.</summary>
    public Color32[]? Pixels
    {
        get;
        set
        {
            field = value;
            TouchArea(0, 0, Width, Height);
        }
    }

    /// <summary>The picture repeats outside 0 to 1 instead of holding its edge.</summary>
    public bool Repeats { get; set; }

    /// <summary>The file to decode when the picture is first drawn, unless that was done in the background.</summary>
    internal ContentFile? File { get; set; }

    /// <summary>What the file says of the picture; its sprite needs it.</summary>
    internal PictureInfo Info { get; init; }

    /// <summary>
    /// The file's pixels, multiplied by their alpha, and then its <see cref="SmallerCopies"/>; null when there is nothing to read.
    /// They are given once: the device keeps them from then on, and the memory is free for others.
    /// </summary>
    internal Color32[][]? TakePixels()
    {
        ContentFile? file = File;
        File = null;
        try { return (Color32[][]?)file?.Decoded; }
        catch (FormatException e)
        {
            Log.Error(file!.Path + ": " + e.Message);
            return null;
        }
    }

    /// <summary>What was written into the pixels since the device took its copy.</summary>
    internal List<(int X, int Y, int Width, int Height)> Changes { get; } = [];

    /// <summary>Some of the pixels were written in place.</summary>
    internal void TouchArea(int x, int y, int width, int height)
    {
        Changes.Add((x, y, width, height));
        Touch();
    }

    public static Texture Blank(int width, int height) => new() { Width = width, Height = height };
}
