namespace Desktop;

internal sealed partial class GlGraphics
{
    private const string CornerText = """
        #version 330 core
        in vec3 Position;
        out vec2 uv;
        void main() { uv = Position.xy * 0.5 + 0.5; gl_Position = vec4(Position, 1.0); }
        """;
    private const string PointText = """
        #version 330 core
        uniform sampler2D _MainTex;
        in vec2 uv;
        out vec4 Result;
        void main() { Result = vec4(texture(_MainTex, uv).rgb, 1.0); }
        """;

    /// <summary>What the picture is drawn into when it has a size of its own.</summary>
    private RenderTexture? scaled;
    private Material? stretching;
    private StreamMesh? wholePicture;

    /// <summary>Makes room for a picture with a size of its own. Without the memory for it, it is drawn straight into the window.</summary>
    private void PrepareScaled(int width, int height)
    {
        if (scaled != null && (!Screen.HasOwnSize || scaled.Width != width || scaled.Height != height))
        {
            scaled.RemoveNow();
            scaled = null;
        }
        if (Screen.HasOwnSize && scaled == null) scaled = RenderTexture.Create(width, height);
    }

    /// <summary>The last picture that had a size of its own, row by row from the lowest.</summary>
    public void ReadPicture(Span<Color32> pixels) => (scaled.Live()?.OnDevice as GlTarget)?.Read(pixels);

    private void ShowScaled()
    {
        if (scaled == null) return;
        RenderTexture picture = scaled;
        scaled = null;      // from here on drawings go to the window
        if (stretching == null || wholePicture == null)
        {
            RenderState plain = new(BlendMode.None, CullMode.Off);
            stretching = new Material(new Shader(CornerText, PointText, plain) { Name = "Stretching" });
            wholePicture = new StreamMesh();
            foreach ((int x, int y) in new[] { (-1, -1), (-1, 1), (1, 1), (1, -1) })
                wholePicture.Add(new StreamVertex { Position = new Vector3(x, y, 0) });
            wholePicture.AddQuad(0);
        }
        ((GlTarget)picture.OnDevice!).Finish();
        CameraPass pass = new() { Viewport = new Rect(0, 0, picture.Width, picture.Height), Clear = ClearMode.Nothing, IsFlat = true };
        Draw(pass, [new DrawItem { Mesh = wholePicture, Material = stretching, Texture = picture, World = Matrix4x4.Identity }]);
        scaled = picture;
    }
}
