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
        else if (texture.TakePixels() is { } levels) Fill(texture.Width, texture.Height, texture.Repeats, levels);
        else
        {
            Log.Error("The picture " + texture.Name + " cannot be shown.");
            Fill(2, 2, repeats: true, [Missing, Dark, Dark, Missing]);
        }
    }

    protected override void Free() => gl.DeleteTexture(Id);

    private static Color32 Missing => new(255, 0, 255);
    private static Color32 Dark => new(0, 0, 0);

    /// <summary>Sends what has changed, and everything only at first.</summary>
    private void Renew(Texture texture, Color32[] pixels)
    {
        if (size != (texture.Width, texture.Height)) Fill(texture.Width, texture.Height, texture.Repeats, pixels);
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

    /// <param name="levels">The picture, and copies at half its size, a quarter and so on if it is shown smaller than it is.</param>
    private void Fill(int width, int height, bool repeats, params ReadOnlySpan<Color32[]> levels)
    {
        size = (width, height);
        // A driver that makes the copies itself can take longer than a whole frame has.
        for (int i = 0; i < levels.Length; i++)
            gl.TexImage2D(TextureTarget.Texture2D, i, InternalFormat.Rgba8, (uint)Math.Max(width >> i, 1), (uint)Math.Max(height >> i, 1), 0,
                PixelFormat.Rgba, PixelType.UnsignedByte, (ReadOnlySpan<Color32>)levels[i]);
        Set(TextureParameterName.TextureMinFilter, (int)(levels.Length > 1 ? TextureMinFilter.LinearMipmapLinear : TextureMinFilter.Linear));
        Set(TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        int edge = (int)(repeats ? TextureWrapMode.Repeat : TextureWrapMode.ClampToEdge);
        Set(TextureParameterName.TextureWrapS, edge);
        Set(TextureParameterName.TextureWrapT, edge);
    }

    private void Set(TextureParameterName name, int value) => gl.TexParameter(TextureTarget.Texture2D, name, value);
}
