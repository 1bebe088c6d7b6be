using System.Xml;

namespace Engine;

/// <summary>Pictures, drawn or painted, as textures and as sprites.</summary>
internal static class PictureContent
{
    public static void Register()
    {
        ContentReaders.Add(".svg", Read, Decode);
        ContentReaders.Add(".png", Read, Decode);
        ContentReaders.AddForm<Texture, Sprite>(static texture =>
            new Sprite { Name = texture.Name, Texture = texture, Size = texture.Info.Size, Border = texture.Info.Border });
        ContentReaders.AddPacking(".svg", Pack);
    }

    private static Texture Read(ContentFile file)
    {
        PictureInfo info;
        try { info = PictureInfo.Of(file.Path, file.Bytes); }
        // Decoding will say what is wrong. Whatever shows the picture has room for the sign of a broken one.
        catch (Exception e) when (e is FormatException or XmlException) { info = new PictureInfo(new Vector2(32), default, false, 1); }
        // It may be drawn in this very frame.
        file.DecodeSoon();
        return new Texture
        {
            Name = file.Name, Width = info.PixelWidth, Height = info.PixelHeight, Repeats = info.Repeats, File = file, Info = info,
        };
    }

    private static Color32[][]? Decode(ContentFile file) =>
        ReadPixels(file, out PictureInfo info) is { } pixels ? SmallerCopies.With(pixels, info.PixelWidth, info.PixelHeight) : null;

    private static Color32[]? ReadPixels(ContentFile file, out PictureInfo info)
    {
        Color32[]? pixels;
        try
        {
            info = PictureInfo.Of(file.Path, file.Bytes);
            if (DrawnFrame.Current.Decoder is not { } decoder) return null;
            pixels = decoder.Decode(new PictureFile(file.Path, file.Bytes, info.PixelWidth, info.PixelHeight));
        }
        // Nobody knows what else a library throws for a drawing that it does not understand.
        catch (Exception e) { throw new FormatException("the picture cannot be read: " + e.Message, e); }
        return pixels ?? throw new FormatException("the picture cannot be read");
    }

    private static byte[] Pack(ContentFile file)
    {
        Color32[] pixels = ReadPixels(file, out PictureInfo info) ?? throw new NotSupportedException("Packing needs a decoder of pictures.");
        // Files of this kind hold colours that are not multiplied by their alpha.
        for (int i = 0; i < pixels.Length; i++)
            if (pixels[i] is { A: > 0 and < 255 } p) pixels[i] = new Color32(Divide(p.R, p.A), Divide(p.G, p.A), Divide(p.B, p.A), p.A);
        return PngWriter.Write(info.PixelWidth, info.PixelHeight, pixels, PictureInfo.Key, info.ToString());

        static byte Divide(byte part, byte alpha) => (byte)Math.Min((part * 255 + alpha / 2) / alpha, 255);
    }
}
