using Silk.NET.OpenGL;

namespace Desktop;

/// <summary>The pictures that shaders can read now, one a unit.</summary>
internal sealed class GlTextures(GL gl)
{
    /// <summary>No shader reads here, so a picture can be filled while others are bound for a drawing.</summary>
    public const TextureUnit Filling = TextureUnit.Texture15;

    private readonly uint[] bound = new uint[Filling - TextureUnit.Texture0];
    private readonly Texture white = new() { Width = 1, Height = 1, Pixels = [new Color32(255, 255, 255)] };

    /// <summary>Binds a picture for the shaders. None reads as white.</summary>
    public void Bind(int unit, Texture? texture)
    {
        uint id = IdOf(texture == null ? white : texture);
        if (bound[unit] == id) return;
        bound[unit] = id;
        gl.ActiveTexture(TextureUnit.Texture0 + unit);
        gl.BindTexture(TextureTarget.Texture2D, id);
    }

    /// <summary>Forgets what is bound: somebody else may have bound other pictures.</summary>
    public void Forget() => Array.Clear(bound);

    /// <summary>The device's copy, brought up to date.</summary>
    public uint IdOf(Texture texture)
    {
        if (texture is RenderTexture) return texture.OnDevice is GlTarget target ? target.Picture : IdOf(white);
        GlTexture copy = texture.OnDevice as GlTexture ?? new GlTexture(gl);
        texture.OnDevice = copy;
        copy.Update(texture);
        return copy.Id;
    }
}
