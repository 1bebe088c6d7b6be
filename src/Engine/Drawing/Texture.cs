namespace Engine;

/// <summary>A picture for materials. Its pixels may be decoded as late as its first drawing.</summary>
public class Texture : DeviceResource
{
    public int Width { get; internal set; }
    public int Height { get; internal set; }

    /// <summary>Rows from the bottom up; null when only the device or a file has them.</summary>
    public Color32[]? Pixels { get; set { field = value; Touch(); } }

    /// <summary>The picture repeats outside 0 to 1 instead of holding its edge.</summary>
    public bool Repeats { get; set; }

    /// <summary>The file to decode when the pixels are first needed.</summary>
    internal PictureFile? File { get; set; }

    /// <summary>The file's pixels, multiplied by their alpha, at the size that it asks for; null when there is nothing to read.</summary>
    internal Color32[]? Decode() => File is null ? null : Picture.Current.Decoder?.Decode(File);

    public static Texture Blank(int width, int height) => new() { Width = width, Height = height };
}
