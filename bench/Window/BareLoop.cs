/*
 * Sends meshes to OpenGL with as few calls as it can, as a floor to compare a frame with. The
 * constructor does everything that is needed once: it links the program, sets the camera and the
 * global inputs, and gives each mesh its own buffers and vertex array. Draw then changes only the
 * world matrix and the vertex array between meshes. Camera and node places are taken at
 * construction, so later moves do not show. The GL context has to be current for the constructor
 * and for Draw.
 */
using Silk.NET.OpenGL;

namespace WindowBench;

/// <summary>Draws the same meshes with the same shader and nothing else: what the device itself needs.</summary>
internal sealed unsafe class BareLoop
{
    private readonly GL gl;
    private readonly uint program;
    private readonly int world;
    private readonly List<(uint Array, uint Count, Matrix4x4 World)> drawings = [];

    public BareLoop(GL gl, Shader shader, Camera camera, List<MeshRenderer> renderers)
    {
        this.gl = gl;
        program = gl.CreateProgram();
        Attach(ShaderType.VertexShader, shader.Vertex);
        Attach(ShaderType.FragmentShader, shader.Fragment);
        string[] channels = ["Position", "Normal", "Color"];
        // Locations count only from the next link, so this comes before LinkProgram. The index of
        // a name is the slot that Add fills: 0, 1 and 2.
        for (int i = 0; i < channels.Length; i++) gl.BindAttribLocation(program, (uint)i, channels[i]);
        gl.LinkProgram(program);
        // The Uniform calls below write to the program in use.
        gl.UseProgram(program);
        world = gl.GetUniformLocation(program, "World");
        Matrix4x4 viewProjection = camera.RelativeView() * camera.Projection;
        // System.Numerics stores rows for row vectors, which is the same memory as GLSL's columns
        // for column vectors, so nothing is transposed.
        gl.UniformMatrix4(gl.GetUniformLocation(program, "ViewProjection"), 1, false, &viewProjection.M11);
        gl.Uniform3(gl.GetUniformLocation(program, "Origin"), camera.Node.Position);
        // An input without a global value keeps what the shader starts with.
        foreach (ShaderInput input in shader.Inputs)
            if (DrawnFrame.Current.Globals.TryGet(input.Id, out Vector4 value))
            {
                int place = gl.GetUniformLocation(program, input.Name);
                if (input.Parts == 1) gl.Uniform1(place, value.X);
                else gl.Uniform4(place, value);
            }
        foreach (MeshRenderer renderer in renderers) Add(renderer.Node.Get<MeshFilter>()!.Mesh!, renderer.Node.ToWorld);
    }

    public void Draw()
    {
        gl.Viewport(0, 0, 720, 1280);
        gl.ClearColor(1, 0.85f, 0.72f, 1);
        // The mask also governs Clear: with it off, the old depths would stay.
        gl.DepthMask(true);
        gl.Clear(ClearBufferMask.ColorBufferBit | ClearBufferMask.DepthBufferBit);
        gl.UseProgram(program);
        gl.Enable(EnableCap.DepthTest);
        gl.Enable(EnableCap.CullFace);
        gl.FrontFace(FrontFaceDirection.CW);
        gl.Disable(EnableCap.Blend);
        foreach ((uint array, uint count, Matrix4x4 place) in drawings)
        {
            gl.UniformMatrix4(world, 1, false, &place.M11);
            gl.BindVertexArray(array);
            gl.DrawElements(PrimitiveType.Triangles, count, DrawElementsType.UnsignedShort, null);
        }
        gl.BindVertexArray(0);
    }

    private void Attach(ShaderType type, string text)
    {
        uint part = gl.CreateShader(type);
        gl.ShaderSource(part, text);
        gl.CompileShader(part);
        gl.AttachShader(program, part);
    }

    /// <summary>
    /// The vertex array remembers the attributes and the index buffer, so it is bound before they
    /// are set, and Draw has to bind nothing else.
    /// </summary>
    private void Add(Mesh mesh, Matrix4x4 place)
    {
        uint array = gl.GenVertexArray();
        gl.BindVertexArray(array);
        Fill(0, mesh.Positions, 3, VertexAttribPointerType.Float);
        Fill(1, mesh.Normals, 3, VertexAttribPointerType.Float);
        Fill(2, mesh.Colors, 4, VertexAttribPointerType.UnsignedByte);
        gl.BindBuffer(BufferTargetARB.ElementArrayBuffer, gl.GenBuffer());
        // Draw reads the indices as UnsignedShort, so none may be above 65535.
        ushort[] indices = Array.ConvertAll(mesh.Indices(), static i => (ushort)i);
        gl.BufferData<ushort>(BufferTargetARB.ElementArrayBuffer, indices, BufferUsageARB.StaticDraw);
        drawings.Add((array, (uint)indices.Length, place));
    }

    private void Fill<T>(uint slot, T[] values, int parts, VertexAttribPointerType type) where T : unmanaged
    {
        gl.BindBuffer(BufferTargetARB.ArrayBuffer, gl.GenBuffer());
        gl.BufferData<T>(BufferTargetARB.ArrayBuffer, values, BufferUsageARB.StaticDraw);
        gl.EnableVertexAttribArray(slot);
        // Bytes are normalized, 255 to 1.0, while floats pass as they are. The null is an offset
        // into the buffer bound above.
        gl.VertexAttribPointer(slot, parts, type, type == VertexAttribPointerType.UnsignedByte, 0, null);
    }
}
