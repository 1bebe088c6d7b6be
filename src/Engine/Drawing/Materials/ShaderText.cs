/*
 * Turns the text of a shader file into a Shader and finds out which values it asks for. Parse
 * deals the rows out to a shared, a vertex and a fragment text, joins the shared one to the front
 * of the other two and takes the drawing state from the first line. The Shader constructor then
 * calls Inputs on the finished texts, which reads uniforms and, through DefaultOf, their initial
 * values. Bad input ends in a FormatException at whichever step meets it.
 */
using System.Text;
using System.Text.RegularExpressions;

namespace Engine;

/// <summary>
/// Reads shader files: a first line of drawing state such as "// blend alpha, cull off, depth read", then GLSL.
/// What stands before the marks [vertex] and [fragment] belongs to both.
/// </summary>
internal static partial class ShaderText
{
    private const string Version = "#version 330 core\n";

    /// <summary>Throws a <see cref="FormatException"/> for what cannot be a shader.</summary>
    /// <param name="include">The text of another file beside this one, or null.</param>
    public static Shader Parse(string name, string text, Func<string, string?> include)
    {
        // GLSL wants #version before all other code, so it opens the shared text, which comes
        // first in both programs.
        StringBuilder both = new(Version), vertex = new(), fragment = new();
        StringBuilder part = both;
        int line = 0;
        foreach (string row in text.Split('\n'))
        {
            line++;
            string trimmed = row.Trim();
            if (trimmed is "[vertex]" or "[fragment]")
            {
                part = trimmed == "[vertex]" ? vertex : fragment;
                part.Append("#line ").Append(line + 1).Append('\n');
            }
            else if (IncludeLine().Match(trimmed) is { Success: true } match)
            {
                string file = match.Groups[1].Value;
                // The included text counts its own lines from 1 and goes in as it is, so marks and
                // includes inside it are not acted on.
                part.Append("#line 1\n").Append(include(file) ?? throw new FormatException("there is no " + file + " to include"));
                // The leading line break keeps the directive on a row of its own when the included
                // text does not end with one.
                part.Append("\n#line ").Append(line + 1).Append('\n');
            }
            else part.Append(row).Append('\n');
        }
        // A mark adds a #line to its part, so a length of 0 means that the mark was missing, not
        // that no code followed it.
        if (vertex.Length == 0 || fragment.Length == 0) throw new FormatException("a shader needs the parts [vertex] and [fragment]");
        return new Shader(both + vertex.ToString(), both + fragment.ToString(), ReadState(text)) { Name = name };
    }

    /// <summary>The uniforms of both parts, each once.</summary>
    public static ShaderInput[] Inputs(string vertex, string fragment)
    {
        List<ShaderInput> inputs = [];
        foreach (Match match in Uniform().Matches(vertex + "\n" + fragment))
        {
            string name = match.Groups["name"].Value;
            // Shared uniforms turn up in both texts. The first declaration wins, with its type and
            // its default.
            if (inputs.Any(input => input.Name == name)) continue;
            (ShaderInputKind kind, int parts) = match.Groups["type"].Value switch
            {
                "float" => (ShaderInputKind.Vector, 1),
                "vec2" => (ShaderInputKind.Vector, 2),
                "vec3" => (ShaderInputKind.Vector, 3),
                "vec4" => (ShaderInputKind.Vector, 4),
                "int" => (ShaderInputKind.Whole, 1),
                "mat4" => (ShaderInputKind.Matrix, 1),
                "sampler2D" => (ShaderInputKind.Texture, 1),
                string other => throw new FormatException("values of type " + other + " cannot be passed to shaders"),
            };
            inputs.Add(new ShaderInput(name, kind, parts, DefaultOf(match.Groups["value"].Value)));
        }
        return [.. inputs];
    }

    /// <summary>
    /// Reads what stands after the equals sign of a uniform; an empty text, where there is none,
    /// gives zeros.
    /// </summary>
    private static Vector4 DefaultOf(string value)
    {
        int bracket = value.IndexOf('(');
        // Starts at the bracket, since the 4 in "vec4(1, 0, 0, 1)" would otherwise be read as the
        // first number.
        MatchCollection numbers = Number().Matches(bracket < 0 ? value : value[bracket..]);
        if (numbers.Count == 0) return default;
        Vector4 result = new(At(0));    // one number stands for all parts
        // Parts without a number keep the first one: "vec2(1, 2)" gives (1, 2, 1, 1).
        for (int i = 1; i < Math.Min(numbers.Count, 4); i++) result[i] = At(i);
        return result;

        float At(int i) => float.Parse(numbers[i].ValueSpan, NumberStyles.Float, CultureInfo.InvariantCulture);
    }

    private static RenderState ReadState(string text)
    {
        RenderState state = new(BlendMode.None, CullMode.Back);
        string first = text.Split('\n', 2)[0].Trim();
        // A first line that is no comment means opaque, back faces culled, depth read and written.
        // A comment there must hold nothing but state words, or it throws.
        if (!first.StartsWith("//", StringComparison.Ordinal)) return state;
        // Words apply from left to right. "blend alpha, cull off, depth read" ends with alpha
        // blending, no culling, and depth that is tested but not written.
        foreach (string word in first[2..].Split(',', StringSplitOptions.TrimEntries | StringSplitOptions.RemoveEmptyEntries))
            state = word switch
            {
                "blend alpha" => state with { Blend = BlendMode.Alpha },
                "blend add" => state with { Blend = BlendMode.Add },
                "blend multiply" => state with { Blend = BlendMode.Multiply },
                "cull off" => state with { Cull = CullMode.Off },
                "cull front" => state with { Cull = CullMode.Front },
                "depth read" => state with { WritesDepth = false },
                "depth off" => state with { ReadsDepth = false, WritesDepth = false },
                "blend none" or "cull back" or "depth write" => state,
                _ => throw new FormatException("\"" + word + "\" is no drawing state"),
            };
        return state;
    }

    [GeneratedRegex("""^#include\s+"([^"]+)"$""")]
    private static partial Regex IncludeLine();

    /// <summary>
    /// Multiline lets a declaration begin at any row, and one behind "//" does not match. The value
    /// group is empty where there is no initial value.
    /// </summary>
    [GeneratedRegex(@"^\s*uniform\s+(?<type>\w+)\s+(?<name>\w+)\s*(?:=\s*(?<value>[^;]+))?;", RegexOptions.Multiline)]
    private static partial Regex Uniform();

    [GeneratedRegex(@"-?\d*\.?\d+(?:[eE][-+]?\d+)?")]
    private static partial Regex Number();
}
