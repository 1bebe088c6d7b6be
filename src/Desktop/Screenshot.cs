using System.Runtime.InteropServices;
using SkiaSharp;

namespace Desktop;

/// <summary>A picture of what the window shows.</summary>
internal static class Screenshot
{
    /// <summary>Saves the picture as a PNG file; false when that fails or when a colour is missing that the picture must show.</summary>
    public static bool Save(GlGraphics graphics, string file, string? expected)
    {
        Color32[] pixels = graphics.ReadWindow(out int width, out int height);
        bool good = true;
        try
        {
            using SKImage image = SKImage.FromPixelCopy(new SKImageInfo(width, height, SKColorType.Rgba8888, SKAlphaType.Opaque),
                MemoryMarshal.AsBytes(pixels.AsSpan()));
            using SKData png = image.Encode(SKEncodedImageFormat.Png, 100);
            File.WriteAllBytes(file, png.ToArray());
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            Log.Error("The picture could not be saved as " + file + ": " + e.Message);
            good = false;
        }
        if (expected is null) return good;
        foreach (string missing in ExpectedColors.Missing(File.ReadLines(expected), width, height, (x, y) => pixels[y * width + x]))
        {
            Log.Error(file + " does not look right. " + missing);
            good = false;
        }
        return good;
    }
}
