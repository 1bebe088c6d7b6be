using Raylib_cs;
using Silk.NET.OpenGL;

namespace Desktop;

/// <summary>Draws with OpenGL 3.3 into the window that is open.</summary>
internal sealed partial class GlGraphics : IGraphics
{
    /// <summary>The colour of the window beside the picture.</summary>
    private static readonly Engine.Color Beside = Engine.Color.Parse("#1E2440");

    private readonly GL gl = GlLoader.Load();
    private readonly int samples;
    private readonly GlTextures textures;

    /// <param name="samples">Smoothing of what is drawn into textures; the window has its own.</param>
    public GlGraphics(int samples)
    {
        this.samples = samples;
        textures = new GlTextures(gl);
        // What shaders read where a mesh lacks a channel.
        gl.VertexAttrib3((uint)VertexSlot.Normal, 0, 1, 0);
        gl.VertexAttrib4((uint)VertexSlot.Color, 1f, 1f, 1f, 1f);
        gl.VertexAttrib2((uint)VertexSlot.Uv, -1f, -1f);
    }

    public void Begin(int width, int height)
    {
        GlCopy.FreeDropped();
        Forget();
        pictureSize = new Vector2(width, height);
        shown = Screen.ShownIn(new Vector2(Raylib.GetRenderWidth(), Raylib.GetRenderHeight()));
        Screen.Sharpness = Screen.HasOwnSize ? 1 : shown.Height / height;
        PrepareScaled(width, height);
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.Disable(EnableCap.ScissorTest);
        gl.ClearColor(Beside.R, Beside.G, Beside.B, 1);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
    }

    public void End()
    {
        ShowScaled();
        gl.BindFramebuffer(FramebufferTarget.Framebuffer, 0);
        gl.BindVertexArray(0);
        gl.UseProgram(0);
    }

    public bool TryCreate(RenderTexture texture)
    {
        GlTarget target = new(gl, texture.Width, texture.Height, samples);
        Forget();
        if (target.IsComplete) texture.OnDevice = target;
        else target.Delete();
        return target.IsComplete;
    }

    public Color32 ReadPixel(RenderTexture texture, int x, int y) => texture.OnDevice is GlTarget target ? target.Read(x, y) : default;

    /// <summary>Many drivers finish a shader only when it first draws, and the frame waits: here it draws what has no area.</summary>
    public void Warm(Shader shader)
    {
        // With the channels that most have: a program is finished for those that are there.
        Mesh nothing = new() { Positions = new Vector3[3], Normals = new Vector3[3], Colors = new Color32[3] };
        nothing.SetUv(0, new Vector2[3]);
        nothing.SetIndices([0, 1, 2]);
        Engine.Material material = new(shader);
        CameraPass pass = new()
        {
            View = Matrix4x4.Identity, Projection = Matrix4x4.Identity, Viewport = new Rect(0, 0, 1, 1), Clear = ClearMode.Nothing,
        };
        Draw(pass, [new DrawItem { Mesh = nothing, Material = material, World = Matrix4x4.Identity }]);
        nothing.Remove();
        material.Remove();
    }

    public void Upload(Mesh mesh) => MeshOf(mesh);
    public void Upload(Texture texture) => textures.IdOf(texture);

    public void Release(DeviceResource resource)
    {
        (resource.OnDevice as GlCopy)?.Delete();
        Forget();
    }
}
