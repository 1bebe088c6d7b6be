namespace Engine;

/// <summary>A texture that cameras draw into.</summary>
public sealed class RenderTexture : Texture
{
    private RenderTexture() { }

    /// <summary>None when the device cannot make it.</summary>
    public static RenderTexture? Create(int width, int height)
    {
        RenderTexture texture = new() { Width = width, Height = height };
        return DrawnFrame.Current.Graphics?.TryCreate(texture) ?? true ? texture : null;
    }

    public Color32 ReadPixel(int x, int y) => DrawnFrame.Current.Graphics?.ReadPixel(this, x, y) ?? default;
}
