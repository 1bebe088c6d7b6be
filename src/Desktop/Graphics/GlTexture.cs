using Silk.NET.OpenGL;

namespace Desktop;

/// <summary>The device's copy of a picture. Its colours are multiplied by their alpha, so that edges blend without a rim.</summary>
internal sealed unsafe class GlTexture(GL gl) : GlCopy
{
    private int version = -1;
    private (int Width, int Height) size;

    public uint Id { get; } = gl.GenTexture();

    public void Update(Texture texture)
    {
        if (version == texture.Version) return;
        version = texture.Version;
        gl.ActiveTexture(GlTextures.Filling);
        gl.BindTexture(TextureTarget.Texture2D, Id);
        if (texture.Pixels is { } own && own.Length == texture.Width * texture.Height) Renew(texture, own);
        else if (texture.TakePixels() is { } pixels) Fill(texture.Width, texture.Height, pixels, texture.Repeats, smaller: true);
        else
        {
            Log.Error("The picture " + texture.Name + " cannot be shown.");
            Fill(2, 2, [Missing, Dark, Dark, Missing], repeats: true, smaller: false);
        }
    }

    protected override void Free() => gl.DeleteTexture(Id);

    private static Color32 Missing => new(255, 0, 255);
    private static Color32 Dark => new(0, 0, 0);

    /// <summary>Sends what has changed, and everything only at first.</summary>
    private void Renew(Texture texture, Color32[] pixels)
    {
        if (size != (texture.Width, texture.Height)) Fill(texture.Width, texture.Height, pixels, texture.Repeats, smaller: false);
        else
        {
            gl.PixelStore(PixelStoreParameter.UnpackRowLength, texture.Width);
            foreach ((int x, int y, int width, int height) in texture.Changes)
                gl.TexSubImage2D<Color32>(TextureTarget.Texture2D, 0, x, y, (uint)width, (uint)height,
                    PixelFormat.Rgba, PixelType.UnsignedByte, pixels.AsSpan(y * texture.Width + x));
            gl.PixelStore(PixelStoreParameter.UnpackRowLength, 0);
        }
        texture.Changes.Clear();
    }

    /// <param name="smaller">With copies at half the size, a quarter and so on, for pictures shown smaller than they are.</param>
    private void Fill(int width, int height, ReadOnlySpan<Color32> pixels, bool repeats, bool smaller)
    {
        size = (width, height);
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
        if (smaller) gl.GenerateMipmap(TextureTarget.Texture2D);
        Set(TextureParameterName.TextureMinFilter, (int)(smaller ? TextureMinFilter.LinearMipmapLinear : TextureMinFilter.Linear));
        Set(TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        int edge = (int)(repeats ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge);
        Set(TextureParameterName.TextureWrapS, edge);
        Set(TextureParameterName.TextureWrapT, edge);
    }

    private void Set(TextureParameterName name, int value) => gl.TexParameter(TextureTarget.Texture2D, name, value);
}
