/*
 * Sends one shader value to the device, but only when it differs from the last one sent. Apply
 * looks it up by the input's id, first among the own values, then among the globals; vectors and
 * matrices go through Set, which remembers them, and textures go to GlTextures, which skips
 * repeats itself. The shader program must be in use when Apply runs, because the uniform calls
 * write to the current one.
 */
using Silk.NET.OpenGL;

namespace Desktop;

/// <summary>One value of a compiled shader, as it was last set.</summary>
internal sealed unsafe class GlUniform(GL gl, ShaderInput input, int place, int unit)
{
    private static readonly int MainTexture = Shader.Id("_MainTex");

    /// <summary>
    /// NaN equals nothing, not even itself, so the first vector is sent even if it is zero.
    /// </summary>
    private Vector4 vector = new(float.NaN);
    private Matrix4x4 matrix;

    public void Apply(ShaderValues own, Texture? picture, ShaderValues globals, GlTextures textures)
    {
        switch (input.Kind)
        {
            case ShaderInputKind.Texture:
                Texture? texture = input.Id == MainTexture ? picture : null;
                if (texture == null && !own.TryGet(input.Id, out texture)) globals.TryGet(input.Id, out texture);
                textures.Bind(unit, texture);
                break;
            case ShaderInputKind.Matrix:
                // A matrix found in neither place has no default and keeps what was last sent.
                if (own.TryGet(input.Id, out Matrix4x4 m) || globals.TryGet(input.Id, out m)) Set(m);
                break;
            default:
                if (!own.TryGet(input.Id, out Vector4 v) && !globals.TryGet(input.Id, out v)) v = input.Default;
                if (v != vector) Set(v);
                break;
        }
    }

    private void Set(Vector4 value)
    {
        vector = value;
        if (input.Kind == ShaderInputKind.Whole) gl.Uniform1(place, (int)value.X);
        else if (input.Parts == 1) gl.Uniform1(place, value.X);
        else if (input.Parts == 2) gl.Uniform2(place, value.X, value.Y);
        else if (input.Parts == 3) gl.Uniform3(place, value.X, value.Y, value.Z);
        else gl.Uniform4(place, value);
    }

    private void Set(in Matrix4x4 value)
    {
        if (value == matrix) return;
        matrix = value;
        fixed (float* first = &value.M11) gl.UniformMatrix4(place, 1, false, first);
    }
}
