/*
 * Checks how one text becomes a shader: its state comes from the leading comment, its two programs
 * from the marked sections and its inputs from the uniform lines. A callback supplies the included
 * text, so no content store is needed.
 */
namespace Engine.Tests.Drawing;

public sealed class ShaderTextTests : DrawingTest
{
    private const string Text = """
        // blend add, cull off, depth read
        #include "shared.glsl"
        uniform int SHAKES;
        [vertex]
        void main() { gl_Position = vec4(0); }
        [fragment]
        uniform vec2 _Size = vec2(2);
        void main() { }
        """;

    [Fact]
    public void Parts_state_and_values_are_read_from_one_file()
    {
        Shader shader = ShaderText.Parse("Test", Text, static _ => "uniform float _Shared = 0.5;");

        Assert.Equal(new RenderState(BlendMode.Add, CullMode.Off, ReadsDepth: true, WritesDepth: false), shader.State);
        Assert.StartsWith("#version 330 core", shader.Vertex, StringComparison.Ordinal);
        Assert.Contains("_Shared", shader.Vertex, StringComparison.Ordinal);
        Assert.Contains("_Shared", shader.Fragment, StringComparison.Ordinal);
        // Lines ahead of the first section go to both programs, so the included _Shared is in
        // each; _Size stands in the fragment section and stays there.
        Assert.DoesNotContain("_Size", shader.Vertex, StringComparison.Ordinal);
        Assert.Equal(["SHAKES", "_Shared", "_Size"], shader.Inputs.Select(input => input.Name).Order(StringComparer.Ordinal));
        // A single number fills all four components of the default.
        Assert.Equal(new Vector4(2), shader.Find(Shader.Id("_Size"))!.Value.Default);
        // Parsing also registers the shader under its name.
        Assert.Same(shader, Shader.Find("Test"));
        Assert.Null(Shader.Find("Other"));
    }

    /// <summary>
    /// The three texts fail through an unknown blend word, an include whose callback gives null,
    /// and missing sections.
    /// </summary>
    [Theory]
    [InlineData("// blend alfa")]
    [InlineData("#include \"missing.glsl\"")]
    [InlineData("void main() { }")]
    public void What_cannot_be_a_shader_is_refused(string text) =>
        Assert.Throws<FormatException>(() => ShaderText.Parse("Broken", text, static _ => null));
}
