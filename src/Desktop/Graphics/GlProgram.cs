using Silk.NET.OpenGL;

namespace Desktop;

/// <summary>A compiled shader. It remembers what its uniforms hold and sets only what differs.</summary>
internal sealed unsafe class GlProgram : GlCopy
{
    private const string BrokenVertex = """
        #version 330 core
        uniform mat4 World, ViewProjection;
        uniform vec3 Origin;
        in vec3 Position;
        void main() { gl_Position = ViewProjection * vec4((World * vec4(Position, 1.0)).xyz - Origin, 1.0); }
        """;
    /// <summary>
    /// Draws diagonal stripes four pixels wide: where x + y leaves a rest of 5 by 8 the result is
    /// magenta, where it leaves 1 it is zero in all channels.
    /// </summary>
    private const string BrokenFragment = """
        #version 330 core
        out vec4 Result;
        void main() { Result = vec4(1.0, 0.0, 1.0, 1.0) * step(4.0, mod(gl_FragCoord.x + gl_FragCoord.y, 8.0)); }
        """;

    private readonly GL gl;
    private readonly uint id;
    /// <summary>
    /// A uniform that the program lacks has place -1, which OpenGL ignores when it is set.
    /// </summary>
    private readonly int world, viewProjection, origin;
    private readonly GlUniform[] uniforms;
    private int pass = -1;

    public GlProgram(GL gl, Shader shader)
    {
        this.gl = gl;
        id = Link(shader.Name, shader.Vertex, shader.Fragment);
        if (id == 0) id = Link(shader.Name, BrokenVertex, BrokenFragment);
        // Uniform1 below writes into the current program, so this one has to be current already.
        gl.UseProgram(id);
        world = gl.GetUniformLocation(id, "World");
        viewProjection = gl.GetUniformLocation(id, "ViewProjection");
        origin = gl.GetUniformLocation(id, "Origin");
        List<GlUniform> found = [];
        int textures = 0;
        foreach (ShaderInput input in shader.Inputs)
        {
            int place = gl.GetUniformLocation(id, input.Name);
            // The driver drops inputs that the shader does not use. The other three are set by Use
            // and SetWorld.
            if (place < 0 || place == world || place == viewProjection || place == origin) continue;
            // Samplers keep their unit for good. Only textures that are present count up: texture,
            // number, texture gives the units 0 and 1 to the textures.
            if (input.Kind == ShaderInputKind.Texture) gl.Uniform1(place, textures);
            found.Add(new GlUniform(gl, input, place, input.Kind == ShaderInputKind.Texture ? textures++ : 0));
        }
        uniforms = [.. found];
    }

    public void Use(int pass, in Matrix4x4 viewProjection, Vector3 origin)
    {
        gl.UseProgram(id);
        // Uniforms stay in the program when another is used, so coming back to it within a pass
        // needs no new camera.
        if (this.pass == pass) return;
        this.pass = pass;
        Set(this.viewProjection, viewProjection);
        if (this.origin >= 0) gl.Uniform3(this.origin, origin);
    }

    /// <summary>Sets each uniform to what the material holds; else to what holds for all; else to what the shader begins with.</summary>
    public void Apply(Material material, Texture? picture, ShaderValues globals, GlTextures textures)
    {
        foreach (GlUniform uniform in uniforms) uniform.Apply(material.Values, picture, globals, textures);
    }

    public void SetWorld(in Matrix4x4 value) => Set(world, value);

    protected override void Free() => gl.DeleteProgram(id);

    /// <summary>Rows of the engine's matrices are columns here: the same numbers in the same order.</summary>
    private void Set(int place, in Matrix4x4 value)
    {
        // The shift stands in M41 to M43, the 13th to 15th number, just where OpenGL looks for it
        // in a matrix stored by columns; hence no transposing.
        fixed (float* first = &value.M11) gl.UniformMatrix4(place, 1, false, first);
    }

    private uint Link(string name, string vertex, string fragment)
    {
        uint program = gl.CreateProgram();
        // The single & compiles both texts even if the first fails, so the log gets the errors of
        // both.
        bool compiled = Attach(program, name, ShaderType.VertexShader, vertex) & Attach(program, name, ShaderType.FragmentShader, fragment);
        // Counts only if done before linking. Shader inputs must bear the slots' names, and every
        // program then fits the same vertex arrays.
        for (uint slot = 0; slot < (uint)VertexSlot.Count; slot++) gl.BindAttribLocation(program, slot, ((VertexSlot)slot).ToString());
        if (compiled)
        {
            gl.LinkProgram(program);
            if (gl.GetProgram(program, ProgramPropertyARB.LinkStatus) != 0) return program;
            Log.Error("The shader " + name + " cannot be linked: " + gl.GetProgramInfoLog(program));
        }
        gl.DeleteProgram(program);
        return 0;
    }

    private bool Attach(uint program, string name, ShaderType type, string text)
    {
        uint part = gl.CreateShader(type);
        gl.ShaderSource(part, text);
        gl.CompileShader(part);
        bool good = gl.GetShader(part, ShaderParameterName.CompileStatus) != 0;
        if (good) gl.AttachShader(program, part);
        else Log.Error("The shader " + name + " cannot be compiled: " + gl.GetShaderInfoLog(part));
        // An attached shader lives on until its program is deleted, so this is right in both
        // cases.
        gl.DeleteShader(part);
        return good;
    }
}
