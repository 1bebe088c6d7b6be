/*
 * Turns a picture file into rows of premultiplied RGBA pixels, lowest row first, at the size the
 * file entry asks for. Decode first tries to read the pixels directly and swap the rows; if that
 * gives nothing, it draws the PNG or SVG scaled onto a canvas that is already flipped. Null means
 * that neither way worked.
 */
using System.Runtime.InteropServices;
using SkiaSharp;
using Svg.Skia;

namespace Desktop;

/// <summary>Decodes PNG and SVG files.</summary>
internal sealed class SkiaPictures : IPictureDecoder
{
    public Color32[]? Decode(PictureFile file)
    {
        SKImageInfo info = new(file.Width, file.Height, SKColorType.Rgba8888, SKAlphaType.Premul);
        if (ReadAsIs(file, info) is { } pixels) return pixels;
        using SKBitmap bitmap = new(info);
        using SKCanvas canvas = new(bitmap);
        canvas.Clear();
        // Textures begin with their lowest row.
        canvas.Scale(1, -1, 0, file.Height / 2f);
        return (file.Path.EndsWith(".svg", StringComparison.OrdinalIgnoreCase) ? DrawSvg(canvas, file) : DrawPng(canvas, file))
            ? MemoryMarshal.Cast<byte, Color32>(bitmap.GetPixelSpan()).ToArray() : null;
    }

    /// <summary>A painted picture that keeps its size needs no drawing, which takes many times as long.</summary>
    private static unsafe Color32[]? ReadAsIs(PictureFile file, SKImageInfo info)
    {
        using SKData data = SKData.CreateCopy(file.Bytes);
        using SKCodec? codec = SKCodec.Create(data);
        // SVG files have no codec, and a picture of another size needs scaling, so both go on to
        // be drawn.
        if (codec is null || codec.Info.Size != info.Size) return null;
        Color32[] pixels = new Color32[info.Width * info.Height];
        fixed (Color32* start = pixels)
            if (codec.GetPixels(info, (IntPtr)start) != SKCodecResult.Success) return null;
        // Textures begin with their lowest row.
        Color32[] row = new Color32[info.Width];
        // Swaps rows from the outside in. With three rows of 4 pixels, 0 and 8 change places, then
        // both offsets are 4 and the middle row stays.
        for (int top = 0, bottom = pixels.Length - row.Length; top < bottom; top += row.Length, bottom -= row.Length)
        {
            Array.Copy(pixels, top, row, 0, row.Length);
            Array.Copy(pixels, bottom, pixels, top, row.Length);
            Array.Copy(row, 0, pixels, bottom, row.Length);
        }
        return pixels;
    }

    private static bool DrawPng(SKCanvas canvas, PictureFile file)
    {
        using SKImage? image = SKImage.FromEncodedData(file.Bytes);
        if (image is null) return false;
        // Mipmaps keep a picture that shrinks a lot from flickering between skipped pixels.
        canvas.DrawImage(image, new SKRect(0, 0, file.Width, file.Height), new SKSamplingOptions(SKFilterMode.Linear, SKMipmapMode.Linear));
        return true;
    }

    private static bool DrawSvg(SKCanvas canvas, PictureFile file)
    {
        using SKSvg svg = new();
        using MemoryStream stream = new(file.Bytes);
        if (svg.Load(stream) is not { } picture) return false;
        SKRect size = picture.CullRect;
        // Stretches each axis on its own: a drawing 24 wide fills a width of 48 at scale 2.
        canvas.Scale(file.Width / size.Width, file.Height / size.Height);
        canvas.DrawPicture(picture);
        return true;
    }
}
