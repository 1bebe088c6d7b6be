/*
 * Holds a texture and the framebuffers through which it is drawn and read. Without smoothing one
 * framebuffer draws straight into the texture. With it, drawing goes into a buffer of several
 * samples, and Finish copies the result into the texture. So the order is Begin, drawing, Finish,
 * and only then reading or using Picture. The methods leave their framebuffer bound, and the next
 * pass binds its own.
 */
using Silk.NET.OpenGL;

namespace Desktop;

/// <summary>A texture to draw into. With smoothing, several samples of each pixel are drawn and brought together at the end.</summary>
internal sealed class GlTarget : GlCopy
{
    private readonly GL gl;
    /// <summary>
    /// Without smoothing drawn and resolved are the same framebuffer, and color stays 0.
    /// </summary>
    private readonly uint drawn, resolved, color, depth;
    private readonly int width, height;

    public GlTarget(GL gl, int width, int height, int samples)
    {
        (this.gl, this.width, this.height) = (gl, width, height);
        Picture = gl.GenTexture();
        gl.BindTexture(TextureTarget.Texture2D, Picture);
        // The empty span reserves the memory without filling it; the contents are undefined until
        // something is drawn or copied.
        gl.TexImage2D(TextureTarget.Texture2D, 0, InternalFormat.Rgba8, (uint)width, (uint)height, 0,
            PixelFormat.Rgba, PixelType.UnsignedByte, ReadOnlySpan<byte>.Empty);
        // The default filter expects smaller copies of the texture, which it does not have, and it
        // could not be sampled.
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMinFilter, (int)TextureMinFilter.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureMagFilter, (int)TextureMagFilter.Linear);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapS, (int)TextureWrapMode.ClampToEdge);
        gl.TexParameter(TextureTarget.Texture2D, TextureParameterName.TextureWrapT, (int)TextureWrapMode.ClampToEdge);

        resolved = gl.GenFramebuffer();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, resolved);
        gl.FramebufferTexture2D(FramebufferTarget.Framebuffer, FramebufferAttachment.ColorAttachment0, TextureTarget.Texture2D, Picture, 0);
        drawn = resolved;
        if (samples > 0)
        {
            drawn = gl.GenFramebuffer();
            gl.BindFramebuffer(FramebufferTarget.Framebuffer, drawn);
            color = Buffer(InternalFormat.Rgba8, FramebufferAttachment.ColorAttachment0, samples);
        }
        // Buffer attaches to the framebuffer bound last, which is the one drawn into; so this has
        // to stay after the choice above.
        depth = Buffer(InternalFormat.DepthComponent24, FramebufferAttachment.DepthAttachment, samples);
        IsComplete = gl.CheckFramebufferStatus(FramebufferTarget.Framebuffer) == GLEnum.FramebufferComplete;
    }

    /// <summary>
    /// False when the driver rejects the framebuffer that is drawn into; TryCreate then deletes the
    /// target and hands out nothing.
    /// </summary>
    public bool IsComplete { get; }

    /// <summary>The texture that holds what was drawn, once <see cref="Finish"/> was called.</summary>
    public uint Picture { get; }

    public void Begin() => gl.BindFramebuffer(FramebufferTarget.Framebuffer, drawn);

    public void Finish()
    {
        // Without smoothing the texture already holds the picture. Otherwise this may be repeated
        // after further drawing, as the samples are kept.
        if (drawn != resolved) Take(drawn);
    }

    /// <summary>Copies the window, which is as large.</summary>
    public void TakeWindow() => Take(0);

    /// <summary>Brings the samples of each pixel together.</summary>
    private void Take(uint from)
    {
        // Copying heeds the scissor rectangle, and the last item's clip may still be set; only
        // that part would arrive. Aim switches the test on again.
        gl.Disable(EnableCap.ScissorTest);
        gl.BindFramebuffer(FramebufferTarget.ReadFramebuffer, from);
        gl.BindFramebuffer(FramebufferTarget.DrawFramebuffer, resolved);
        // Source and destination must have the same size when samples are brought together. Depth
        // is not copied.
        gl.BlitFramebuffer(0, 0, width, height, 0, 0, width, height, ClearBufferMask.ColorBufferBit, BlitFramebufferFilter.Nearest);
    }

    /// <summary>
    /// Row 0 is the lowest. With smoothing it sees what the last Finish brought over, not later
    /// drawings.
    /// </summary>
    public Color32 Read(int x, int y)
    {
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, resolved);
        gl.ReadPixels(x, y, 1, 1, PixelFormat.Rgba, PixelType.UnsignedByte, out Color32 pixel);
        return pixel;
    }

    /// <summary>All pixels, row by row from the lowest.</summary>
    public void Read(Span<Color32> pixels)
    {
        // The driver writes them all, whatever it was given.
        ArgumentOutOfRangeException.ThrowIfLessThan(pixels.Length, width * height);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, resolved);
        gl.ReadPixels(0, 0, (uint)width, (uint)height, PixelFormat.Rgba, PixelType.UnsignedByte, pixels);
    }

    protected override void Free()
    {
        gl.DeleteTexture(Picture);
        gl.DeleteFramebuffer(resolved);
        gl.DeleteRenderbuffer(depth);
        // Without smoothing there is no second framebuffer and no colour buffer to delete.
        if (drawn == resolved) return;
        gl.DeleteFramebuffer(drawn);
        gl.DeleteRenderbuffer(color);
    }

    /// <summary>
    /// Makes a buffer of the target's size and attaches it to the framebuffer bound at the moment.
    /// With 0 samples it is an ordinary buffer with one value for each pixel, so depth can use it
    /// in both cases.
    /// </summary>
    private uint Buffer(InternalFormat format, FramebufferAttachment place, int samples)
    {
        uint buffer = gl.GenRenderbuffer();
        gl.BindRenderbuffer(RenderbufferTarget.Renderbuffer, buffer);
        gl.RenderbufferStorageMultisample(RenderbufferTarget.Renderbuffer, (uint)samples, format, (uint)width, (uint)height);
        gl.FramebufferRenderbuffer(FramebufferTarget.Framebuffer, place, RenderbufferTarget.Renderbuffer, buffer);
        return buffer;
    }
}
